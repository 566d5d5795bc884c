import type { RegisteredTopic } from '@/core/model/topicRecords';

type OfTopic = 'id' | 'thumb' | 'square_thumb' | 'title' | 'type' | 'content' | 'talking_type';

/** A topic with its booked lessons. */
export interface RegisteredTopicGroup extends Pick<RegisteredTopic, OfTopic> {
  listClass: RegisteredTopic[];
}

/** Topics in the order of their first lessons. */
export function groupByTopic(lessons: readonly RegisteredTopic[]): RegisteredTopicGroup[] {
  const groups = new Map<RegisteredTopic['id'], RegisteredTopicGroup>();
  for (const lesson of lessons) {
    const { id, thumb, square_thumb, title, topic_title, type, content, talking_type } = lesson;
    const group = groups.get(id);
    if (group) group.listClass.push(lesson);
    else {
      const topic = { id, thumb, square_thumb, title: title || topic_title, type, content, talking_type };
      groups.set(id, { ...topic, listClass: [lesson] });
    }
  }
  return [...groups.values()];
}
