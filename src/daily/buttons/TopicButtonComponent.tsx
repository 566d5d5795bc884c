import type { TopicActionButton } from '@/core/model/topicRecords';
import type { ListedTopic, TopicRequestParams } from '@/shell/router';

export interface TopicButtonComponentProps {
  /** What the service offers on the topic, in the order to show it. */
  buttons: readonly TopicActionButton[];
  /** In a hashtag's rows nothing leads to other learners' lessons. */
  type?: 'daily' | 'hashtag';
  topic?: ListedTopic & { title?: string; topic_title?: string; room_id?: string };
  requestParams: TopicRequestParams;
  isTomorrow?: boolean;
  isRestudy?: boolean;
  /** At the foot of the topic's own page: wide, with tooltips. */
  fromTopicDetail?: boolean;
  /** Takes over the way to the choice of a teacher where it returns true. */
  overrideAction?: { onJoin: () => boolean };
}

/** Under construction. */
export function TopicButtonComponent(_props: TopicButtonComponentProps) {
  return null;
}
