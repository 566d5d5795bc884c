import { api } from '../api';
import { type Envelope, expectSuccess } from '../http';
import type { Id } from '../model/Id';
import { useCached } from './useCached';

const FRESH_FOR_MS = 300_000;

/** Queries that tell which words the learner has saved: every change of the word book has them asked anew. */
export const SAVED_OF_TOPIC = 'Course_Remembered_Vocab_By_Topic';
export const WORDS_OF_TOPIC = 'Words_Of_Topic';

/** One record by its id, fresh for five minutes unless said. Without an id nothing is asked. */
const detailQuery =
  <T>(name: string, operation: (id: Id) => Promise<Envelope<T>>, isEnabled: (id?: Id) => boolean = Boolean) =>
  (id?: Id, staleTime = FRESH_FOR_MS) =>
    useCached({
      queryKey: [name, id],
      queryFn: () => operation(id ?? '').then(expectSuccess),
      enabled: isEnabled(id),
      staleTime,
    });

/** Asks only when its caller fetches again. */
export const useFetchFriendStats = detailQuery('Course_FriendStats', api.relation.friendStats, () => false);
export const useFetchBookHistoryofFriend = detailQuery('Course_Book_Historyof_Friend', api.history.bookHistoryofFriend);
export const useFetchUserInfoInRoom = detailQuery('Course_User_Info_InRoom', api.groupTalk.getUserInfoInRoom);
export const useFetchHashtagDetail = detailQuery('Daily_Hashtag_Detail', api.common.getHashtagDetail);
export const useFetchTopicDetail = detailQuery('Course_Topic_Detail', api.topics.getTopicDetail);
export const useFetchRememberedVocabByTopic = detailQuery(SAVED_OF_TOPIC, api.vocabulary.getRememberedVocabByTopic);
export const useFetchWordsOfTopic = detailQuery(WORDS_OF_TOPIC, api.vocabulary.getVocabUserByTopicId);
