import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { EFavoriteStatus, EFriendStatus } from '../model/enums';
import type { RoadmapInfo } from '../model/roadmapRecords';
import type { FriendRow, FriendStats, ModeratorRelation, OwnRelationStats } from '../model/socialRecords';
import {
  addFriendAction,
  fetchFriendsStatusAction,
  fetchFriendSuggestAction,
  fetchModeratorStatusAction,
  fetchStatsMe,
  friendStatsAction,
  modStatsAction,
} from './relationActions';

export const modStatsAdapter = createEntityAdapter({ selectId: (teacher: ModeratorRelation) => teacher.moderator_id });
export const friendStatsAdapter = createEntityAdapter<FriendStats>();
const friendSuggestAdapter = createEntityAdapter<FriendRow>();

const initialState = {
  mods: modStatsAdapter.getInitialState(),
  friends: friendStatsAdapter.getInitialState(),
  friendsSuggest: friendSuggestAdapter.getInitialState({ loading: false }),
  stats: undefined as OwnRelationStats | undefined,
};

type RelationState = typeof initialState;

/** A new status leaves the teacher's count of followers alone. */
function setFavorite({ mods }: RelationState, moderator_id: number, favorite_status: EFavoriteStatus): void {
  const user_favorite_count = mods.entities[moderator_id]?.user_favorite_count ?? 0;
  modStatsAdapter.upsertOne(mods, { moderator_id, favorite_status, user_favorite_count });
}

function setFriendship({ friends, friendsSuggest }: RelationState, id: number, status: EFriendStatus): void {
  friendStatsAdapter.upsertOne(friends, { id, status, friend_count: friends.entities[id]?.friend_count ?? 0 });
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
    updateFriendSuggestStatus(state, { payload }: PayloadAction<Partial<FriendRow> & { id: number }>) {
      friendSuggestAdapter.updateOne(state.friendsSuggest, { id: payload.id, changes: payload });
    },
    removeFriendSuggest(state, { payload }: PayloadAction<number>) {
      friendSuggestAdapter.removeOne(state.friendsSuggest, payload);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(modStatsAction.fulfilled, (state, { payload }) => {
        if (payload) modStatsAdapter.upsertOne(state.mods, payload);
      })
      .addCase(friendStatsAction.fulfilled, (state, { payload, meta }) => {
        if (payload) friendStatsAdapter.upsertOne(state.friends, { ...payload, id: meta.arg });
      })
      .addCase(fetchStatsMe.fulfilled, (state, { payload }) => {
        state.stats = payload;
      })
      // Those who are there stay while others are asked for, and if there are none to be had.
      .addCase(fetchFriendSuggestAction.pending, ({ friendsSuggest }) => {
        friendsSuggest.loading = true;
      })
      .addCase(fetchFriendSuggestAction.fulfilled, ({ friendsSuggest }, { payload }) => {
        friendsSuggest.loading = false;
        if (payload) friendSuggestAdapter.setAll(friendsSuggest, payload);
      })
      .addCase(fetchFriendSuggestAction.rejected, ({ friendsSuggest }) => {
        friendsSuggest.loading = false;
      })
      .addCase(addFriendAction.fulfilled, (state, { payload: { data } }) => {
        if (data?.receiver_id) setFriendship(state, data.receiver_id, data.status);
      })
      .addCase(fetchFriendsStatusAction.fulfilled, (state, { payload }) => {
        for (const { receiver_id, status } of payload) setFriendship(state, receiver_id, status);
      })
      .addCase(fetchModeratorStatusAction.fulfilled, (state, { payload }) => {
        for (const { moderator_id, status } of payload) setFavorite(state, moderator_id, status);
      }),
});

export const RelationActions = relationSlice.actions;

export const { selectAll: selectAllFriendSuggest, selectById: selectFriendSuggestById } =
  friendSuggestAdapter.getSelectors(({ relation }: { relation: RelationState }) => relation.friendsSuggest);
