import { noVersion, v2 } from '../http';
import type { SourceUIBlock } from '../model/enums';
import type { Id } from '../model/Id';
import type { AvailableModerators, ModeratorSummary } from '../model/moderatorRecords';
import type { ScheduledTopic, TopicDetail, TopicItem, UIBlock } from '../model/topicRecords';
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

interface TopicsToday {
  same_level?: ScheduledTopic[];
  difference_level?: ScheduledTopic[];
}

interface TopicSearchResult {
  total_records: number;
  topic_hashtags: TopicItem[];
}

export const topics = {
  getAvailableMods: (topic_id: Id, is_tomorrow?: boolean) =>
    v2.get<Partial<AvailableModerators>>('/topics/available-moderators', { topic_id, is_tomorrow }),
  getTopicToday: () => v2.get<TopicsToday>('/topics/on-going/talking-one-on-one', { talking_type: 1 }),
  getTopicTomorrow: () => v2.get<ScheduledTopic[]>('/topics/upcoming/talking-one-on-one'),
  getTopicDetail: (id: Id) => v2.get<TopicDetail>(path`/topics/${id}`),
  searchMod: (fields: ModeratorSearch) => v2.post<ModeratorSummary[]>('/topics/available-moderators/search', fields),
  getGlobalUiBlock: (source: SourceUIBlock) => v2.get<UIBlock[]>('/configurations/ui-blocks', { source }),
  getTopicTrialGlobal: (hash_tag_id: Id, next?: string) =>
    v2.get<TopicItem[]>('/hash-tags/topics', { ...cursorParams(next), hash_tag_id, limit: 18 }),
  getTopicSuggest: () => v2.get<TopicItem[]>('/topics/suggest'),
  getTopicNotDoneQuiz: () => v2.get<TopicItem[]>('/topics/unfinished-quiz'),
  searchTopic: (keyword: string, user_level: number, next?: string) =>
    noVersion.get<TopicSearchResult>('/search/type', {
      ...cursorParams(next),
      keyword: keyword.trim(),
      type: 'topic_hashtags',
      user_level,
    }),
};
