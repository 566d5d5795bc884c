import { api } from '../api';
import { expectSuccess } from '../http';
import type { Id } from '../model/Id';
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

export const useFetchListHashtag = () => useCached({ queryKey: ['Daily_List_Hashtag'], queryFn: fetchListHashtag });

export const useFetchListBanner = () => useCached({ queryKey: ['Daily_List_Banner'], queryFn: fetchListBanner });

export const useFetchListSuggestMod = () =>
  useCached({ queryKey: ['Daily_List_Suggest_Mod'], queryFn: fetchListSuggestMod });

export const useFetchTopicSuggest = () => useCached({ queryKey: ['Daily_Topic_Suggest'], queryFn: fetchTopicSuggest });

export const useFetchTopicLastest = () => useCached({ queryKey: ['Daily_Topic_Lastest'], queryFn: fetchTopicLastest });

export const useFetchTopicNotDoneQuiz = () =>
  useCached({ queryKey: ['Daily_Topic_Not_Done_Quiz'], queryFn: fetchTopicNotDoneQuiz });

export const useFetchTopicHashtagById = (id: Id, limit?: number) =>
  useCached({ queryKey: ['Daily_Topic_Hashtag', id], queryFn: () => fetchTopicHashtagById(id, limit) });
