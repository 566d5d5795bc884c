import { v1, v2 } from '../http';
import type { RatingScore } from '../model/afterLessonRecords';
import type { EFavoriteStatus, EFriendStatus } from '../model/enums';
import type { Id } from '../model/Id';
import type {
  FriendRow,
  FriendStats,
  ModeratorRelation,
  OwnRelationStats,
  PublicProfile,
  ReportReason,
} from '../model/socialRecords';
import { cursorParams } from './cursor';
import { path } from './path';

export interface TeacherRating {
  /** Milliseconds as text, so that a repeated request counts once. */
  nonce: string;
  moderator_id: number;
  room_id: string;
  score: number;
  comments: number[];
  other_comment: string;
}

export interface TeacherReport {
  nonce: string;
  reasons: { reason_id: number; reason_detail: string }[];
  objective: { id: number; type: 'mod' };
  context: { room_id: string };
}

interface FriendStatus {
  receiver_id: number;
  status: EFriendStatus;
}

interface ModeratorStatus {
  moderator_id: number;
  status: EFavoriteStatus;
}

export const relation = {
  moderatorStats: (id: Id) => v1.get<ModeratorRelation | undefined>(path`/relation/moderators/${id}/stats`),
  favoriteMod: (moderator_id: Id) => v1.post('/relation/favorite-moderator/favorite', { moderator_id }),
  unfavoriteMod: (moderator_id: Id) => v1.post('/relation/favorite-moderator/unfavorite', { moderator_id }),
  blockMod: (moderator_id: Id) => v1.post('/relation/favorite-moderator/block', { moderator_id }),
  unblockMod: (moderator_id: Id) => v1.post('/relation/favorite-moderator/unblock', { moderator_id }),
  getFriend: (next?: string, keyword?: string) =>
    v1.get<FriendRow[]>('/relation/friends/me', { ...cursorParams(next), ...(keyword && { keyword }) }),
  friendStats: (userId: Id) => v1.get<FriendStats | undefined>(path`/relation/stats/${userId}`),
  getFriendRequest: (next?: string) =>
    v1.get<FriendRow[]>('/relation/friend-requests/list-sent', cursorParams(next)),
  getFriendResponse: (next?: string) =>
    v1.get<FriendRow[]>('/relation/friend-requests/list-receive', cursorParams(next)),
  getFriendSuggest: () => v1.get<FriendRow[] | undefined>('/relation/suggest-friend'),
  getFriendInfo: (userId: Id) => v2.get<PublicProfile>(path`/users/${userId}`),
  postAddFriend: (id: Id) => v1.post<FriendStatus | undefined>('/relation/friend-requests/create', { id }),
  postFriendCancel: (id: Id) => v1.post('/relation/friend-requests/cancel', { id }),
  postFriendAccept: (id: Id) => v1.post('/relation/friend-requests/accept', { id }),
  postFriendDecline: (id: Id) => v1.post('/relation/friend-requests/decline', { id }),
  postUnFriend: (id: Id) => v1.post('/relation/friends/unfriend', { id }),
  getStats: () => v1.get<OwnRelationStats>('/relation/stats/me'),
  getContentRateMod: () => v1.get<RatingScore[]>('/rating/moderator/scores'),
  postContentRateMod: (rating: TeacherRating) => v2.post('/rating/moderator', rating),
  getReportIssue: (group: string) => v1.get<ReportReason[]>('/report/reasons', { group }),
  postReportIssue: (report: TeacherReport) => v1.post('/report/issues', report),
  postListenStatusFriend: (receiver_ids: Id[]) =>
    v1.post<FriendStatus[] | undefined>('/relation/list-status-friends', { receiver_ids }),
  postStatusModerator: (moderator_ids: Id[]) =>
    v1.post<ModeratorStatus[] | undefined>('/relation/moderators/list-status', { moderator_ids }),
};
