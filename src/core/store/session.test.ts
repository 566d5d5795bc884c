import { beforeEach, expect, test, vi } from 'vitest';

import { loadString, saveString, StorageKey } from '@/platform/storage';

import { api } from '../api';
import { type Envelope, forgetQuestions } from '../http';
import type { UserRecord } from '../model/records';
import { queryClient } from '../queries/queryClient';
import { session } from '../session/session';
import { FakeService } from '../testing/FakeService';
import { later } from '../testing/later';
import { ActionAuth } from './authSlice';
import { fetchCountries } from './configSlice';
import { followOtherWindows, persistMem, store } from './store';
import { fetchUserMeAction, logoutAction, updateProfileAction, UserActions } from './userSlice';

vi.mock('@/platform/appState', () => ({ appState: { listen: vi.fn() } }));

const service = new FakeService();
const state = () => store.getState().USER;
const minh = { id: 4, name: 'Minh', lang: 'vi', country: 'VN' };

beforeEach(async () => {
  service.answer = () => ({ error_code: 0, data: minh });
  session.start({ access_token: 'a', refresh_token: 'r' });
  await store.dispatch(fetchUserMeAction()).unwrap();
  queryClient.setQueryData(['lists'], [1]);
});

test.each([
  ['a log-out', () => store.dispatch(logoutAction()).unwrap()],
  [
    'a log-out without a network',
    () => {
      service.answer = () => new Error('offline');
      return store
        .dispatch(logoutAction())
        .unwrap()
        .catch(() => undefined);
    },
  ],
  ['the service’s word', () => Promise.resolve(store.dispatch(UserActions.logout()))],
])('%s leaves nothing of the learner, and what is the device’s stays', async (_, end) => {
  saveString(StorageKey.ROOM_CURRENT_INPUT_TEXT, 'Dear teacher');
  store.dispatch(ActionAuth.updatePassword('kept for the form'));
  await end();
  await vi.waitFor(() => expect(loadString('USER')).not.toContain('Minh'));

  expect(state()).toEqual({ authStatus: 'none', lang: 'vi', isSynced: true, isGlobalIP: undefined });
  expect(store.getState().AUTH.password).toBe('kept for the form');
  const gone = [StorageKey.ACCESS_TOKEN, StorageKey.REFRESH_TOKEN, StorageKey.ROOM_CURRENT_INPUT_TEXT, 'QUERY_CACHE'];
  expect(gone.map(loadString)).toEqual(['', '', '', '']);
  expect(queryClient.getQueryData(['lists'])).toBeUndefined();
});

test('an answer from before the log-out is dropped', async () => {
  const answer = later<Envelope<unknown>>();
  service.answer = vi.fn(() => answer.promise);
  const late = store.dispatch(fetchUserMeAction());
  await vi.waitFor(() => expect(service.answer).toHaveBeenCalled());
  store.dispatch(UserActions.logout());
  answer.give({ error_code: 0, data: minh });
  await late;
  expect(state().authStatus).toBe('none');
});

test('what was asked for the device counts after the log-out, too', async () => {
  const answer = later<Envelope<unknown>>();
  service.answer = vi.fn(() => answer.promise);
  const late = store.dispatch(fetchCountries());
  await vi.waitFor(() => expect(service.answer).toHaveBeenCalled());
  store.dispatch(UserActions.logout());
  answer.give({ error_code: 0, data: [{ code: 'TH', phone: '+66' }] });
  await late;
  expect(store.getState().configure.countries.ids).toEqual(['TH']);
});

const renamed = { ...minh, name: 'Minh Anh' };
const read = () => store.dispatch(fetchUserMeAction());
const save = () => store.dispatch(updateProfileAction({ name: 'Minh Anh' }));

/** Asks now; the service answers when the test says so. */
async function held(ask: () => Promise<unknown>) {
  const answer = later<Envelope<unknown>>();
  service.answer = vi.fn(() => answer.promise);
  const done = ask();
  await vi.waitFor(() => expect(service.answer).toHaveBeenCalled());
  return (data: typeof minh) => {
    answer.give({ error_code: 0, data });
    return done;
  };
}

test.each([
  ['a newer answer', 0, read, 'Minh Anh'],
  ['a save', 0, save, 'Minh Anh'],
  ['what a form has saved', 0, async () => store.dispatch(UserActions.updateInfo(renamed as UserRecord)), 'Minh Anh'],
  ['a refusal, which tells nothing', 1, read, 'Old'],
])('an older answer that comes after %s leaves the right name', async (_, error_code, change, name) => {
  const answerOld = await held(read);
  forgetQuestions();
  service.answer = () => ({ error_code, data: renamed });
  await change();
  await answerOld({ ...minh, name: 'Old' });
  expect(state().current?.name).toBe(name);
});

test('what was asked for while a save was on its way does not undo it', async () => {
  const answerSave = await held(save);
  const answerOld = await held(read);
  await answerSave(renamed);
  await answerOld(minh);
  expect(state().current?.name).toBe('Minh Anh');
});

test('a log-out that takes long does not end the next learner’s session', async () => {
  const answer = later<Envelope<unknown>>();
  service.answer = vi.fn(() => answer.promise);
  const late = store.dispatch(logoutAction());
  await vi.waitFor(() => expect(service.answer).toHaveBeenCalled());
  store.dispatch(UserActions.logout());
  session.start({ access_token: 'b', refresh_token: 's' });
  store.dispatch(UserActions.updateAuth('authorized'));
  answer.give({ error_code: 0, data: null });
  await late.catch(() => undefined);
  expect([state().authStatus, loadString(StorageKey.ACCESS_TOKEN)]).toEqual(['authorized', 'b']);
});

test('whoever has signed in is known to the next tab at once', async () => {
  store.dispatch(UserActions.updateAuth('authorized'));
  await vi.waitFor(() => expect(loadString('USER')).toContain('Minh'));
});

test('new tokens from another window end no session, another learner’s sign-in there ends this one', async () => {
  saveString(StorageKey.ACCESS_TOKEN, 'renewed');
  followOtherWindows();
  expect(state().authStatus).toBe('authorized');

  const theirs = { SESSION_ID: 'linh', [StorageKey.ACCESS_TOKEN]: 'b', USER: 'Linh', QUERY_CACHE: 'her lists' };
  for (const [key, text] of Object.entries(theirs)) saveString(key, text);
  const { length } = service.requests;
  await expect(api.user.deleteAccount()).rejects.toThrow();
  persistMem();
  followOtherWindows();
  expect([state().authStatus, service.requests.length]).toEqual(['none', length]);
  expect(Object.keys(theirs).map(loadString)).toEqual(Object.values(theirs));
  // Here, too, somebody can sign in again, and finds nothing of hers.
  session.start({ access_token: 'c', refresh_token: 't' });
  expect(loadString('QUERY_CACHE')).toBe('');
  await api.user.getInfo();
  expect(service.requests).toHaveLength(length + 1);
});

test('a refusal with a success status replaces nothing', async () => {
  service.answer = () => ({ error_code: 0, data: [{ code: 'VN', phone: '+84' }] });
  await store.dispatch(fetchCountries());
  service.answer = () => ({ error_code: 500, data: null });
  await store.dispatch(fetchUserMeAction());
  await expect(store.dispatch(fetchCountries())).rejects.toBeDefined();
  expect([state().current, store.getState().configure.countries.ids]).toMatchObject([minh, ['VN']]);
});
