import { isSuccess } from '@/core/http';
import { TopicType } from '@/core/model/enums';
import { getCurrentCommunityRoomAction, getTopicDetailAction } from '@/core/store/groupTalk/actions';
import { store } from '@/core/store/store';

/** Fetches what the room talks about: the questions of its topic, or slides. */
export async function fetchTopic(topicId: number): Promise<void> {
  const reply = await store
    .dispatch(getTopicDetailAction(topicId))
    .unwrap()
    .catch(() => undefined);
  if (!reply || !isSuccess(reply) || reply.data?.type === TopicType.DISCUSSION) return;
  // The address of the slides comes with the room, not with the topic.
  await store.dispatch(getCurrentCommunityRoomAction()).catch(() => undefined);
}
