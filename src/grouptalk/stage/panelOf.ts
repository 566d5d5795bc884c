import type { RootState } from '@/core/store/store';

export type PanelContent = 'outline' | 'slides' | 'coming' | 'failed' | 'offer' | undefined;

type Room = Pick<RootState['groupTalk'], 'infoRoom' | 'outlines' | 'topicRequest' | 'currentRoomRequest'>;

/** What the topic's panel shows. With `offersTopics` an empty one invites the learner to choose a topic. */
export function panelOf(room: Room, offersTopics: boolean): PanelContent {
  const { infoRoom, outlines, topicRequest, currentRoomRequest } = room;
  const topicId = infoRoom?.room.topicId;
  if (topicId && outlines.length > 0) return 'outline';
  if (infoRoom?.content.embed) return 'slides';
  const state = topicRequest?.topicId === topicId ? topicRequest?.state : 'asked';
  if (topicId && state === 'failed') return 'failed';
  if (topicId && (state === 'asked' || currentRoomRequest)) return 'coming';
  return offersTopics ? 'offer' : undefined;
}
