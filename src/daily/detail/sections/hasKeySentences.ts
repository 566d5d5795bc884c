import { TopicType } from '@/core/model/enums';

/** Lessons with slides practise sentences; all others are talks along an outline. */
export const hasKeySentences = (type: TopicType): boolean => type === TopicType.SLIDE || type === TopicType.REVIEW;
