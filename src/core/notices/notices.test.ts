import { expect, test, vi } from 'vitest';

import { session } from '../session/session';
import { $alert, $notifier, $toash, alerts, shownNotice, shownToast, type ToastType } from './index';

test.each<[ToastType[], left?: ToastType]>([
  [['chat']],
  [['notification']],
  [['requireInvite', 'requireInvite', 'chat']],
  [['error'], 'error'],
  [['requireInvite', 'error'], 'error'],
  [['updateRequest'], 'updateRequest'],
])('of the toasts %j the end of the session leaves %s', (types, left) => {
  for (const type of types) $toash.show({ type });
  session.end();
  expect(shownToast.get()?.type).toBe(left);
  $toash.hide();
  expect(shownToast.get()).toBeUndefined();
});

test('what waits for a question can be taken back, too', () => {
  $toash.show({ type: 'requireInvite' });
  $toash.show({ type: 'error', text1: 'Not now.' });
  $toash.drop('Not now.');
  $toash.hide();
  expect(shownToast.get()).toBeUndefined();
});

test('a banner goes with the session, unless it tells of an error', () => {
  $notifier.success('Saved');
  session.end();
  expect(shownNotice.get()).toBeUndefined();
  $notifier.error('Please log in again.');
  session.end();
  expect(shownNotice.get()?.title).toBe('Please log in again.');
});

test('a question that comes by itself gives way without an answer, and comes back as it was', () => {
  const onPress = vi.fn();
  const later = vi.fn<(comeBack: () => void) => void>();
  const asked = () => alerts.get().map(({ title }) => title);
  $alert.suggest('May we?', '', [{ text: 'No', onPress }]);
  $alert.show('Sure?');
  const [question] = alerts.get();
  $alert.giveWay(later);
  $alert.giveWay(later);
  expect(asked()).toEqual(['Sure?']);
  expect(later).toHaveBeenCalledOnce();
  later.mock.calls[0]![0]();
  expect(asked()).toEqual(['Sure?', 'May we?']);
  expect(alerts.get()[1]).toBe(question);
  expect(onPress).not.toHaveBeenCalled();
  alerts.set([]);
});

const BUSY = 'You are busy in another place.';

test.each([
  ['a banner', () => $notifier.error(BUSY)],
  ['an alert', () => $alert.show('', BUSY)],
])('what a toast has told already is told once, also where it comes in %s', (_, tell) => {
  $notifier.hide();
  $toash.show({ type: 'error', text1: BUSY });
  tell();
  const told = [shownToast.get()?.text1, shownNotice.get()?.title, ...alerts.get().map(({ message }) => message)];
  expect(told.filter(Boolean)).toEqual([BUSY]);
  $notifier.error('Something else');
  expect(shownNotice.get()?.title).toBe('Something else');
});
