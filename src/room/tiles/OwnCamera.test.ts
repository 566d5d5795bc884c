/*
 * Runs the learner's camera through a lesson with fake timers and an engine that only notes what
 * it is told. Each test feeds it lessons through follow, lets the waiting time pass, and then
 * looks at its state, at whether it captures, and at what the others have seen. All of that is set
 * up anew before every test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { OwnCamera } from './OwnCamera';

/**
 * Everything an unasked offer needs; the tests switch off one condition at a time.
 */
const LESSON = { hasTeacher: true, isAllowed: true, isInFront: true };

/** What the others in the channel have seen of the learner so far. */
let seen: boolean[];
let isCapturing: boolean;
let isRefused: boolean;
let checkPermission: ReturnType<typeof vi.fn<() => Promise<boolean>>>;
let camera: OwnCamera;

beforeEach(() => {
  vi.useFakeTimers();
  seen = [];
  isCapturing = isRefused = false;
  let isMuted = false;
  // Others see a picture only while the camera captures and its stream is not muted. Only changes
  // are noted, but the first call always leaves an entry, since an empty list has no last one.
  const look = () => void (seen.at(-1) !== (isCapturing && !isMuted) && seen.push(isCapturing && !isMuted));
  checkPermission = vi.fn(async () => true);
  camera = new OwnCamera({
    engine: {
      enableLocalVideo: (enabled) => ((isCapturing = enabled), look()),
      muteLocalVideoStream: (muted) => ((isMuted = muted), look()),
    },
    isRefused: async () => isRefused,
    checkPermission,
  });
});

afterEach(() => void vi.useRealTimers());

/**
 * Longer than the second before the question, and the async form also lets the awaited permission
 * answers come through.
 */
const settled = () => vi.advanceTimersByTimeAsync(2000);

it('is offered once by itself, when the teacher has come and nothing lies in front, and later by a press', async () => {
  for (const missing of ['hasTeacher', 'isInFront']) {
    camera.follow({ ...LESSON, [missing]: false });
    await settled();
    expect(camera.state.get()).toBe('off');
  }
  // The same lesson comes twice: the first opens the preview, the second finds the offer already
  // made.
  for (const state of ['preview', 'off']) {
    camera.follow({ ...LESSON });
    await settled();
    expect(camera.state.get()).toBe(state);
    camera.turnOff();
  }
  await camera.offer();
  expect(camera.state.get()).toBe('preview');
});

it('shows the learner to the others only after an "Ok", and until it is turned off', async () => {
  camera.follow(LESSON);
  await settled();
  // Muting comes before capturing, so the single false is the muted stream; the other order would
  // have put a true in front.
  expect([isCapturing, seen]).toEqual([true, [false]]);
  camera.accept();
  expect(seen).toEqual([false, true]);
  camera.turnOff();
  expect([isCapturing, seen]).toEqual([false, [false, true, false]]);
});

it('asks neither who has gone meanwhile, nor who has tried the camera by a press', async () => {
  camera.follow(LESSON);
  // This cancels the waiting question without using up the one offer; the press further down does
  // use it up.
  camera.turnOff();
  await settled();
  expect(camera.state.get()).toBe('off');
  camera.follow(LESSON);
  await camera.offer();
  camera.turnOff();
  camera.follow(LESSON);
  await settled();
  expect(camera.state.get()).toBe('off');
});

it.each([
  ['the teacher forbids it', { ...LESSON, isAllowed: false }],
  ['the teacher goes', { ...LESSON, hasTeacher: false }],
])('closes when %s, and an "Ok" that comes too late changes nothing', async (_, lesson) => {
  camera.follow(LESSON);
  await settled();
  camera.follow(lesson);
  // The state is already off by now, so accepting returns before it can unmute the stream.
  camera.accept();
  expect([isCapturing, seen]).toEqual([false, [false]]);
});

it('stays closed when the right goes while the system still asks the learner', async () => {
  let answer = (_isGranted: boolean): void => undefined;
  // The promise stays open until the test answers it, which leaves time to withdraw the right in
  // between. The yes then meets the second look at whether the camera is free.
  checkPermission.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  camera.follow(LESSON);
  await settled();
  camera.follow({ ...LESSON, isAllowed: false });
  answer(true);
  await settled();
  expect([camera.state.get(), isCapturing]).toEqual(['off', false]);
});

it('explains a refused camera to who presses for it, and leaves everybody else in peace', async () => {
  isRefused = true;
  checkPermission.mockResolvedValue(false);
  camera.follow(LESSON);
  await settled();
  expect(checkPermission).not.toHaveBeenCalled();
  await camera.offer();
  expect(checkPermission).toHaveBeenCalled();
  expect([camera.state.get(), isCapturing]).toEqual(['off', false]);
});
