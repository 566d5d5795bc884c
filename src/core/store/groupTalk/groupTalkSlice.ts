import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { GroupMember, GroupRoom, RaiseHandRequest } from '../../model/communityRoom';
import { FilterTypeT } from '../../model/communityRoomEnums';
import type { JoinedCommunityRoom } from '../../model/socialRecords';
import type { TopicItem } from '../../model/topicRecords';
import { lobbyReactions } from './lobbyReactions';
import './notices';
import { roomReactions } from './roomReactions';
import { changeRoom, changeTopic, enter, initialState, raiseHand, removeTopic } from './state';

interface ListedMembers {
  communityRoomId: string;
  data?: GroupMember[];
}

/** One record a user: a newer one takes the older one's place. */
function upsert<T extends { userId: number }>(records: T[], record: T): void {
  const index = records.findIndex(({ userId }) => userId === record.userId);
  if (index < 0) records.push(record);
  else records[index] = record;
}

const without = <T extends { userId: number }>(records: T[], { userId }: { userId: number }): T[] =>
  records.filter((record) => record.userId !== userId);

/** Rooms without a place of their own come last. */
const placeOf = ({ sortBy = Number.MAX_VALUE }: { sortBy?: number }): number => sortBy;

/** Community rooms: the lobby's list and the room that the learner is in. */
export const groupTalkSlice = createSlice({
  name: 'groupTalk',
  initialState,
  reducers: {
    /** The room is over; the lobby stays as it is. */
    resetGroupTalk: ({ listRooms, filterType, listedFilter, metaNextListRooms }) => ({
      ...initialState,
      listRooms,
      filterType,
      listedFilter,
      metaNextListRooms,
      loadingListRooms: false,
    }),
    /** A room was opened, started or changed. The filter and the learner's id say whether a new one is listed. */
    updateListRooms({ listRooms, filterType }, { payload: room }: PayloadAction<GroupRoom & { userId: number }>) {
      const place = listRooms.findIndex(({ id }) => id === room.id);
      if (place >= 0) listRooms[place] = room;
      else if (filterType === FilterTypeT.ALL || room.ownerId === room.userId) listRooms.push(room);
      listRooms.sort((a, b) => placeOf(a) - placeOf(b));
    },
    removeRoomToListRooms(state, { payload }: PayloadAction<{ community_room_id: string }>) {
      state.listRooms = state.listRooms.filter(({ id }) => id !== payload.community_room_id);
    },
    /** Somebody speaks, and no longer listens. */
    updateSpeakers(state, { payload }: PayloadAction<GroupMember>) {
      upsert(state.speakers, payload);
      state.audiences = without(state.audiences, payload);
    },
    removeSpeakers(state, { payload }: PayloadAction<{ userId: number }>) {
      state.speakers = without(state.speakers, payload);
    },
    /** Somebody listens, and no longer speaks. */
    updateAudiences(state, { payload }: PayloadAction<GroupMember>) {
      upsert(state.audiences, payload);
      state.speakers = without(state.speakers, payload);
    },
    removeAudiences(state, { payload }: PayloadAction<{ userId: number }>) {
      state.audiences = without(state.audiences, payload);
    },
    updateMemberRaiseHand(state, { payload }: PayloadAction<number>) {
      raiseHand(state, payload);
    },
    removeMemberRaiseHand(state, { payload }: PayloadAction<number>) {
      state.memberRaiseHand = state.memberRaiseHand.filter((userId) => userId !== payload);
    },
    updateListRaiseHandRequest(state, { payload }: PayloadAction<RaiseHandRequest>) {
      upsert(state.listRaiseHandRequest, payload);
    },
    removeListRaiseHandRequest(state, { payload }: PayloadAction<{ userId: number }>) {
      state.listRaiseHandRequest = without(state.listRaiseHandRequest, payload);
    },
    updatePasswordRoom(state, { payload }: PayloadAction<string>) {
      state.password = payload;
    },
    updateSpeakersForListRooms(state, { payload: { communityRoomId, data } }: PayloadAction<ListedMembers>) {
      if (data) changeRoom(state, communityRoomId, (room) => void (room.speakers = data));
    },
    updateAudiencesForListRooms(state, { payload: { communityRoomId, data } }: PayloadAction<ListedMembers>) {
      if (data) changeRoom(state, communityRoomId, (room) => void (room.audiences = data));
    },
    updateTopicSelected(state, { payload }: PayloadAction<TopicItem | undefined>) {
      state.topicSelected = payload;
    },
    removeTopicRoomTalk: removeTopic,
    changeTopicRoomTalk(state, { payload }: PayloadAction<number | null>) {
      changeTopic(state, payload);
    },
    /** The room as it is now, unless the learner has left it. */
    renewRoom(state, { payload }: PayloadAction<JoinedCommunityRoom>) {
      if (state.infoRoom?.room.id === payload.room.id) enter(state, payload);
    },
    resetMetaNextListRooms(state) {
      state.metaNextListRooms = undefined;
    },
    resetNeedShowFeedback(state) {
      state.needShowFeedback = {};
    },
  },
  extraReducers(builder) {
    lobbyReactions(builder);
    roomReactions(builder);
  },
});

export const GroupTalkAction = groupTalkSlice.actions;
