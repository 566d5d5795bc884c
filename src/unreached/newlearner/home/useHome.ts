/*
 * Gathers the home's data and turns it into rows. The blocks decide which other lists are asked
 * for, and `rowsOf` puts it all in order. The chosen hashtag is the only state kept here.
 */
import { useMemo, useState } from 'react';

import type { Hashtag, UIBlock } from '@/core/model/topicRecords';
import { useTopicSchedule } from '@/realtime';
import { NUM_OF_COLS } from '@/ui/layout/deviceLayout';
import { useFavouritesOf } from '@/unreached/daily/older/blocks/useFavouritesOf';

import { hashtagsOf } from './groups';
import { useHashtags, useHomeBlocks, useLatestTopics, useTeachers, useTopicGroups, useTopicsOf } from './homeQueries';
import { isOutOfLessons, rowsOf } from './rowsOf';

/**
 * Its identity means "not loaded": a loaded list that is empty is another array. A new `[]` at
 * each redraw would break `isLoaded`.
 */
const NONE: UIBlock[] = [];

/** What the service composes the home of, and what each of its blocks shows. */
export function useHome() {
  const { data: blocks = NONE, error, isFetching, isFetchedAfterMount } = useHomeBlocks();
  const has = (type: string) => blocks.some((block) => block.type === type);

  const lessons = useTopicSchedule();
  // Hooks must run at every redraw, so blocks that are absent lead to an empty list or `false`,
  // not to a skipped call.
  const trial = useTopicGroups(hashtagsOf(blocks, 'topic_trial_global', 'topic_trial_config'));
  const recommended = useTopicGroups(hashtagsOf(blocks, 'specific_hashtags', 'specific_hashtags_config'));
  const latest = useLatestTopics(has('latest_topics'));
  const teachers = useTeachers(has('moderator_suggestion'));
  const hashtags = useHashtags(has('hash_tag'));
  const [picked, pickHashtag] = useState<Hashtag>();
  // Until the learner picks one, the first hashtag is taken.
  const hashtag = picked ?? hashtags?.[0];
  const topics = useTopicsOf(hashtag);
  useFavouritesOf(teachers);

  const rows = useMemo(
    () => rowsOf({ blocks, lessons, trial, recommended, latest, teachers, hashtags, topics }, NUM_OF_COLS),
    [blocks, lessons, trial, recommended, latest, teachers, hashtags, topics],
  );
  return {
    rows,
    isLoaded: blocks !== NONE,
    /** Why there is nothing to show. */
    error: isFetching || blocks !== NONE ? null : error,
    /** Not what an earlier visit has left: lessons may have been bought since. */
    isUpToDate: isFetchedAfterMount,
    isOutOfLessons: isOutOfLessons(blocks),
    hashtag,
    pickHashtag,
  };
}
