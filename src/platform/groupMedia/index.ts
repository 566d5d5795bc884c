import type { GroupMedia, GroupVideo as Video } from './types';

export type * from './types';

export const $groupMedia: GroupMedia = {
  on: () => () => undefined,
  join: async () => true,
  leave: () => undefined,
  enableMicrophone: async (enabled) => enabled,
  enableCamera: async (enabled) => enabled,
};

export const GroupVideo: Video = () => null;
