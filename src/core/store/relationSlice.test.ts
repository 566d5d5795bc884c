import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { Provider } from 'react-redux';
import { beforeEach, expect, test } from 'vitest';

import type { Envelope } from '../http';
import { EFavoriteStatus, EFriendStatus } from '../model/enums';
import type { RoadmapInfo } from '../model/roadmapRecords';
import { shownToast } from '../notices';
import { FakeService } from '../testing/FakeService';
import { later } from '../testing/later';
import { useFriendStatsById, useModStatsById } from './accessors';
import {
  addFriendAction,
  fetchFriendsStatusAction,
  fetchFriendSuggestAction,
  fetchModeratorStatusAction,
  friendStatsAction,
} from './relationActions';
import { RelationActions, selectAllFriendSuggest } from './relationSlice';
import { store } from './store';
import { UserActions } from './userSlice';

const { dispatch } = store;
const relation = () => store.getState().relation;
let service: FakeService;

beforeEach(() => {
  dispatch(UserActions.logout());
  shownToast.set(undefined);
  service = new FakeService();
});

test('a new status leaves the counts alone', async () => {
  const teacher = { moderator_id: 1, favorite_status: EFavoriteStatus.NONE, user_favorite_count: 12 };
  dispatch(RelationActions.updateModStats(teacher));
  dispatch(RelationActions.updateModStatus({ id: 1, status: EFavoriteStatus.BLOCK }));
  expect(relation().mods.entities[1]).toEqual({ ...teacher, favorite_status: EFavoriteStatus.BLOCK });
  const topics = [{ room_info: { moderator_id: 1, moderator_relation_status: EFavoriteStatus.FAVORITE } }, {}];
  dispatch(RelationActions.updateModStatsFromRoadmap({ topics } as RoadmapInfo));
  expect(relation().mods.entities[1]).toEqual({ ...teacher, favorite_status: EFavoriteStatus.FAVORITE });

  service.answer = () => ({ error_code: 0, data: { friend_count: 5, status: EFriendStatus.NONE } });
  await dispatch(friendStatsAction(2));
  service.answer = () => ({ error_code: 0, data: [{ receiver_id: 2, status: EFriendStatus.FRIEND }] });
  await dispatch(fetchFriendsStatusAction([2]));
  expect(relation().friends.entities[2]).toEqual({ id: 2, friend_count: 5, status: EFriendStatus.FRIEND });
});

test('what the learner does while a list of relations is on its way is newer than the list', async () => {
  const answer = later<Envelope<unknown>>();
  service.answer = () => answer.promise;
  const asked = [dispatch(fetchModeratorStatusAction([1, 2])), dispatch(fetchFriendsStatusAction([1, 2]))];
  dispatch(RelationActions.updateModStatus({ id: 1, status: EFavoriteStatus.FAVORITE }));
  dispatch(RelationActions.updateFriendStatus({ id: 1, status: EFriendStatus.PENDING }));
  const data = [1, 2].map((id) => ({ moderator_id: id, receiver_id: id, status: EFavoriteStatus.NONE }));
  answer.give({ error_code: 0, data });
  await Promise.all(asked);
  expect(relation().mods.entities).toMatchObject({
    1: { favorite_status: EFavoriteStatus.FAVORITE },
    2: { favorite_status: EFavoriteStatus.NONE },
  });
  expect(relation().friends.entities).toMatchObject({ 1: { status: EFriendStatus.PENDING }, 2: { id: 2 } });
});

test('nothing is asked about nobody', async () => {
  await dispatch(fetchFriendsStatusAction([]));
  expect(service.requests).toEqual([]);
});

test('a friend request marks its suggestion; a refused one changes nothing and raises', async () => {
  service.answer = () => ({ error_code: 0, data: [{ id: 3, status: EFriendStatus.NONE }] });
  const asked = dispatch(fetchFriendSuggestAction());
  expect(relation().friendsSuggest).toEqual({ ids: [], entities: {}, loading: true });
  await asked;

  service.answer = () => ({ error_code: 203, message: 'Too many', data: { receiver_id: 3, status: 0 } });
  await expect(dispatch(addFriendAction(3))).rejects.toMatchObject({ message: 'Too many' });
  expect(selectAllFriendSuggest(store.getState())).toMatchObject([{ id: 3, status: EFriendStatus.NONE }]);
  expect(shownToast.get()).toBeUndefined();

  service.answer = () => ({ error_code: 0, message: 'Sent', data: { receiver_id: 3, status: EFriendStatus.PENDING } });
  await dispatch(addFriendAction(3));
  expect(selectAllFriendSuggest(store.getState())).toMatchObject([{ id: 3, status: EFriendStatus.PENDING }]);
  expect(shownToast.get()).toEqual({ type: 'success', text1: 'Sent' });

  // Nobody goes while others are asked for, nor when there are none to be had.
  service.answer = () => new Error('Offline');
  const again = dispatch(fetchFriendSuggestAction());
  expect(relation().friendsSuggest).toMatchObject({ ids: [3], loading: true });
  await again.catch(() => undefined);
  expect(relation().friendsSuggest).toMatchObject({ ids: [3], loading: false });

  dispatch(UserActions.logout());
  expect(selectAllFriendSuggest(store.getState())).toEqual([]);
});

test('somebody unknown is neither a favourite nor blocked, nor a friend', () => {
  const Probe = () =>
    JSON.stringify([useModStatsById(9), useModStatsById(), useFriendStatsById(9), useFriendStatsById()]);
  const html = renderToStaticMarkup(createElement(Provider, { store, children: createElement(Probe) }));
  expect(JSON.parse(html.replaceAll('&quot;', '"'))).toEqual([
    { moderator_id: 9, user_favorite_count: 0, favorite_status: EFavoriteStatus.NONE },
    { moderator_id: 0, user_favorite_count: 0, favorite_status: EFavoriteStatus.NONE },
    null,
    { id: 0, friend_count: 0, status: EFriendStatus.NONE },
  ]);
});
