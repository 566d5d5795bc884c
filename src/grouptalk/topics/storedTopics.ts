import { api } from '@/core/api';
import type { Envelope } from '@/core/http';
import type { Id } from '@/core/model/Id';

const MOST = 20;
/** Topics of this class can be talked about in a group. */
const GROUP_TOPICS = 2;

const queryOf = (level: number): string => `topic_class_type=${GROUP_TOPICS}&level=${level}`;

/** The best ones are enough to choose from: there is no second page. */
const best = async <Rows>(answer: Promise<Envelope<Rows>>) => ({ ...(await answer), meta: undefined });

export const hashtagsFor = (level: number) => best(api.common.getHashtag(queryOf(level)));

export const topicsOf = (hashtag: Id, level: number) =>
  best(api.common.getTopicHashtag(hashtag, MOST, queryOf(level)));
