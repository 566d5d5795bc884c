import { noVersion, v2 } from '../http';
import type { SourceUIBlock } from '../model/enums';
import type { Id } from '../model/Id';
import { AvailableModerators, ModeratorSummary } from '../model/moderatorRecords';
import { ScheduledTopic, TopicDetail, TopicItem, UIBlock } from '../model/topicRecords';
import { cursorParams } from './cursor';
import { path } from './path';

export interface ModeratorSearch {
  topic_id: Id;
  /** Milliseconds. */
  start_time?: number;
  is_tomorrow?: boolean;
  /** 1 Philippine teachers, 2 native speakers; all when left out. */
  mod_types?: number[];
}

const TopicsToday = { same_level: [ScheduledTopic], difference_level: [ScheduledTopic] };
const TopicSearchResult = { total_records: 0, topic_hashtags: [TopicItem] };

export const topics = {
  getAvailableMods: (topic_id: Id, is_tomorrow?: boolean) =>
    v2.get('/topics/available-moderators', { topic_id, is_tomorrow }, AvailableModerators),
  getTopicToday: () => v2.get('/topics/on-going/talking-one-on-one', { talking_type: 1 }, TopicsToday),
  getTopicTomorrow: () => v2.get('/topics/upcoming/talking-one-on-one', {}, [ScheduledTopic]),
  getTopicDetail: (id: Id) => v2.get(path`/topics/${id}`, {}, TopicDetail),
  searchMod: (fields: ModeratorSearch) => v2.inquire('/topics/available-moderators/search', fields, [ModeratorSummary]),
  getGlobalUiBlock: (source: SourceUIBlock) => v2.get('/configurations/ui-blocks', { source }, [UIBlock]),
  getTopicTrialGlobal: (hash_tag_id: Id, next?: string) =>
    v2.get('/hash-tags/topics', { ...cursorParams(next), hash_tag_id, limit: 18 }, [TopicItem]),
  getTopicSuggest: () => v2.get('/topics/suggest', {}, [TopicItem]),
  getTopicNotDoneQuiz: () => v2.get('/topics/unfinished-quiz', {}, [TopicItem]),
  searchTopic: (keyword: string, user_level: number, next?: string) =>
    noVersion.get(
      '/search/type',
      { ...cursorParams(next), keyword: keyword.trim(), type: 'topic_hashtags', user_level },
      TopicSearchResult,
    ),
};
