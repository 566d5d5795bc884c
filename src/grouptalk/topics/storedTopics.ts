import { api } from '@/core/api';
import type { Envelope } from '@/core/http';
import type { Id } from '@/core/model/Id';

const MOST = 20;
/** Topics of this class can be talked about in a group. */
const GROUP_TOPICS = 2;

const queryOf = (level: number): string => `topic_class_type=${GROUP_TOPICS}&level=${level}`;

/** Leaves out the way to a second page: the first topics are enough to choose from. */
const firstPage = async <Rows>(answer: Promise<Envelope<Rows>>) => ({ ...(await answer), meta: undefined });

export const hashtagsFor = (level: number) => firstPage(api.common.getHashtag(queryOf(level)));

export const topicsOf = (hashtag: Id, level: number) =>
  firstPage(api.common.getTopicHashtag(hashtag, MOST, queryOf(level)));
