import { beforeEach, expect, test } from 'vitest';

import { ERROR_CODE } from '../model/errorCodes';
import { shownNotice } from '../notices';
import { FakeService } from '../testing/FakeService';
import { later } from '../testing/later';
import {
  deleteUserSaveMessagesAction,
  fetchUserSaveMessagesAction,
  postUserSaveMessagesAction,
  putEditSaveMessagesAction,
} from './noteActions';
import { store } from './store';
import { UserActions } from './userSlice';

const { dispatch } = store;
/** The ids of the notes, each followed by those of its messages. */
const notes = () =>
  store.getState().note.messagesNote?.map(({ id, contents }) => [id, ...contents.map((entry) => entry.message_id)]);
let service: FakeService;

const note = (id: number, updated_at: number | undefined, ...messages: string[]) => ({
  id,
  updated_at,
  contents: messages.map((message_id) => ({ message_id, content: '' })),
});

const page = (data: unknown[], next = '') => ({ error_code: 0, data: { data, meta: { next } } });

beforeEach(async () => {
  dispatch(UserActions.logout());
  shownNotice.set(undefined);
  service = new FakeService();
  service.answer = () => page([note(1, 30, 'a', 'b'), note(2, 20, 'a')], 'p=2');
  await dispatch(fetchUserSaveMessagesAction({ limit: 10 }));
});

test('a further page adds what is new, a refresh replaces everything', async () => {
  service.answer = () => page([note(2, 20, 'changed'), note(3, 10, 'c')]);
  await dispatch(fetchUserSaveMessagesAction({ limit: 10, before: 'p=2' }));
  expect(notes()).toEqual([
    [1, 'a', 'b'],
    [2, 'a'],
    [3, 'c'],
  ]);
  await dispatch(fetchUserSaveMessagesAction({ limit: 10 }));
  expect(notes()).toEqual([
    [2, 'changed'],
    [3, 'c'],
  ]);
});

test('a page that comes after a refresh, or not at all, leaves the list as it is', async () => {
  let arrive!: (reply: ReturnType<typeof page>) => void;
  const late = new Promise<ReturnType<typeof page>>((resolve) => (arrive = resolve));
  service.answer = () => late;
  const further = dispatch(fetchUserSaveMessagesAction({ limit: 10, before: 'p=2' }));
  service.answer = () => page([note(4, 40, 'new'), note(1, 30, 'a', 'b')], 'p=2');
  await dispatch(fetchUserSaveMessagesAction({ limit: 10 }));
  arrive(page([note(3, 10, 'c')], 'p=3'));
  await further;
  service.answer = () => ({ error_code: 1, data: page([]).data });
  await expect(dispatch(fetchUserSaveMessagesAction({ limit: 10 }))).rejects.toBeDefined();
  expect(notes()).toEqual([
    [4, 'new'],
    [1, 'a', 'b'],
  ]);
  expect(store.getState().note.metaMessageNote).toEqual({ next: 'p=2' });
});

test('a note that is deleted while the list is asked for does not come back', async () => {
  let arrive!: (reply: ReturnType<typeof page>) => void;
  const old = new Promise<ReturnType<typeof page>>((resolve) => (arrive = resolve));
  service.answer = () => old;
  const refresh = dispatch(fetchUserSaveMessagesAction({ limit: 10 }));
  service.answer = ({ line }) =>
    line.startsWith('GET') ? page([note(1, 30, 'a', 'b')]) : { error_code: 0, data: null };
  await dispatch(deleteUserSaveMessagesAction({ id: 2, message_id: 'a' }));
  arrive(page([note(1, 30, 'a', 'b'), note(2, 20, 'a')]));
  await refresh;
  expect(notes()).toEqual([[1, 'a', 'b']]);
});

test('a saved or edited note comes first', async () => {
  service.answer = () => ({ error_code: 0, data: note(2, undefined, 'a', 'c') });
  await dispatch(postUserSaveMessagesAction({ content: 'c' }));
  expect(notes()).toEqual([
    [2, 'a', 'c'],
    [1, 'a', 'b'],
  ]);
  service.answer = () => ({ error_code: 0, data: note(1, Date.now(), 'a', 'b') });
  await dispatch(putEditSaveMessagesAction({ id: 1, message_id: 'b', content: 'x' }));
  expect(notes()).toEqual([
    [1, 'a', 'b'],
    [2, 'a', 'c'],
  ]);
});

test('what is deleted from a note while another part of it is saved does not come back', async () => {
  const late = later<{ error_code: number; data: unknown }>();
  service.answer = () => late.promise;
  const edit = dispatch(putEditSaveMessagesAction({ id: 1, message_id: 'a', content: 'x' }));
  service.answer = ({ line }) => (line.startsWith('GET') ? page([note(1, 40, 'a')]) : { error_code: 0, data: null });
  await dispatch(deleteUserSaveMessagesAction({ id: 1, message_id: 'b' }));
  late.give({ error_code: 0, data: note(1, 40, 'a', 'b') });
  await edit;
  expect(notes()).toEqual([
    [1, 'a'],
    [2, 'a'],
  ]);
  await expect.poll(notes).toEqual([[1, 'a']]);
});

test('deleting takes one entry of one note, and the note with its last entry', async () => {
  service.answer = () => ({ error_code: 0, data: null });
  await dispatch(deleteUserSaveMessagesAction({ id: 1, message_id: 'a' }));
  expect(notes()).toEqual([
    [1, 'b'],
    [2, 'a'],
  ]);
  // An earlier try has arrived, and its answer was lost.
  service.answer = () => ({ error_code: ERROR_CODE.SAVE_MESSAGE_NOT_FOUND, data: null });
  await dispatch(deleteUserSaveMessagesAction({ id: 2, message_id: 'a' }));
  expect(notes()).toEqual([[1, 'b']]);
});

test('a refused deletion keeps the note and says so', async () => {
  service.answer = () => ({ error_code: 1, data: null });
  await expect(dispatch(deleteUserSaveMessagesAction({ id: 2, message_id: 'a' }))).rejects.toBeDefined();
  expect(notes()).toEqual([
    [1, 'a', 'b'],
    [2, 'a'],
  ]);
  expect(shownNotice.get()?.title).toBe('Failed to delete note');
});
