import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { EFavoriteStatus, EFriendStatus } from '../model/enums';
import type { RoadmapInfo } from '../model/roadmapRecords';
import type { FriendRow, FriendStats, ModeratorRelation, OwnRelationStats } from '../model/socialRecords';
import {
  fetchFriendsStatusAction,
  fetchFriendSuggestAction,
  fetchModeratorStatusAction,
  fetchStatsMe,
  modStatsAction,
} from './relationActions';

export const modStatsAdapter = createEntityAdapter({ selectId: (teacher: ModeratorRelation) => teacher.moderator_id });
export const friendStatsAdapter = createEntityAdapter<Pick<FriendStats, 'id' | 'status'>>();
const friendSuggestAdapter = createEntityAdapter<FriendRow>();

const initialState = {
  mods: modStatsAdapter.getInitialState(),
  friends: friendStatsAdapter.getInitialState(),
  friendsSuggest: friendSuggestAdapter.getInitialState(),
  stats: undefined as OwnRelationStats | undefined,
};

type RelationState = typeof initialState;

/** A new status leaves the teacher's count of followers alone. */
function setFavorite({ mods }: RelationState, moderator_id: number, favorite_status: EFavoriteStatus): void {
  const user_favorite_count = mods.entities[moderator_id]?.user_favorite_count ?? 0;
  modStatsAdapter.upsertOne(mods, { moderator_id, favorite_status, user_favorite_count });
}

function setFriendship({ friends, friendsSuggest }: RelationState, id: number, status: EFriendStatus): void {
  friendStatsAdapter.upsertOne(friends, { id, status });
  friendSuggestAdapter.updateOne(friendsSuggest, { id, changes: { status } });
}

/** How the learner stands to teachers and other learners: the one copy that all screens show. */
export const relationSlice = createSlice({
  name: 'relation',
  initialState,
  reducers: {
    updateModStats(state, { payload }: PayloadAction<ModeratorRelation>) {
      modStatsAdapter.upsertOne(state.mods, payload);
    },
    updateModStatus(state, { payload }: PayloadAction<{ id: number; status: EFavoriteStatus }>) {
      setFavorite(state, payload.id, payload.status);
    },
    updateModStatsFromRoadmap(state, { payload }: PayloadAction<RoadmapInfo | undefined>) {
      for (const { room_info: room } of payload?.topics ?? []) {
        if (room?.moderator_id && room.moderator_relation_status) {
          setFavorite(state, room.moderator_id, room.moderator_relation_status);
        }
      }
    },
    updateFriendStatus(state, { payload }: PayloadAction<{ id: number; status: EFriendStatus }>) {
      setFriendship(state, payload.id, payload.status);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(modStatsAction.fulfilled, (state, { payload }) => {
        if (payload) modStatsAdapter.upsertOne(state.mods, payload);
      })
      .addCase(fetchStatsMe.fulfilled, (state, { payload }) => {
        state.stats = payload;
      })
      .addCase(fetchFriendSuggestAction.fulfilled, ({ friendsSuggest }, { payload }) => {
        if (payload) friendSuggestAdapter.setAll(friendsSuggest, payload);
      })
      .addCase(fetchFriendsStatusAction.fulfilled, (state, { payload }) => {
        for (const { receiver_id, status } of payload) setFriendship(state, receiver_id, status);
      })
      .addCase(fetchModeratorStatusAction.fulfilled, (state, { payload }) => {
        for (const { moderator_id, status } of payload) setFavorite(state, moderator_id, status);
      }),
});

export const RelationActions = relationSlice.actions;

export const { selectAll: selectAllFriendSuggest } = friendSuggestAdapter.getSelectors(
  ({ relation }: { relation: RelationState }) => relation.friendsSuggest,
);
