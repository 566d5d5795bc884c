import { v1, v2 } from '../http';
import type {
  EmbeddedPage,
  LevelRating,
  RoomCompletionInfo,
  TeacherToRate,
  UserPopup,
} from '../model/afterLessonRecords';
import type { Id } from '../model/Id';
import type { ModeratorSuggestion } from '../model/moderatorRecords';
import { cursorParams } from './cursor';
import { path } from './path';

const ratingPage = (id: Id) => v2.get<EmbeddedPage>(path`/rating/user-level-histories/${id}`);

export const popup = {
  readPopupLevelUpdate: () => v2.post('/users/read-level-update'),
  readPopUp(id: Id) {
    const url = path`/user/popups/${id}/read`;
    console.debug('read popup:', url);
    return v1.post(url);
  },
  getLearningObjectiveAfterRoomEnded: (room_id: string) =>
    v2.get<RoomCompletionInfo | undefined>('/rooms/room-completion-info/', { room_id }),
  getAllPopup: () => v1.get<UserPopup[]>('/user/popups'),
  checkShowRateMod: (room_id: string) => v2.get<TeacherToRate | undefined>('/rating/moderator/', { room_id }),
  getRattingHistoryDetail: ratingPage,
  getHistoryRate: (next?: string) => v2.get<LevelRating[]>('/rating/user-level-histories', cursorParams(next)),
  getTeacherFavourite: (next?: string) =>
    v1.get<ModeratorSuggestion[]>('/relation/favorite-moderator/list-favorite', cursorParams(next)),
  getTeacherBlocked: (next?: string) =>
    v1.get<ModeratorSuggestion[]>('/relation/favorite-moderator/list-block', cursorParams(next)),
  getTeacherSuggest: (next?: string) =>
    v1.get<ModeratorSuggestion[]>('/relation/moderators/suggest', cursorParams(next)),
  getLinkRate: ratingPage,
};
