import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { roomOf, startLesson } from '@/realtime/room/testLesson';

import { Microphone } from './Microphone';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const { credential } = roomOf('1');

function joinedLesson() {
  const { media, engine, settle } = startLesson();
  let isCapturing = false;
  engine.enableLocalAudio = (isOn) => void (isCapturing = isOn);
  const setMicroEnabled = (isOn: boolean) => media.setMicroEnabled(isOn);
  const microphone = new Microphone({ isJoined: media.isJoined, isMuted: media.isMuted, setMicroEnabled });
  microphone.start();
  const join = async () => {
    await media.onJoin(credential);
    await settle();
  };
  return {
    engine,
    join,
    isHeard: () => media.isJoined.get() && !media.isMuted.get() && isCapturing,
    acts: {
      restrict: () => microphone.follow(true),
      allow: () => microphone.follow(false),
      press: microphone.press,
      wait: () => vi.advanceTimersByTime(300),
      letGo: microphone.letGo,
      tap() {
        microphone.press();
        vi.advanceTimersByTime(200);
        microphone.letGo();
        microphone.tap();
      },
      /** A browser tells of a click even after a long press. */
      click: microphone.tap,
      async rejoin() {
        media.onLeave();
        await join();
      },
    },
  };
}

type Act = keyof ReturnType<typeof joinedLesson>['acts'];

/** Each act, and whether the others hear the learner after it. */
const STORIES: Record<string, [Act, boolean][]> = {
  'a tap switches it': [
    ['tap', false],
    ['tap', true],
  ],
  'a long press does nothing by itself': [
    ['press', true],
    ['wait', true],
    ['letGo', true],
    ['click', true],
    ['tap', false],
  ],
  'restricted, it is closed at once, and open only while it is held': [
    ['restrict', false],
    ['tap', false],
    ['press', false],
    ['wait', true],
    ['letGo', false],
    ['click', false],
  ],
  'joining again leaves it closed': [
    ['restrict', false],
    ['rejoin', false],
    ['press', false],
    ['wait', true],
  ],
  'the teacher closes it under a finger': [
    ['press', true],
    ['wait', true],
    ['restrict', false],
    ['letGo', false],
  ],
  'set free, it stays closed until a tap': [
    ['restrict', false],
    ['allow', false],
    ['tap', true],
  ],
  'set free while it is held, it stays open': [
    ['restrict', false],
    ['press', false],
    ['wait', true],
    ['allow', true],
    ['letGo', true],
  ],
};

test.each(Object.entries(STORIES))('%s', async (_, story) => {
  const { acts, isHeard, join } = joinedLesson();
  await join();
  expect(isHeard()).toBe(true);
  const heard: [Act, boolean][] = [];
  for (const [act] of story) {
    await acts[act]();
    heard.push([act, isHeard()]);
  }
  expect(heard).toEqual(story);
});

test('a learner who comes back restricted is not heard', async () => {
  const { acts, isHeard, join } = joinedLesson();
  acts.restrict();
  await join();
  expect(isHeard()).toBe(false);
});

test('a device that answers after the button was let go opens nothing', async () => {
  const { acts, engine, isHeard, join } = joinedLesson();
  engine.enableAudio = async () => -1;
  await join();
  acts.restrict();
  engine.enableAudio = async () => 0;
  acts.press();
  acts.wait();
  acts.letGo();
  await vi.advanceTimersByTimeAsync(0);
  expect(isHeard()).toBe(false);
});
