import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import type { Envelope } from '@/core/http';
import { forgetQuestions } from '@/core/http/questions';
import { TutorialFlow } from '@/core/model/enums';
import type { UserRecord } from '@/core/model/records';
import { session } from '@/core/session/session';
import { store } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';
import { FakeService } from '@/core/testing/FakeService';
import { later } from '@/core/testing/later';

import { profileSteps } from './profileSteps';

vi.mock('@/platform/appState', () => ({ appState: { listen: vi.fn() } }));
vi.mock('@/shell/tracking', () => ({ TrackingEvents: {}, TrackingService: { marketing: vi.fn() }, track: vi.fn() }));

const service = new FakeService();
const yes = { error_code: 0, data: true };
const no = { error_code: 0, data: false };

/** The service answers when the test says so, and whoever asks later gets an answer of their own. */
function asked() {
  const answer = later<Envelope<unknown>>();
  service.answer = () => answer.promise;
  return answer;
}

const know = (record: Partial<UserRecord>): void => {
  const known = { id: 1, tutorial_flow: TutorialFlow.TRIAL_VIETNAM, ...record };
  store.dispatch(UserActions.updateInfo(known as UserRecord));
};

beforeEach(() => {
  session.start({ access_token: 'a', refresh_token: 'r' });
  know({});
});
afterEach(() => {
  vi.useRealTimers();
  store.dispatch(UserActions.logout());
});

test('an answer changes nothing once a newer one has come, a number is there, or the session has ended', async () => {
  const first = asked();
  const older = profileSteps.next();
  forgetQuestions();
  service.answer = () => no;
  await profileSteps.next();
  expect(profileSteps.step.get()).toBe('name');
  first.give(yes);
  await older;
  expect(profileSteps.step.get()).toBe('name');

  const second = asked();
  const duringCheck = profileSteps.next();
  know({ phone: '0912345678', name: 'Linh' });
  second.give(yes);
  await duringCheck;
  expect(profileSteps.step.get()).toBe('audience');

  know({});
  const third = asked();
  const last = profileSteps.next();
  store.dispatch(UserActions.logout());
  expect(profileSteps.step.get()).toBeUndefined();
  know({ id: 2 });
  third.give(yes);
  await last;
  expect(profileSteps.step.get()).toBeUndefined();
});

test('a step whose answer is saved goes on with the next press when the service was silent', async () => {
  service.answer = () => no;
  know({ name: 'Linh' });
  await profileSteps.next();
  expect(profileSteps.step.get()).toBe('audience');

  know({ name: 'Linh', audience_type: 15000 });
  service.answer = () => ({ error_code: 1, message: 'Not now.', data: null });
  await expect(profileSteps.next()).rejects.toThrow('Not now.');
  expect(profileSteps.step.get()).toBe('audience');

  service.answer = () => no;
  await profileSteps.retry();
  await profileSteps.retry();
  expect(profileSteps.step.get()).toBe('gender');
});

test('the greeting goes by itself and not earlier, and never closes a step of the next learner', async () => {
  vi.useFakeTimers();
  const finish = async () => {
    know({ phone: '0912345678', name: 'Linh' });
    await profileSteps.next();
    know({ phone: '0912345678', name: 'Linh', audience_type: 15000 });
    await profileSteps.next();
    await profileSteps.next();
    expect(profileSteps.step.get()).toBe('success');
  };
  await finish();
  know({ phone: '0912345678', name: 'Linh', audience_type: 15000, gender: 1 });
  await profileSteps.next();
  vi.advanceTimersByTime(2999);
  expect(profileSteps.step.get()).toBe('success');
  vi.advanceTimersByTime(1);
  expect(profileSteps.step.get()).toBeUndefined();

  await finish();
  store.dispatch(UserActions.logout());
  vi.advanceTimersByTime(2000);
  await finish();
  vi.advanceTimersByTime(2000);
  expect(profileSteps.step.get()).toBe('success');
});
