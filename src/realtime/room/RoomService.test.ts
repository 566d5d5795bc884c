import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

import { ApiError, type Envelope } from '@/core/http';
import type { RoomReply } from '@/core/model/roomRecords';
import { later } from '@/core/testing/later';

import { noRoom, refusal, roomOf, startLesson, success } from './testLesson';

type Accepted = Envelope<RoomReply | undefined>;
type Offer = { id: string; topic_title: string } | undefined;
type Lesson = ReturnType<typeof startLesson>;

const offer: Offer = { id: '8', topic_title: 'Food' };

let lesson: Lesson;

beforeEach(async () => {
  vi.useFakeTimers();
  lesson = startLesson();
  await lesson.settle();
  lesson.said.length = 0;
});

afterEach(() => vi.useRealTimers());

const isSilent = () => expect(lesson.device).toEqual({ isMicrophoneOpen: false, channel: undefined });
const pass = (time: number) => vi.advanceTimersByTimeAsync(time);

async function joined(id = '5'): Promise<void> {
  await lesson.ask();
  await lesson.hear('room_calling', { id });
  expect(lesson.state()).toBe('joined');
}

describe('a lesson that is asked for', () => {
  it('goes from the request through the offer into the room, and out again', async () => {
    await lesson.ask();
    expect([lesson.state(), lesson.routes]).toEqual(['searching', ['Tabbar', 'SearchRoom']]);
    isSilent();

    await lesson.hear('room_calling', { id: '5' });
    expect([lesson.state(), lesson.routes]).toEqual(['joined', ['Tabbar', 'Room']]);
    expect(lesson.device).toEqual({ isMicrophoneOpen: true, channel: '5' });

    await lesson.room.onCloseRoom(true);
    isSilent();
    expect(lesson.routes).toEqual(['Tabbar']);
    lesson.room.reset();
    expect(lesson.state()).toBe('idle');
    expect(lesson.said).toEqual([
      'request user 3',
      'accept 5',
      'leave 5',
      'popup leaveRoomTracking5',
      'rate 5',
      'popups of 5',
    ]);
  });

  it('comes back to the start when the service refuses it', async () => {
    lesson.service.request.mockRejectedValueOnce(refusal);
    await expect(lesson.room.onRequestJoin({ role: 'user' })).rejects.toBe(refusal);
    await pass(300);
    expect([lesson.state(), lesson.routes]).toEqual(['idle', ['Tabbar']]);
  });

  it('takes a refusal that comes with a success status for one', async () => {
    lesson.service.request.mockResolvedValueOnce({ error_code: 313, message: 'Too late', data: undefined });
    await expect(lesson.room.onRequestJoin({ role: 'user' })).rejects.toThrow('Too late');
  });

  it('does not show the search over a room that was offered before the reply', async () => {
    const reply = later<Envelope<undefined>>();
    lesson.service.request.mockReturnValueOnce(reply.promise);
    const asked = lesson.room.onRequestJoin({ role: 'user' });
    await lesson.settle();
    await lesson.hear('room_calling', { id: '5' });
    reply.give(success(undefined));
    await asked;
    expect([lesson.state(), lesson.routes]).toEqual(['joined', ['Tabbar', 'Room']]);
  });

  it('is not asked for without the microphone, twice, or by nobody', async () => {
    lesson.permissions.checkMicroPermission.mockResolvedValueOnce(false);
    await lesson.ask();
    await lesson.ask();
    await lesson.ask();
    expect(lesson.said).toEqual(['request user 3']);
    await lesson.signOut();
    await lesson.ask();
    expect(lesson.said).toEqual(['request user 3']);
  });
});

describe('a search that is cancelled', () => {
  it('leaves once, and without popups, a room that the service still opens', async () => {
    const accepted = later<Accepted>();
    lesson.service.accept.mockReturnValueOnce(accepted.promise);
    await lesson.ask();
    await lesson.hear('room_calling', { id: '5' });
    lesson.room.onCancelSearch();
    await pass(300);
    isSilent();
    expect([lesson.state(), lesson.routes]).toEqual(['idle', ['Tabbar']]);

    accepted.give(success(roomOf('5')));
    await pass(10_000);
    isSilent();
    expect(lesson.state()).toBe('idle');
    expect(lesson.said).toEqual(['request user 3', 'cancel', 'leave 5']);
  });

  it('does not overtake its own request, and the next search waits for both', async () => {
    const reply = later<Envelope<undefined>>();
    lesson.service.request.mockReturnValueOnce(reply.promise);
    void lesson.room.onRequestJoin({ role: 'user' });
    await lesson.settle();
    lesson.room.onCancelSearch();
    await pass(300);
    const next = lesson.ask();
    await pass(100);
    expect(lesson.said).toEqual([]);
    reply.give(success(undefined));
    await next;
    expect(lesson.said).toEqual(['cancel', 'request user 3']);
    expect(lesson.state()).toBe('searching');
  });

  it('does not reset the search or the room that follows within the same moment', async () => {
    await lesson.ask();
    lesson.room.onCancelSearch();
    await pass(100);
    await lesson.push('6');
    await lesson.answerCall();
    await pass(1000);
    expect([lesson.state(), lesson.device.channel]).toEqual(['joined', '6']);
  });
});

describe('an offer', () => {
  it('is accepted once, however often it comes', async () => {
    const accepted = later<Accepted>();
    lesson.service.accept.mockReturnValueOnce(accepted.promise);
    await lesson.ask();
    for (const id of ['5', '5', '6']) await lesson.hear('room_calling', { id });
    accepted.give(success(roomOf('5')));
    await lesson.settle();
    await lesson.hear('room_calling', { id: '5' });
    expect(lesson.service.accept).toHaveBeenCalledTimes(1);
    expect(lesson.engine.joinChannel).toHaveBeenCalledTimes(1);
  });

  it('that is gone ends the search with a message', async () => {
    lesson.service.accept.mockRejectedValueOnce(refusal);
    await lesson.ask();
    await lesson.hear('room_calling', { id: '5' });
    await pass(300);
    isSilent();
    expect([lesson.state(), lesson.routes, lesson.shown]).toEqual(['idle', ['Tabbar'], [refusal]]);
  });

  it('whose answer was lost leads into its lesson, and nothing is called failed', async () => {
    await lesson.ask();
    lesson.service.accept.mockRejectedValueOnce(new ApiError(''));
    lesson.service.current.mockResolvedValue(success(roomOf('5')));
    await lesson.hear('room_calling', { id: '5' });
    expect([lesson.state(), lesson.shown, lesson.said]).toEqual(['joined', [], ['request user 3']]);
  });
});

describe('a room under way', () => {
  it('is joined again after a cut, without a second place in it', async () => {
    await joined();
    lesson.service.current.mockResolvedValue(success(roomOf('5', { topic_title: 'Travel' })));
    await lesson.hear('connected');
    await lesson.hear('room_started');
    expect(lesson.room.snapshot.get().room?.topic_title).toBe('Travel');
    expect(lesson.engine.joinChannel).toHaveBeenCalledTimes(1);
    expect(lesson.routes).toEqual(['Tabbar', 'Room']);
  });

  it('looks for its channel again when that throws the learner out', async () => {
    await joined();
    lesson.service.current.mockResolvedValue(success(roomOf('5')));
    lesson.engineEvents.tell('onConnectionFailed', { isElsewhere: false });
    await lesson.settle();
    expect(lesson.engine.joinChannel).toHaveBeenCalledTimes(2);
    expect(lesson.media.isJoined.get()).toBe(true);
  });

  it('leaves the lesson to the device on which the learner joined it last', async () => {
    await joined();
    lesson.said.length = 0;
    lesson.service.current.mockResolvedValue(success(roomOf('5')));
    lesson.engineEvents.tell('onConnectionFailed', { isElsewhere: true });
    await lesson.hear('room_started');
    isSilent();
    expect([lesson.state(), lesson.said]).toEqual(['closed', []]);
  });

  it('that was accepted in another tab stays there until that one is gone, and its call falls silent here', async () => {
    await lesson.push('5');
    lesson.place.isElsewhere.mockResolvedValue(true);
    lesson.service.current.mockResolvedValue(success(roomOf('5')));
    await lesson.hear('room_started', { id: '5' });
    isSilent();
    expect([lesson.state(), lesson.ringing(), lesson.said]).toEqual(['idle', undefined, []]);

    // It may have gone on to another device.
    lesson.place.isElsewhere.mockResolvedValue(false);
    await lesson.hear('connected');
    expect(lesson.state()).toBe('idle');
    lesson.place.inherited.emit();
    await lesson.hear('connected');
    expect([lesson.state(), lesson.device.channel]).toEqual(['joined', '5']);
  });

  it.each([
    ['at once', 'room_started'],
    ['when the network is back', 'connected'],
  ])('that was accepted on another device stays there, and its call falls silent here %s', async (_, news) => {
    await lesson.push('5');
    lesson.service.current.mockResolvedValue(success(roomOf('5')));
    await lesson.hear(news);
    await lesson.hear('connected');
    isSilent();
    expect([lesson.state(), lesson.ringing()]).toEqual(['idle', undefined]);
  });

  it('is taken up by an app that started without a network', async () => {
    const fresh = startLesson();
    fresh.service.current.mockRejectedValue(refusal);
    await fresh.settle();
    fresh.service.current.mockResolvedValue(success(roomOf('5')));
    await fresh.hear('connected');
    expect(fresh.state()).toBe('joined');
  });

  it.each([
    ['is over', () => undefined],
    ['cannot be asked for', () => void lesson.service.current.mockRejectedValueOnce(new Error('offline'))],
    ['was another learner’s', () => lesson.signOut()],
  ])('whose tab is gone leaves its place to others if it %s', async (_, change) => {
    await change();
    lesson.place.release.mockClear();
    lesson.place.inherited.emit();
    await lesson.settle();
    expect([lesson.state(), lesson.place.release.mock.calls.length]).toEqual(['idle', 1]);
  });

  it('ends when the service knows it no more, and says why', async () => {
    await joined();
    await lesson.hear('connected');
    isSilent();
    expect(lesson.room.snapshot.get()).toMatchObject({
      currentState: 'closed',
      closedRoomReason: { reason: 307, roomId: '5' },
    });
    expect(lesson.routes).toEqual(['Tabbar', 'Room']);
  });

  it('takes no notice of a question about the current room that was asked before it', async () => {
    const reply = later<Accepted>();
    lesson.service.current.mockReturnValueOnce(reply.promise);
    await lesson.hear('connected');
    await joined();
    reply.give(noRoom);
    await lesson.settle();
    expect(lesson.state()).toBe('joined');
  });

  it('keeps the newest members, in whatever order they arrive', async () => {
    await joined();
    const members = (version: number) => ({ version, members: [{ id: version }], moderator: { id: 3 } });
    await lesson.hear('member_joined', members(4));
    await lesson.hear('member_status_changed', members(3));
    for (const nobody of [{ members: [] }, { members: [], moderator: { id: 3 } }, {}]) {
      await lesson.hear('member_joined', { version: 1e9, ...nobody });
    }
    lesson.service.current.mockResolvedValue(success(roomOf('5', { version: 2 })));
    await lesson.hear('room_started');
    expect(lesson.room.snapshot.get().room).toMatchObject(members(4));
  });

  it('stays left when the service has not heard of it', async () => {
    await joined();
    lesson.service.leave.mockRejectedValueOnce(new Error('offline'));
    await lesson.room.onCloseRoom(true);
    lesson.room.reset();
    lesson.service.current.mockResolvedValue(success(roomOf('5')));
    await lesson.hear('connected');
    isSilent();
    expect(lesson.state()).toBe('idle');
    expect(lesson.said.at(-1)).toBe('leave 5');
  });

  it('is left alone once it was left and goes on on another device', async () => {
    await joined();
    await lesson.room.onCloseRoom(true);
    lesson.room.reset();
    lesson.said.length = 0;
    lesson.service.current.mockResolvedValue(success(roomOf('5')));
    await lesson.hear('connected');
    expect([lesson.state(), lesson.said]).toEqual(['idle', []]);
  });

  it('that ends while its channel is being joined stays silent', async () => {
    const joining = later<number>();
    vi.mocked(lesson.engine.joinChannel).mockReturnValueOnce(joining.promise);
    await joined();
    lesson.room.prepareForClosed();
    joining.give(0);
    await pass(10_000);
    isSilent();
    expect(lesson.media.isJoined.get()).toBe(false);
  });

  it('warns of a leave that counts against the learner', async () => {
    await joined();
    lesson.service.leave.mockResolvedValueOnce({ error_code: 315, message: 'Do not do that', data: undefined });
    await lesson.room.onCloseRoom(true);
    expect(lesson.popups.addPopup.mock.calls.map(([popup]) => popup)).toMatchObject([
      { type: 'leaveRoomWarning', extraData: 'Do not do that' },
      { type: 'leaveRoomTracking' },
    ]);
  });
});

describe('a call', () => {
  it('leads into its room when it is answered', async () => {
    await lesson.push('8');
    await lesson.answerCall();
    expect([lesson.state(), lesson.device.channel]).toEqual(['joined', '8']);
  });

  it('is answered out of a group room, which is left for it', async () => {
    const busy = new ApiError('You are in a group room. Please leave it first.', 305);
    lesson.service.accept.mockRejectedValueOnce(busy);
    lesson.leaveGroupRoom.mockResolvedValueOnce(true);
    await lesson.push('8');
    await lesson.answerCall();
    expect([lesson.state(), lesson.device.channel, lesson.shown]).toEqual(['joined', '8', []]);

    // In another lesson there is nothing to leave.
    const other = startLesson();
    other.service.accept.mockRejectedValueOnce(busy);
    await other.push('8');
    await other.answerCall();
    expect(other.shown).toEqual([busy]);
  });

  it('that began before the app rings, and blocks no lesson once it is declined', async () => {
    const fresh = startLesson();
    fresh.service.calling.mockResolvedValue(success(offer));
    await fresh.settle();
    expect(fresh.state()).toBe('calling');
    fresh.facility.decline(fresh.ringing()?.uuid ?? '');
    await fresh.ask();
    expect([fresh.state(), fresh.said]).toEqual(['searching', ['reject 8', 'request user 3']]);
  });

  it('that is hung up on the phone’s own screen ends its lesson, as leaving does', async () => {
    await lesson.push('8');
    await lesson.answerCall();
    await lesson.hangUp();
    isSilent();
    expect([lesson.callManager.current.get(), lesson.routes]).toEqual([undefined, ['Tabbar']]);
    expect(lesson.said).toEqual(['accept 8', 'leave 8', 'popup leaveRoomTracking8', 'rate 8', 'popups of 8']);
  });

  it('that began while the phone could not ring is found on the way back, but not once it is declined', async () => {
    const { calling, reject } = lesson.service;
    calling.mockClear().mockResolvedValueOnce(success(offer));
    lesson.room.lookForCall();
    await lesson.settle();
    expect(lesson.callManager.current.get()?.roomId).toBe('8');

    const declined = later<Envelope<undefined>>();
    reject.mockReturnValueOnce(declined.promise);
    lesson.facility.decline(lesson.ringing()?.uuid ?? '');
    lesson.room.lookForCall();
    await lesson.settle();
    expect(calling).toHaveBeenCalledTimes(1);
    declined.give(success(undefined));
    await lesson.settle();
    expect(calling).toHaveBeenCalledTimes(2);
  });

  it.each<[string, () => Promise<void>, said: string]>([
    [
      'that is declined',
      async () => {
        await lesson.push('8');
        lesson.facility.decline(lesson.ringing()?.uuid ?? '');
      },
      'reject 8',
    ],
    ['in whose place the learner asks for a lesson', () => lesson.ask(), 'request user 3'],
  ])('%s is not found by a question that was out before', async (_which, act, said) => {
    const reply = later<Envelope<Offer>>();
    lesson.service.calling.mockReturnValueOnce(reply.promise);
    lesson.room.lookForCall();
    await act();
    reply.give(success(offer));
    await lesson.settle();
    expect([lesson.ringing(), lesson.said]).toEqual([undefined, [said]]);
  });

  it('can be turned down until its room opens, and is not found again', async () => {
    const accepted = later<Accepted>();
    const reply = later<Envelope<Offer>>();
    lesson.service.accept.mockReturnValueOnce(accepted.promise);
    lesson.service.calling
      .mockReturnValueOnce(reply.promise)
      .mockImplementation(async () => success(lesson.said.includes('leave 8') ? undefined : offer));
    lesson.room.lookForCall();
    await lesson.push('8');
    await lesson.answerCall();
    lesson.room.onCancelSearch();
    await pass(300);
    reply.give(success(offer));
    await lesson.settle();
    accepted.give(success(roomOf('8')));
    await pass(300);
    isSilent();
    expect([lesson.state(), lesson.callManager.current.get(), lesson.said]).toEqual(['idle', undefined, ['leave 8']]);
  });

  it('whose room is gone ends with a message, and the next one rings', async () => {
    lesson.service.accept.mockRejectedValueOnce(refusal);
    await lesson.push('8');
    await lesson.answerCall();
    await pass(300);
    isSilent();
    expect([lesson.state(), lesson.shown]).toEqual(['idle', [refusal]]);
    await lesson.push('9');
    expect(lesson.ringing()).toBeDefined();
  });

  it('answered at the end of a lesson, whose room is gone, closes the microphone again', async () => {
    await joined();
    lesson.room.prepareForClosed();
    lesson.service.accept.mockRejectedValueOnce(refusal);
    await lesson.push('8');
    await lesson.answerCall();
    isSilent();
  });

  it('rings again after a lesson that began with one and ended by itself', async () => {
    await lesson.push('8');
    await lesson.answerCall();
    await lesson.hear('connected');
    expect(lesson.state()).toBe('closed');
    await lesson.push('9');
    expect(lesson.ringing()).toBeDefined();
  });

  it('whose room has vanished blocks neither lessons nor calls', async () => {
    const fresh = startLesson();
    fresh.service.calling.mockResolvedValue(success(offer));
    fresh.service.accept.mockResolvedValueOnce(success(undefined));
    await fresh.settle();
    fresh.facility.answer(fresh.ringing()?.uuid ?? '');
    await fresh.settle();
    expect(fresh.state()).toBe('idle');
    await fresh.push('9');
    expect(fresh.ringing()).toBeDefined();
  });

  it('that was answered without a network rings again once it is back', async () => {
    await lesson.push('8');
    lesson.service.accept.mockRejectedValueOnce(refusal);
    lesson.service.current.mockRejectedValueOnce(refusal);
    lesson.service.calling.mockRejectedValueOnce(refusal);
    await lesson.answerCall();
    await pass(300);
    lesson.service.calling.mockResolvedValueOnce(success(offer));
    await lesson.hear('connected');
    expect([lesson.ringing() !== undefined, lesson.state()]).toEqual([true, 'calling']);
  });

  it('whose answer did not get through rings again while the teacher waits', async () => {
    await lesson.push('8');
    lesson.service.accept.mockRejectedValueOnce(refusal);
    lesson.service.calling.mockResolvedValueOnce(success(offer));
    await lesson.answerCall();
    await pass(300);
    expect([lesson.ringing() !== undefined, lesson.state()]).toEqual([true, 'calling']);
  });

  it('is accepted although the reply was lost', async () => {
    lesson.service.accept.mockRejectedValueOnce(new Error('offline'));
    lesson.service.current.mockResolvedValue(success(roomOf('8')));
    await lesson.push('8');
    // The event of its beginning comes while the service is still asked what has become of it.
    lesson.service.current.mockReturnValueOnce(later<Awaited<ReturnType<typeof lesson.service.current>>>().promise);
    await lesson.answerCall();
    await lesson.hear('room_started');
    expect([lesson.state(), lesson.shown]).toEqual(['joined', []]);
  });

  it('does not ring into a lesson that was asked for, nor go on ringing there', async () => {
    await lesson.ask();
    await lesson.push('8');
    expect(lesson.ringing()).toBeDefined();
    await lesson.hear('room_calling', { id: '5' });
    expect([lesson.state(), lesson.ringing()]).toEqual(['joined', undefined]);
    await lesson.push('9');
    expect(lesson.ringing()).toBeUndefined();
    await lesson.room.onCloseRoom(true);
    await lesson.push('9');
    expect(lesson.ringing()).toBeDefined();
  });
});

describe('signing out', () => {
  it.each<[string, () => Promise<void>]>([
    ['a search', () => lesson.ask()],
    ['a room', () => joined()],
    ['a ringing call', () => lesson.push('8')],
  ])('in the middle of %s leaves nothing of it', async (_name, begin) => {
    await begin();
    lesson.said.length = 0;
    await lesson.signOut();
    await pass(10_000);
    isSilent();
    expect([lesson.state(), lesson.routes, lesson.ringing()]).toEqual(['idle', ['Tabbar'], undefined]);
    expect(lesson.said).toEqual([]);
  });

  it('while a room is being accepted joins nothing and asks nothing more', async () => {
    const accepted = later<Accepted>();
    lesson.service.accept.mockReturnValueOnce(accepted.promise);
    await lesson.ask();
    await lesson.hear('room_calling', { id: '5' });
    await lesson.signOut();
    accepted.give(success(roomOf('5')));
    await pass(10_000);
    isSilent();
    expect([lesson.state(), lesson.said]).toEqual(['idle', ['request user 3']]);
  });
});

it('opens the popup queue with the first sync that finds no room, and only then', async () => {
  expect(lesson.popups.startIfNeed).toHaveBeenCalledTimes(1);
  await lesson.hear('connected');
  expect(lesson.popups.startIfNeed).toHaveBeenCalledTimes(1);
});
