import { device } from '@/platform/device';

import { v1, v2 } from '../http';
import type { SourceUIBlock } from '../model/enums';
import type { Id } from '../model/Id';
import type { ModeratorSuggestion, ModeratorSummary } from '../model/moderatorRecords';
import type { Audience } from '../model/records';
import type { Banner, ReportReason } from '../model/socialRecords';
import type { Hashtag, TopicItem, UIBlock } from '../model/topicRecords';
import { cursorParams } from './cursor';
import { path } from './path';
import { autoDetectTranslate, googleTranslate } from './translate';

/** Why the learner left a lesson. */
export interface LeaveReport {
  /** Milliseconds as text, so that a repeated request counts once. */
  nonce: string;
  reason_id: number;
  reason_detail: string | null;
  objective: { id: number; type: 'user' };
  context: { room_id: string };
}

const uiBlocks = (source: SourceUIBlock) => v2.get<UIBlock[]>('/configurations/ui-blocks', { source });

export const common = {
  getUiBlock: uiBlocks,
  getRoadmapUIBlock: uiBlocks,
  getSuggestMod: (position: string | null, limit: number) =>
    v1.get<ModeratorSuggestion[]>('/relation/moderators/suggest', { position, limit }),
  getHashtag: (next?: string) =>
    v2.get<Hashtag[]>('/hash-tags', { ...cursorParams(next), position: 'list', limit: '20' }),
  getTopicHashtag: (hash_tag_id: Id, limit = 20, next?: string) =>
    v2.get<TopicItem[]>('/hash-tags/topics', { ...cursorParams(next), hash_tag_id, limit }),
  getReportReason: (group: string) => v1.get<ReportReason[]>('/report/reasons', { group }),
  reportIssue: (report: LeaveReport) => v1.post('/report/issues', report),
  appVersion: () =>
    v2.get<{ version_information?: { force: boolean } }>('/app-versions/latest', {
      platform: 'android',
      app_type: 'user',
      version: device.appVersion,
    }),
  userAudiences: () => v2.get<Audience[]>('/configurations/user-audiences'),
  getListHashtag: () => v2.get<Hashtag[]>('/hash-tags', { position: 'list', limit: '20' }),
  getListBanner: () => v2.get<Banner[]>('/banners'),
  autoDetectTranslate,
  getHashtagDetail: (id: Id) => v2.get<Hashtag>(path`/hash-tags/detail/${id}`),
  /** 1 Philippine teachers, 2 native speakers. */
  getModSuggestTab: (next: string | undefined, type: number) =>
    v2.get<ModeratorSummary[]>('/moderators/suggest', { ...cursorParams(next), type }),
  getTopicTrialLesson: () => v2.get<TopicItem[]>('/topics/trial'),
  googleTranslate,
};
