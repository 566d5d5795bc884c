import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { accepted, isSuccess } from '../../http';
import { mapDataFromDto } from '../../model/camelCase';
import { RoleMemberT } from '../../model/communityRoomEnums';
import { TopicType } from '../../model/enums';
import {
  changeTopicAction,
  checkNeedShowFeedbackAction,
  getCurrentCommunityRoomAction,
  getListRaiseHandRequestAction,
  getTopicDetailAction,
  joinRoomAction,
  leaveCommunityRoomAction,
  raiseHandCreateAction,
  removeRoleAdminAction,
  setRoleAdminAction,
} from './actions';
import { changeTopic, enter, type GroupTalkState, raiseHand, settleTopic } from './state';

function setRole(state: GroupTalkState, member: { user_id: number } | undefined, role: RoleMemberT): void {
  for (const speaker of state.speakers) if (speaker.userId === member?.user_id) speaker.role = role;
}

/** The room that the learner is in. */
export const roomReactions = (builder: ActionReducerMapBuilder<GroupTalkState>) =>
  builder
    .addCase(joinRoomAction.fulfilled, (state, { payload }) => {
      enter(state, payload.data);
      state.needShowFeedback = {};
    })
    .addCase(getCurrentCommunityRoomAction.pending, (state, { meta }) => {
      state.currentRoomRequest = meta.requestId;
    })
    .addCase(getCurrentCommunityRoomAction.fulfilled, (state, { payload, meta }) => {
      if (state.currentRoomRequest !== meta.requestId) return;
      state.currentRoomRequest = undefined;
      if (isSuccess(payload) && payload.data) enter(state, payload.data);
      else state.infoRoom = undefined;
    })
    .addCase(getCurrentCommunityRoomAction.rejected, (state, { meta }) => {
      if (state.currentRoomRequest !== meta.requestId) return;
      state.currentRoomRequest = undefined;
      state.infoRoom = undefined;
    })
    .addCase(leaveCommunityRoomAction.pending, (state) => {
      state.infoRoom = undefined;
      state.currentRoomRequest = undefined;
    })

    .addCase(raiseHandCreateAction.fulfilled, (state, { payload }) => {
      if (payload.data?.user_id) raiseHand(state, payload.data.user_id);
    })
    .addCase(getListRaiseHandRequestAction.pending, (state) => {
      state.listRaiseHandRequest = [];
      state.handsProblem = undefined;
    })
    .addCase(getListRaiseHandRequestAction.fulfilled, (state, { payload }) => {
      state.listRaiseHandRequest = mapDataFromDto(payload);
    })
    .addCase(getListRaiseHandRequestAction.rejected, (state, { error }) => {
      state.handsProblem = error;
    })
    .addCase(setRoleAdminAction.fulfilled, (state, { payload }) => setRole(state, payload.data, RoleMemberT.ADMIN))
    .addCase(removeRoleAdminAction.fulfilled, (state, { payload }) => setRole(state, payload.data, RoleMemberT.USER))

    .addCase(getTopicDetailAction.pending, (state, { meta }) => {
      state.topicRequest = { id: meta.requestId, topicId: meta.arg, state: 'asked' };
    })
    .addCase(getTopicDetailAction.rejected, (state, { meta, error }) => settleTopic(state, meta.requestId, error))
    .addCase(getTopicDetailAction.fulfilled, (state, { payload, meta }) => {
      settleTopic(state, meta.requestId, isSuccess(payload) ? undefined : { message: payload.message });
      // The room may have gone on to another topic meanwhile.
      const topicId = state.infoRoom?.room.topicId;
      if (!isSuccess(payload) || (topicId && topicId !== meta.arg)) return;
      state.outlines = payload.data?.type === TopicType.DISCUSSION ? payload.data.outlines : [];
    })
    .addCase(changeTopicAction.fulfilled, (state, { meta }) => changeTopic(state, meta.arg.topicId ?? null))
    .addCase(checkNeedShowFeedbackAction.fulfilled, (state, { payload }) => {
      // In another room by now, the learner would rate the wrong one.
      if (state.infoRoom) return;
      const data = accepted(payload);
      state.needShowFeedback = { isNeedShowFeedback: data?.need_rating ?? false, communityRoomId: data?.room_id };
    });
