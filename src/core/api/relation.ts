import { v1, v2 } from '../http';
import { RatingScore } from '../model/afterLessonRecords';
import { must } from '../model/blank';
import type { EFavoriteStatus, EFriendStatus } from '../model/enums';
import type { Id } from '../model/Id';
import {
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

const FriendStatus = { receiver_id: must(0), status: 0 as EFriendStatus };
const ModeratorStatus = { moderator_id: must(0), status: 0 as EFavoriteStatus };

export const relation = {
  moderatorStats: (id: Id) => v1.get(path`/relation/moderators/${id}/stats`, {}, ModeratorRelation),
  favoriteMod: (moderator_id: Id) => v1.post('/relation/favorite-moderator/favorite', { moderator_id }),
  unfavoriteMod: (moderator_id: Id) => v1.post('/relation/favorite-moderator/unfavorite', { moderator_id }),
  blockMod: (moderator_id: Id) => v1.post('/relation/favorite-moderator/block', { moderator_id }),
  unblockMod: (moderator_id: Id) => v1.post('/relation/favorite-moderator/unblock', { moderator_id }),
  getFriend: (next?: string, keyword?: string) =>
    v1.get('/relation/friends/me', { ...cursorParams(next), ...(keyword && { keyword }) }, [FriendRow]),
  friendStats: (userId: Id) => v1.get(path`/relation/stats/${userId}`, {}, FriendStats),
  getFriendRequest: (next?: string) => v1.get('/relation/friend-requests/list-sent', cursorParams(next), [FriendRow]),
  getFriendResponse: (next?: string) =>
    v1.get('/relation/friend-requests/list-receive', cursorParams(next), [FriendRow]),
  getFriendSuggest: () => v1.get('/relation/suggest-friend', {}, [FriendRow]),
  getFriendInfo: (userId: Id) => v2.get(path`/users/${userId}`, {}, PublicProfile),
  postAddFriend: (id: Id) => v1.post('/relation/friend-requests/create', { id }, FriendStatus),
  postFriendCancel: (id: Id) => v1.post('/relation/friend-requests/cancel', { id }),
  postFriendAccept: (id: Id) => v1.post('/relation/friend-requests/accept', { id }),
  postFriendDecline: (id: Id) => v1.post('/relation/friend-requests/decline', { id }),
  postUnFriend: (id: Id) => v1.post('/relation/friends/unfriend', { id }),
  getStats: () => v1.get('/relation/stats/me', {}, OwnRelationStats),
  getContentRateMod: () => v1.get('/rating/moderator/scores', {}, [RatingScore]),
  postContentRateMod: (rating: TeacherRating) => v2.post('/rating/moderator', rating),
  getReportIssue: (group: string) => v1.get('/report/reasons', { group }, [ReportReason]),
  postReportIssue: (report: TeacherReport) => v1.post('/report/issues', report),
  postListenStatusFriend: (receiver_ids: Id[]) =>
    v1.inquire('/relation/list-status-friends', { receiver_ids }, [FriendStatus]),
  postStatusModerator: (moderator_ids: Id[]) =>
    v1.inquire('/relation/moderators/list-status', { moderator_ids }, [ModeratorStatus]),
};
