import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';

/** The first of today's topics, with the first teacher who is free. */
export async function chooseLesson() {
  const { data: today } = expectSuccess(await api.topics.getTopicToday());
  const topic = today?.same_level[0] ?? today?.difference_level[0];
  if (!topic) throw new Error('There is no topic today.');
  const { data: teachers } = expectSuccess(await api.topics.getAvailableMods(topic.id));
  const isFree = ({ status }: { status: number }) => status === 1;
  const teacher = teachers?.favorite_moderators.find(isFree) ?? teachers?.other_moderators.find(isFree);
  return { role: 'user', schedule_id: topic.schedule_id, moderator_id: teacher?.id } as const;
}
