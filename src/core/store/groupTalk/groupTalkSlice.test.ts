import { beforeEach, describe, expect, test } from 'vitest';

import { $t } from '@/i18n';

import type { Envelope } from '../../http';
import type { GroupMember, GroupRoom, RaiseHandRequest } from '../../model/communityRoom';
import { FeedbackType, FilterTypeT } from '../../model/communityRoomEnums';
import { TopicType } from '../../model/enums';
import { isLoadingShown, shownToast } from '../../notices';
import { FakeService } from '../../testing/FakeService';
import { store } from '../store';
import { UserActions } from '../userSlice';
import {
  acceptInviteToSpeakAction,
  cancelReminderAction,
  changeTopicAction,
  checkNeedShowFeedbackAction,
  createFeedbackAction,
  getCurrentCommunityRoomAction,
  getListRaiseHandRequestAction,
  getListRoomsAction,
  getTopicDetailAction,
  joinRoomAction,
  leaveCommunityRoomAction,
  registerReminderAction,
  rejectRaiseHandRequestAction,
} from './actions';
import { GroupTalkAction } from './groupTalkSlice';

const { dispatch } = store;
const state = () => store.getState().groupTalk;
const listed = () => state().listRooms.map(({ id }) => id);
let service: FakeService;

const refusal = { error_code: 3500, message: 'Refused', data: null };
const room = (...ids: string[]) => ids.map((id) => ({ id, topic_title: id, reminder_counter: 2, sort_by: 9 }));
const page = (ids: string[], next?: string) => ({ error_code: 0, data: room(...ids), meta: { next } });
const joined = {
  error_code: 0,
  data: {
    room: { id: 'r', topic_id: 5, speakers: [{ user_id: 1 }], audiences: [], member_raise_hand: [4] },
    content: { embed: '/slides' },
  },
};

/** An answer that comes when the test says so. */
function delayed() {
  let resolve!: (reply: Envelope<unknown>) => void;
  const reply = new Promise<Envelope<unknown>>((settle) => (resolve = settle));
  service.answer = () => reply;
  return resolve;
}

beforeEach(() => {
  dispatch(UserActions.logout());
  shownToast.set(undefined);
  service = new FakeService();
});

describe('the lobby', () => {
  async function fill() {
    service.answer = () => page(['a', 'b'], 'p=2');
    await dispatch(getListRoomsAction({}));
  }

  test('pages are added once, and a listed room keeps its place', async () => {
    expect([listed(), state().loadingListRooms]).toEqual([[undefined, undefined], true]);
    await fill();
    expect(state().listRooms[0]).toMatchObject({ id: 'a', topicTitle: 'a', reminderCounter: 2 });
    service.answer = () => page(['b', 'c'], 'p=3');
    await dispatch(getListRoomsAction({ after: 'p=2' }));
    await dispatch(getListRoomsAction({ after: 'p=2' }));
    expect(service.last.line).toBe('GET /v1.2/community-rooms/list?limit=10&filter_type=0&p=2');
    expect([listed(), state().metaNextListRooms]).toEqual([['a', 'b', 'c'], 'p=3']);
  });

  test.each([refusal, new Error('Offline')])('a failed refresh or page keeps the rooms: %s', async (failure) => {
    await fill();
    service.answer = () => failure;
    await dispatch(getListRoomsAction({})).catch(() => undefined);
    await dispatch(getListRoomsAction({ after: 'p=2' })).catch(() => undefined);
    expect([listed(), state().metaNextListRooms, state().loadingListRooms]).toEqual([['a', 'b'], 'p=2', false]);
    // Under another filter they would be wrong.
    await dispatch(getListRoomsAction({ filterType: FilterTypeT.BY_ME })).catch(() => undefined);
    expect([listed(), state().loadingListRooms]).toEqual([[], false]);
  });

  test('late rooms of the filter before are dropped', async () => {
    const answer = delayed();
    const late = dispatch(getListRoomsAction({}));
    service.answer = () => page(['mine']);
    await dispatch(getListRoomsAction({ filterType: FilterTypeT.BY_ME }));
    answer(page(['a']));
    await late;
    expect(listed()).toEqual(['mine']);
  });

  test('a changed room is replaced, a new one enters where the filter allows it', async () => {
    service.answer = () => page(['a', 'b']);
    await dispatch(getListRoomsAction({ filterType: FilterTypeT.BY_ME }));
    const tell = (changed: Partial<GroupRoom>) =>
      dispatch(GroupTalkAction.updateListRooms({ ...(changed as GroupRoom), userId: 2 }));
    tell({ id: 'other', ownerId: 1, sortBy: 1 });
    tell({ id: 'own', ownerId: 2, sortBy: 2 });
    tell({ id: 'b', ownerId: 1, sortBy: 1 });
    expect(listed()).toEqual(['b', 'own', 'a']);
  });

  test('members of a listed room change one list at a time, and what news leave out stays', async () => {
    await fill();
    const data = [{ userId: 4 } as GroupMember];
    dispatch(GroupTalkAction.updateSpeakersForListRooms({ communityRoomId: 'a', data }));
    dispatch(GroupTalkAction.updateAudiencesForListRooms({ communityRoomId: 'a', data }));
    dispatch(GroupTalkAction.updateSpeakersForListRooms({ communityRoomId: 'a' }));
    expect(state().listRooms[0]).toMatchObject({ id: 'a', speakers: data, audiences: data });
  });

  test('the end of a room leaves the list as it was, with its filter and its next page', async () => {
    service.answer = () => page(['a'], 'p=2');
    await dispatch(getListRoomsAction({ filterType: FilterTypeT.BY_ME }));
    dispatch(GroupTalkAction.updatePasswordRoom('of the room'));
    dispatch(GroupTalkAction.resetGroupTalk());
    expect(state().password).toBeUndefined();
    expect(state()).toMatchObject({
      listRooms: [{ id: 'a' }],
      filterType: FilterTypeT.BY_ME,
      metaNextListRooms: 'p=2',
      loadingListRooms: false,
    });
  });

  test('the bell follows the tap, and a refusal puts it back', async () => {
    await fill();
    const bell = () => [state().listRooms[0]?.isSubscribed, state().listRooms[0]?.reminderCounter];
    service.answer = () => ({ error_code: 0, data: { community_room_id: 'a' } });
    const asked = dispatch(registerReminderAction('a'));
    expect(bell()).toEqual([true, 2]);
    await asked;
    expect([bell(), shownToast.get()]).toEqual([[true, 3], { type: 'success', text1: 'Reminder successfully' }]);

    service.answer = () => refusal;
    await expect(dispatch(cancelReminderAction('a'))).rejects.toBeDefined();
    expect([bell(), shownToast.get()]).toEqual([[true, 3], { type: 'error', text1: 'Refused' }]);
    service.answer = () => new Error('Offline');
    const message = $t('internet.unknown-error');
    await expect(dispatch(cancelReminderAction('a'))).rejects.toMatchObject({ message });
    expect([bell(), shownToast.get()?.text1]).toEqual([[true, 3], message]);
  });
});

describe('the room', () => {
  async function join() {
    service.answer = () => joined;
    await dispatch(joinRoomAction({ roomId: 'r' }));
  }

  test('joining fills it; a refusal does not, and is told', async () => {
    service.answer = () => ({ ...joined, ...refusal, data: joined.data });
    await expect(dispatch(joinRoomAction({ roomId: 'r' }))).rejects.toBeDefined();
    expect([state().infoRoom, shownToast.get()?.text1]).toEqual([undefined, 'Refused']);
    await join();
    expect(state()).toMatchObject({ speakers: [{ userId: 1 }], memberRaiseHand: [4] });
    expect(state().infoRoom?.room.topicId).toBe(5);
  });

  test('joining forgets hands that are no longer up, and the rating of the room before', async () => {
    for (const userId of [4, 7]) dispatch(GroupTalkAction.updateListRaiseHandRequest({ userId } as RaiseHandRequest));
    const askForRating = async () => {
      service.answer = () => ({ error_code: 0, data: { need_rating: true, room_id: 'before' } });
      await dispatch(checkNeedShowFeedbackAction('before'));
      return state().needShowFeedback.isNeedShowFeedback;
    };
    expect(await askForRating()).toBe(true);
    await join();
    expect(state()).toMatchObject({ listRaiseHandRequest: [{ userId: 4 }], needShowFeedback: {} });
    expect(await askForRating()).toBeUndefined();
  });

  test('late answers about a room that was left are dropped', async () => {
    await join();
    const answer = delayed();
    const late = dispatch(getCurrentCommunityRoomAction());
    service.answer = () => ({ error_code: 0, data: null });
    await dispatch(leaveCommunityRoomAction({ communityRoomId: 'r' }));
    expect(service.last.body).toEqual({ community_room_id: 'r', end_room: false });
    answer(joined);
    await late;
    expect(state().infoRoom).toBeUndefined();
  });

  test('a topic is taken away only when the service agrees', async () => {
    await join();
    service.answer = () => ({ error_code: 0, data: { type: TopicType.DISCUSSION, outlines: [{ id: 1 }] } });
    await dispatch(getTopicDetailAction(5));
    const before = state();
    service.answer = () => refusal;
    await expect(dispatch(changeTopicAction({ communityRoomId: 'r' }))).rejects.toBeDefined();
    expect([state(), shownToast.get()?.text1]).toEqual([before, 'Refused']);
    service.answer = () => ({ error_code: 0, data: null });
    await dispatch(changeTopicAction({ communityRoomId: 'r' }));
    expect(state()).toMatchObject({ outlines: [], infoRoom: { room: { topicId: null }, content: { embed: '' } } });
  });

  test('questions go with their topic, however the service tells of another one', async () => {
    const topicNow = () => [state().infoRoom?.room.topicId, state().outlines.length, state().topicRequest?.state];
    const askFor = async (topicId: number) => {
      service.answer = () => ({ error_code: 0, data: { type: TopicType.DISCUSSION, outlines: [{ id: 1 }] } });
      await dispatch(getTopicDetailAction(topicId));
    };
    await join();
    await askFor(5);
    dispatch(GroupTalkAction.changeTopicRoomTalk(5));
    expect(topicNow()).toEqual([5, 1, 'answered']);
    dispatch(GroupTalkAction.changeTopicRoomTalk(6));
    expect(topicNow()).toEqual([6, 0, undefined]);
    await askFor(6);
    service.answer = () => joined;
    await dispatch(getCurrentCommunityRoomAction());
    expect(topicNow()).toEqual([5, 0, undefined]);
    service.answer = () => refusal;
    await dispatch(getTopicDetailAction(5));
    expect(topicNow()).toEqual([5, 0, 'failed']);
  });

  test.each([
    ['an invitation that was accepted', () => acceptInviteToSpeakAction('r')],
    ['a raised hand that was turned down', () => rejectRaiseHandRequestAction({ communityRoomId: 'r', userId: 1 })],
    ['the list of raised hands', () => getListRaiseHandRequestAction('r')],
  ])('a refusal is told: %s', async (_, action) => {
    service.answer = () => refusal;
    await expect(dispatch(action() as ReturnType<typeof getListRaiseHandRequestAction>)).rejects.toBeDefined();
    expect(shownToast.get()).toEqual({ type: 'error', text1: 'Refused' });
  });

  test.each([
    ['a refusal', refusal, { type: 'error', text1: 'Refused' }],
    ['a yes without a word', { error_code: 0, data: null }, { type: 'success', text1: 'Successful' }],
  ])('feedback is told as it went: %s', async (_, reply, toast) => {
    service.answer = () => reply;
    await dispatch(createFeedbackAction({ room_id: 'r', rate_detail: [] })).catch(() => undefined);
    expect(shownToast.get()).toEqual(toast);
  });

  test('a rating whose answer got lost is sent again only while the service asks for it', async () => {
    const rate = (star: number) => {
      const detail = { criterion_id: 1, star, type: FeedbackType.RATE_STAR, text: '', title: '' };
      return dispatch(createFeedbackAction({ room_id: 'r', rate_detail: [detail] }));
    };
    const sent = () => service.requests.filter(({ line }) => line.startsWith('POST')).length;
    for (const need_rating of [true, false]) {
      service.requests = [];
      service.answer = () => new Error('no answer');
      await expect(rate(4)).rejects.toThrow();
      service.answer = () => ({ error_code: 0, data: { need_rating } });
      await rate(5);
      expect(sent()).toBe(need_rating ? 2 : 1);
      expect(shownToast.get()?.type).toBe('success');
    }
  });

  test.each([
    ['a refusal without a word', { ...refusal, message: '' }, $t('error.default')],
    ['a yes without the room', { error_code: 0, message: 'Come back later', data: null }, 'Come back later'],
  ])('who could not come in reads why: %s', async (_, reply, text1) => {
    service.answer = () => reply;
    await expect(dispatch(joinRoomAction({ roomId: 'r' }))).rejects.toBeDefined();
    expect(shownToast.get()).toEqual({ type: 'error', text1 });
  });

  test('the loading sign covers the leaving, and goes with the session', async () => {
    const answer = delayed();
    const leaving = dispatch(leaveCommunityRoomAction({ communityRoomId: 'r' }));
    expect(isLoadingShown.get()).toBe(true);
    dispatch(UserActions.logout());
    expect(isLoadingShown.get()).toBe(false);
    answer(joined);
    await leaving;
  });
});
