import type { TopicDetail } from '@/core/model/topicRecords';

/** The same for phones and tablets. */
export interface LayoutProps {
  /** Absent until it has come. */
  topic?: TopicDetail;
  /** Opens the lessons that others took. */
  onPressListen: () => void;
}
