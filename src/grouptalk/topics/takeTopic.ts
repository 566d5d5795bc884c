import { EVENT_EMITTER } from '@/core/events';
import type { TopicItem } from '@/core/model/topicRecords';
import { changeTopicAction } from '@/core/store/groupTalk/actions';
import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import { store } from '@/core/store/store';

import { rolesOf } from '../roles';

/** Takes a topic for the room that the learner is in, or for the one in the open form. */
export function takeTopic(topic: TopicItem, isInRoom: boolean): void {
  EVENT_EMITTER.CLOSE_ALL_MODAL_TOPICS.emit();
  if (isInRoom) {
    const { communityRoomId } = rolesOf(store.getState());
    void store.dispatch(changeTopicAction({ communityRoomId, topicId: topic.topic_id }));
  } else store.dispatch(GroupTalkAction.updateTopicSelected(topic));
}
