import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { isSuccess } from '../../http';
import { mapDataFromDto } from '../../model/camelCase';
import { FilterTypeT } from '../../model/communityRoomEnums';
import { uniqueById } from '../../uniqueById';
import { cancelReminderAction, getListRoomsAction, registerReminderAction } from './actions';
import { changeRoom, type GroupTalkState } from './state';

/** A page or a refresh that failed takes nothing away; rooms of another filter must not stay. */
function failList(state: GroupTalkState): void {
  state.loadingListRooms = false;
  if (state.listedFilter === state.filterType) return;
  state.listRooms = [];
  state.listedFilter = undefined;
  state.metaNextListRooms = undefined;
}

const subscribe = (state: GroupTalkState, id: string | undefined, isSubscribed: boolean): void =>
  changeRoom(state, id, (room) => void (room.isSubscribed = isSubscribed));

/** The bell changed with the tap; the reply settles the count, and a failure puts the bell back. */
const settle = (state: GroupTalkState, room: { community_room_id: string } | undefined, isSubscribed: boolean): void =>
  changeRoom(state, room?.community_room_id, (listed) => {
    listed.isSubscribed = isSubscribed;
    listed.reminderCounter += isSubscribed ? 1 : -1;
  });

/** The lobby's list of rooms, and the bells on it. */
export const lobbyReactions = (builder: ActionReducerMapBuilder<GroupTalkState>) =>
  builder
    .addCase(getListRoomsAction.pending, (state, { meta }) => {
      if (!meta.arg.after) state.loadingListRooms = true;
      state.filterType = meta.arg.filterType ?? FilterTypeT.ALL;
    })
    .addCase(getListRoomsAction.fulfilled, (state, { payload, meta }) => {
      const { filterType: filter = FilterTypeT.ALL, after } = meta.arg;
      // The learner has switched the filter meanwhile.
      if (filter !== state.filterType) return;
      if (!isSuccess(payload)) return failList(state);
      state.loadingListRooms = false;
      // The list has begun anew since, or has this page already.
      if (after && after !== state.metaNextListRooms) return;
      const page = mapDataFromDto(payload.data ?? []);
      state.listRooms = after ? uniqueById([...state.listRooms, ...page]) : page;
      state.listedFilter = filter;
      state.metaNextListRooms = payload.data ? payload.meta?.next : undefined;
    })
    .addCase(getListRoomsAction.rejected, (state, { meta }) => {
      if ((meta.arg.filterType ?? FilterTypeT.ALL) === state.filterType) failList(state);
    })

    .addCase(registerReminderAction.pending, (state, { meta }) => subscribe(state, meta.arg, true))
    .addCase(registerReminderAction.fulfilled, (state, { payload }) => settle(state, payload.data, true))
    .addCase(registerReminderAction.rejected, (state, { meta }) => subscribe(state, meta.arg, false))
    .addCase(cancelReminderAction.pending, (state, { meta }) => subscribe(state, meta.arg, false))
    .addCase(cancelReminderAction.fulfilled, (state, { payload }) => settle(state, payload.data, false))
    .addCase(cancelReminderAction.rejected, (state, { meta }) => subscribe(state, meta.arg, true));
