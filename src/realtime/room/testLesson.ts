import { vi } from 'vitest';

import { ApiError, type Envelope } from '@/core/http';
import type { RoomRecord, RoomReply } from '@/core/model/roomRecords';
import { Ringing } from '@/platform/calls/Ringing';
import { ringingCalls } from '@/platform/calls/ringingCalls';
import { EngineEvents } from '@/platform/media/EngineEvents';
import type { MediaEngine } from '@/platform/media/types';
import { Signal } from '@/platform/Signal';

import { AACallkitManager } from '../calls/AACallkitManager';
import { MediaSession } from '../media/MediaSession';
import { RoomCamera } from '../media/RoomCamera';
import { MQTTChannel } from '../mqtt/MQTTChannel';
import { RoomRequests } from './RoomRequests';
import { RoomService } from './RoomService';

export const success = <T>(data: T): Envelope<T> => ({ error_code: 0, data });
export const noRoom: Envelope<undefined> = { error_code: 307, data: undefined };

export const roomOf = (id: string, fields: Partial<RoomRecord> = {}): RoomReply => ({
  room: {
    id,
    topic_id: 1,
    topic_title: 'Food',
    topic_level: 1,
    type: 1,
    status: 0,
    version: 1,
    members: [],
    ...fields,
  },
  content: { embed: 'https://slides.example/1' },
  credential: { token: `token-${id}`, channel: id, member_id: 7, role: 'user' },
});

export const refusal = new ApiError('This lesson is no longer available.', 320);

/** Everything of a lesson that is ours, with a device, a service and screens that only remember what was asked of them. */
export function startLesson() {
  const said: string[] = [];
  const say = (what: string) => void said.push(what);
  const answer = <T>(name: string, reply: T) =>
    vi.fn(async (fields?: object) => {
      say([name, ...Object.values(fields ?? {})].join(' '));
      return reply;
    });

  const service = {
    request: answer('request', success(undefined)),
    requestHastag: answer('requestHastag', success(undefined)),
    accept: vi.fn(async ({ room_id }: { room_id: string }): Promise<Envelope<RoomReply | undefined>> => {
      say(`accept ${room_id}`);
      return success(roomOf(room_id));
    }),
    reject: answer('reject', success(undefined)),
    leave: answer('leave', success(undefined) as Envelope<unknown>),
    cancel: answer('cancel', success(undefined)),
    current: vi.fn(async (): Promise<Envelope<RoomReply | undefined>> => noRoom),
    calling: vi.fn(async () => success<{ id: string; topic_title: string } | undefined>(undefined)),
  };

  const leaveGroupRoom = vi.fn(async () => false);
  const learner = { session: 1, isSignedIn: true };
  const isSignedIn = () => learner.isSignedIn;

  const engineEvents = new EngineEvents();
  const device = { isMicrophoneOpen: false, channel: undefined as string | undefined };
  const engine: MediaEngine = {
    initialize: () => 0,
    prepareAudio: () => void (device.isMicrophoneOpen = true),
    joinChannel: vi.fn(async ({ channel }) => {
      device.channel = channel;
      return 0;
    }),
    leaveChannel: () => void Object.assign(device, { isMicrophoneOpen: false, channel: undefined }),
    enableVideo: () => undefined,
    disableVideo: () => undefined,
    enableAudio: async () => {
      device.isMicrophoneOpen = true;
      return 0;
    },
    enableLocalAudio: () => undefined,
    enableLocalVideo: () => undefined,
    muteLocalVideoStream: () => undefined,
    on: engineEvents.on,
  };
  const media = new MediaSession({
    engine,
    camera: new RoomCamera(engine),
    appId: () => 'app',
    syncConfiguration: async () => undefined,
    isConnected: () => true,
    track: () => undefined,
    onAudioSession: () => () => undefined,
    sendPermissionAlertIfNeed: () => undefined,
  });

  const ringing = new Ringing();
  const facility = ringingCalls(ringing);
  const requests = new RoomRequests(service as never, () => learner.session, leaveGroupRoom);
  let calls = 0;
  const callManager = new AACallkitManager({
    facility,
    push: { onMessage: () => () => undefined },
    reject: requests.reject,
    isSignedIn,
    track: () => undefined,
    makeOptions: (_uuid, payload) => ({ payload }) as never,
    newId: () => `call-${++calls}`,
  });

  const channel = new MQTTChannel({
    connect: async () => ({
      subscribe: () => undefined,
      unsubscribe: () => undefined,
      probe: () => undefined,
      end: () => undefined,
    }),
    password: () => '',
    deviceId: () => '',
    newId: () => '',
    track: () => undefined,
  });

  const routes = ['Tabbar'];
  const screens = {
    isInRoom: () => routes.includes('Room'),
    showWith: () => undefined,
    prepare: () => undefined,
    showSearch: async (isWanted: () => boolean) => void (isWanted() && routes.push('SearchRoom')),
    hideSearch: () => void routes.splice(1),
    showRoom: async () => void (routes.includes('Room') || routes.splice(1, routes.length, 'Room')),
    replaceRoom: () => void routes.splice(1, routes.length, 'Room'),
    hideDialog: () => undefined,
    leave: () => void routes.splice(1),
  };
  const popups = {
    addPopup: vi.fn(({ id }: { id: unknown }) => say(`popup ${String(id)}`)),
    syncPopupRoom: vi.fn(async (roomId: string) => say(`popups of ${roomId}`)),
    checkNeedRateMod: vi.fn(async (roomId: string) => say(`rate ${roomId}`)),
    readyToShow: vi.fn(),
    startIfNeed: vi.fn(),
  };
  const shown: unknown[] = [];
  const permissions = { checkMicroPermission: vi.fn(async () => true) };

  const place = {
    isElsewhere: vi.fn(async () => false),
    take: () => undefined,
    release: vi.fn(),
    inherited: new Signal(),
  };

  const room = new RoomService({
    requests,
    channel,
    media,
    calls: callManager,
    popups,
    permissions,
    screens,
    place,
    isSignedIn,
    teacherToRate: async () => undefined,
    showError: (error) => shown.push(error),
    track: say,
  });
  callManager.start();
  room.start();

  const settle = () => vi.advanceTimersByTimeAsync(0);
  return {
    room,
    service,
    leaveGroupRoom,
    media,
    engine,
    engineEvents,
    device,
    callManager,
    facility,
    ringing: ringing.get,
    popups,
    permissions,
    place,
    routes,
    shown,
    said,
    settle,
    state: () => room.snapshot.get().currentState,
    /** An event of the service. */
    async hear(event: string, payload: unknown = {}) {
      channel.dispatch(event, payload);
      await settle();
    },
    async push(room_id: string) {
      const action_data = JSON.stringify({ room_id, topic_title: 'Food', expired_in: 20 });
      void callManager.handleRemoteMessage({ data: { action: 'ACCEPT_SCHEDULE_ROOM', action_data } });
      await settle();
    },
    async answerCall() {
      facility.answer(ringing.get()?.uuid ?? '');
      await settle();
    },
    /** On a system's own call screen. */
    async hangUp() {
      ringing.hangUp(callManager.current.get()?.uuid ?? '');
      await settle();
    },
    async signOut() {
      learner.session++;
      learner.isSignedIn = false;
      callManager.clear();
      room.clear();
      await settle();
    },
    async ask() {
      await room.onRequestJoin({ role: 'user', moderator_id: 3 });
      await settle();
    },
  };
}
