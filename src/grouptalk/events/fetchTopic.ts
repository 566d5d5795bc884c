import { isSuccess } from '@/core/http';
import { TopicType } from '@/core/model/enums';
import { getCurrentCommunityRoomAction, getTopicDetailAction } from '@/core/store/groupTalk/actions';
import type { AppDispatch } from '@/core/store/store';

/** What the room talks about from now on: the questions of its topic, or slides. */
export async function fetchTopic(topicId: number, dispatch: AppDispatch): Promise<void> {
  const reply = await dispatch(getTopicDetailAction(topicId)).unwrap().catch(() => undefined);
  if (!reply || !isSuccess(reply) || reply.data?.type === TopicType.DISCUSSION) return;
  // The slides come with the room.
  await dispatch(getCurrentCommunityRoomAction()).unwrap().catch(() => undefined);
}
