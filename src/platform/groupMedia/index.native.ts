import { registerGlobals } from '@livekit/react-native';

import { groupVideoOf } from './phone/GroupVideo';
import { RoomMedia } from './phone/RoomMedia';
import type { GroupMedia, GroupVideo as View } from './types';

// Before anything else of LiveKit's runs.
registerGlobals();

const media = new RoomMedia();

/** The one voice and video of group rooms, apart from that of lessons. */
export const $groupMedia: GroupMedia = media;

export const GroupVideo: View = groupVideoOf(media);
