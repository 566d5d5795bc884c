import type { RootState } from '@/core/store/store';

export type PanelContent = 'outline' | 'slides' | 'coming' | 'failed' | 'offer' | undefined;

type Room = Pick<RootState['groupTalk'], 'infoRoom' | 'outlines' | 'topicRequest' | 'currentRoomRequest'>;

/** What stands where the room's topic belongs. `offersTopics`: the learner may choose one, and here is the place. */
export function panelOf(room: Room, offersTopics: boolean): PanelContent {
  const { infoRoom, outlines, topicRequest, currentRoomRequest } = room;
  const hasTopic = Boolean(infoRoom?.room.topicId);
  if (hasTopic && outlines.length > 0) return 'outline';
  if (infoRoom?.content.embed) return 'slides';
  if (hasTopic && topicRequest?.hasFailed) return 'failed';
  if (hasTopic && (topicRequest || currentRoomRequest)) return 'coming';
  return offersTopics ? 'offer' : undefined;
}
