/*
 * Fetches what the home shows and keeps it in the query cache. All keys begin with the same part,
 * so `refreshHome` reaches every query at once. The blocks are asked for first; the other lists
 * wait until the caller wants them.
 */
import { keepPreviousData, type QueryKey } from '@tanstack/react-query';

import { api } from '@/core/api';
import { type Envelope, expectSuccess } from '@/core/http';
import { SourceUIBlock } from '@/core/model/enums';
import type { Hashtag, HashtagInfo } from '@/core/model/topicRecords';
import { renewQueries } from '@/core/queries/renewQueries';
import { useCached } from '@/core/queries/useCached';
import { uniqueById } from '@/core/uniqueById';

import { inOrder } from './groups';

const HOME = ['New_Learner_Home'];

/** Everything that the home shows, anew. */
export const refreshHome = (): Promise<void> => renewQueries(HOME);

/**
 * A reply that `expectSuccess` refuses by throwing makes the query fail, and the data it had
 * remains.
 */
const dataOf = async <T>(reply: Promise<Envelope<T>>): Promise<T> => expectSuccess(await reply).data;

/** Stays as it is until `refreshHome`, and through a refresh that fails. */
const homeQuery = <T>(key: QueryKey, queryFn: () => Promise<T>) => ({
  queryKey: [...HOME, ...key],
  queryFn,
  staleTime: Infinity,
});

export const homeBlocks = homeQuery(['blocks'], () => dataOf(api.topics.getGlobalUiBlock(SourceUIBlock.HOME)));

export const useHomeBlocks = () => useCached(homeBlocks);

/**
 * One shared array, so that an empty result keeps its identity and `useMemo` in `useHome` isn't
 * set off by it.
 */
const NOTHING: never[] = [];

/** Undefined until it has come. One that could not be had counts as empty: the home has enough else to show. */
function useHomeList<T>(key: QueryKey, ask: () => Promise<T[]>, isWanted: boolean): readonly T[] | undefined {
  const { data, isError } = useCached<T[]>({
    ...homeQuery(key, ask),
    enabled: isWanted,
    placeholderData: keepPreviousData as never,
  });
  // Data goes before the error: a list that fails to refresh is still shown. While a new key
  // loads, `keepPreviousData` supplies the list of the old one.
  return data ?? (isError ? NOTHING : undefined);
}

/**
 * The hashtags are asked about side by side. If one request fails, the whole set of groups fails.
 */
const fetchGroups = async (hashtags: readonly HashtagInfo[]) =>
  inOrder(
    await Promise.all(
      hashtags.map(async (hashtag) => ({
        hashtag,
        topics: await dataOf(api.topics.getTopicTrialGlobal(hashtag.hashtag_id)),
      })),
    ),
  );

export function useTopicGroups(hashtags: readonly HashtagInfo[]) {
  const hasSome = hashtags.length > 0;
  // The cache compares keys by content, so a new array with equal hashtags doesn't ask again.
  const groups = useHomeList(['groups', hashtags], () => fetchGroups(hashtags), hasSome);
  // Without hashtags the query doesn't run and would stay undefined, which means "on its way".
  return hasSome ? groups : NOTHING;
}

/** Today's, those at the learner's level first. */
async function fetchLatest() {
  const { same_level = [], difference_level = [] } = (await dataOf(api.topics.getTopicToday())) ?? {};
  return uniqueById([...same_level, ...difference_level]);
}

export const useLatestTopics = (isWanted: boolean) => useHomeList(['latest'], fetchLatest, isWanted);

export const useTeachers = (isWanted: boolean) =>
  useHomeList(['teachers'], () => dataOf(api.common.getSuggestMod(null, 10)), isWanted);

export const useHashtags = (isWanted: boolean) =>
  useHomeList(['hashtags'], () => dataOf(api.common.getHashtag()), isWanted);

/**
 * Without a hashtag nothing is asked, so the fallback for the id isn't sent.
 */
export const useTopicsOf = (hashtag?: Hashtag) =>
  useHomeList(
    ['topics', hashtag?.id],
    () => dataOf(api.common.getTopicHashtag(hashtag?.id ?? '')),
    hashtag !== undefined,
  );
