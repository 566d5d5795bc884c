import { api } from '@/core/api';
import type { Envelope } from '@/core/http';
import type { Id } from '@/core/model/Id';

/** Of which kind the topics are, and for whom. */
export interface WantedTopics {
  topicClassType: number;
  level: number;
}

const MOST = 20;

const queryOf = ({ topicClassType, level }: WantedTopics): string =>
  `topic_class_type=${topicClassType}&level=${level}`;

/** The best ones are enough to choose from: there is no second page. */
const best = async <Rows>(answer: Promise<Envelope<Rows>>) => ({ ...(await answer), meta: undefined });

/** Where the kind or the level is unknown, nothing can suit. */
export const hashtagsFor = async (wanted: WantedTopics) =>
  wanted.topicClassType && wanted.level
    ? best(api.common.getHashtag(queryOf(wanted)))
    : { error_code: 0, data: [] };

export const topicsFor = (hashtag: Id, wanted: WantedTopics) =>
  best(api.common.getTopicHashtag(hashtag, MOST, queryOf(wanted)));
