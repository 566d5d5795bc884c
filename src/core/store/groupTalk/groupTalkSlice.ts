import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { GroupMember, GroupRoom, RaiseHandRequest } from '../../model/communityRoom';
import { FilterTypeT } from '../../model/communityRoomEnums';
import type { JoinedCommunityRoom } from '../../model/socialRecords';
import type { TopicItem } from '../../model/topicRecords';
import { lobbyReactions } from './lobbyReactions';
import './notices';
import { roomReactions } from './roomReactions';
import { changeRoom, changeTopic, enter, type GroupTalkState, initialState, raiseHand } from './state';

type Members = Pick<GroupRoom, 'speakers' | 'audiences'>;

/** One record a user: a newer one takes the older one's place. */
function upsert<T extends { userId: number }>(records: T[], record: T): void {
  const index = records.findIndex(({ userId }) => userId === record.userId);
  if (index < 0) records.push(record);
  else records[index] = record;
}

const without = <T extends { userId: number }>(records: T[], userId: number): T[] =>
  records.filter((record) => record.userId !== userId);

function lowerHand(state: GroupTalkState, userId: number): void {
  state.memberRaiseHand = state.memberRaiseHand.filter((id) => id !== userId);
  state.listRaiseHandRequest = without(state.listRaiseHandRequest, userId);
}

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
    }),
    /** A room was opened, started or changed. The filter says whether a new one belongs into the list. */
    updateListRooms({ listRooms, filterType }, { payload }: PayloadAction<{ room: GroupRoom; userId: number }>) {
      const { room, userId } = payload;
      const place = listRooms.findIndex(({ id }) => id === room.id);
      if (place >= 0) listRooms[place] = room;
      else if (filterType === FilterTypeT.ALL || room.ownerId === userId) listRooms.push(room);
      listRooms.sort((a, b) => a.sortBy - b.sortBy);
    },
    removeRoomToListRooms(state, { payload }: PayloadAction<{ community_room_id: string }>) {
      state.listRooms = state.listRooms.filter(({ id }) => id !== payload.community_room_id);
    },
    /** Somebody speaks, and no longer listens. */
    updateSpeakers(state, { payload }: PayloadAction<GroupMember>) {
      upsert(state.speakers, payload);
      state.audiences = without(state.audiences, payload.userId);
    },
    /** The reverse. */
    updateAudiences(state, { payload }: PayloadAction<GroupMember>) {
      upsert(state.audiences, payload);
      state.speakers = without(state.speakers, payload.userId);
    },
    removeMember(state, { payload: userId }: PayloadAction<number>) {
      state.speakers = without(state.speakers, userId);
      state.audiences = without(state.audiences, userId);
      lowerHand(state, userId);
    },
    updateMemberRaiseHand(state, { payload }: PayloadAction<number>) {
      raiseHand(state, payload);
    },
    updateListRaiseHandRequest(state, { payload }: PayloadAction<RaiseHandRequest>) {
      upsert(state.listRaiseHandRequest, payload);
    },
    lowerHand(state, { payload }: PayloadAction<number>) {
      lowerHand(state, payload);
    },
    /** Who is in a listed room now. */
    updateMembersForListRooms(state, { payload }: PayloadAction<{ roomId: string } & Partial<Members>>) {
      changeRoom(state, payload.roomId, (room) => {
        room.speakers = payload.speakers ?? room.speakers;
        room.audiences = payload.audiences ?? room.audiences;
      });
    },
    updateTopicSelected(state, { payload }: PayloadAction<TopicItem | undefined>) {
      state.topicSelected = payload;
    },
    changeTopicRoomTalk(state, { payload }: PayloadAction<number | null>) {
      changeTopic(state, payload);
    },
    /** The room as it is now, unless the learner has left it. */
    renewRoom(state, { payload }: PayloadAction<JoinedCommunityRoom>) {
      if (state.infoRoom?.room.id === payload.room.id) enter(state, payload);
    },
    resetNeedShowFeedback(state) {
      state.needShowFeedback = undefined;
    },
  },
  extraReducers(builder) {
    lobbyReactions(builder);
    roomReactions(builder);
  },
});

export const GroupTalkAction = groupTalkSlice.actions;
