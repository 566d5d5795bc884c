import { useSyncExternalStore } from 'react';

import { api } from '../api';
import { expectSuccess } from '../http';
import type { Id } from '../model/Id';
import { queryClient } from './queryClient';
import { renewQueries } from './renewQueries';
import { useCached } from './useCached';

/** What the Daily tab shows. It is out of date at once: each visit asks again, and shows the last answer meanwhile. */

export const fetchListHashtag = () => api.common.getListHashtag().then(expectSuccess);
export const fetchListBanner = () => api.common.getListBanner().then(expectSuccess);
export const fetchListSuggestMod = () => api.common.getSuggestMod(null, 10).then(expectSuccess);
export const fetchTopicSuggest = () => api.topics.getTopicSuggest().then(expectSuccess);
export const fetchTopicLastest = () => api.topics.getTopicToday().then(expectSuccess);
export const fetchTopicNotDoneQuiz = () => api.topics.getTopicNotDoneQuiz().then(expectSuccess);
export const fetchTopicHashtagById = (id: Id, limit?: number) =>
  api.common.getTopicHashtag(id, limit).then(expectSuccess);

/** By the blocks that show them. */
const KEYS = {
  hash_tag: ['Daily_List_Hashtag'],
  banner: ['Daily_List_Banner'],
  moderator_suggestion: ['Daily_List_Suggest_Mod'],
  topic_suggest: ['Daily_Topic_Suggest'],
  topic_talking_mod_with_one_user: ['Daily_Topic_Lastest'],
  topic_not_done_quiz: ['Daily_Topic_Not_Done_Quiz'],
};

export const useFetchListHashtag = () => useCached({ queryKey: KEYS.hash_tag, queryFn: fetchListHashtag });

/** What the last answer told. It asks for nothing. */
export const useKnownHashtags = () =>
  useCached({ queryKey: KEYS.hash_tag, queryFn: fetchListHashtag, enabled: false }).data?.data;

export const useFetchListBanner = () => useCached({ queryKey: KEYS.banner, queryFn: fetchListBanner });

export const useFetchListSuggestMod = () =>
  useCached({ queryKey: KEYS.moderator_suggestion, queryFn: fetchListSuggestMod });

export const useFetchTopicSuggest = () => useCached({ queryKey: KEYS.topic_suggest, queryFn: fetchTopicSuggest });

export const useFetchTopicLastest = () =>
  useCached({ queryKey: KEYS.topic_talking_mod_with_one_user, queryFn: fetchTopicLastest });

export const useFetchTopicNotDoneQuiz = () =>
  useCached({ queryKey: KEYS.topic_not_done_quiz, queryFn: fetchTopicNotDoneQuiz });

export const useFetchTopicHashtagById = (id: Id, limit?: number) =>
  useCached({ queryKey: ['Daily_Topic_Hashtag', id], queryFn: () => fetchTopicHashtagById(id, limit) });

/** Each topic comes with what the learner can do with it. */
export const renewTopics = (): void => {
  for (const list of ['Daily_Topic_Lastest', 'Daily_Topic_Suggest', 'Daily_Topic_Hashtag']) void renewQueries([list]);
};

const isAnswered = (queryKey: readonly string[]): boolean =>
  (queryClient.getQueryState(queryKey)?.status ?? 'pending') !== 'pending';

/** Whether the lists of these blocks have had their first answers, be they failures. */
export const useAreListsAnswered = (blocks: readonly string[]): boolean =>
  useSyncExternalStore(queryClient.getQueryCache().subscribe, () =>
    Object.entries(KEYS).every(([block, queryKey]) => !blocks.includes(block) || isAnswered(queryKey)),
  );
