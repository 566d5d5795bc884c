import { api } from '@/core/api';
import { accepted } from '@/core/http';
import { $alert, $notifier, alerts } from '@/core/notices';
import { session } from '@/core/session/session';
import { State } from '@/core/State';
import { selectAppConfiguration, selectIsAuthorized } from '@/core/store/accessors';
import { syncRemoteConfig } from '@/core/store/configSlice';
import { groupTalkSlice } from '@/core/store/groupTalk/groupTalkSlice';
import { store } from '@/core/store/store';
import { $t } from '@/i18n';
import { appState } from '@/platform/appState';
import { keepVoice } from '@/platform/backgroundVoice';
import { calls } from '@/platform/calls';
import { lessonPlace } from '@/platform/lessonPlace';
import { $agora } from '@/platform/media';
import { network } from '@/platform/network';
import { permissions } from '@/platform/permissions';
import { push } from '@/platform/push';
import { randomUUID } from '@/platform/randomUUID';
import { getDeviceID, loadString, StorageKey } from '@/platform/storage';
import { $router } from '@/shell/router';
import { track, TrackingService } from '@/shell/tracking';

import { AACallkitManager } from './calls/AACallkitManager';
import { makeCallingOptionsWithPayload } from './calls/callingOptions';
import { makeChatCounters } from './counters/makeChatCounters';
import { showNotice } from './counters/showNotice';
import { MediaSession } from './media/MediaSession';
import { onAudioSession } from './media/onAudioSession';
import { sendPermissionAlertIfNeed } from './media/permissionAlert';
import { RoomCamera } from './media/RoomCamera';
import { connectToBroker } from './mqtt/brokerConnection';
import { MQTTChannel } from './mqtt/MQTTChannel';
import { MQTTTopic } from './mqtt/MQTTTopic';
import { PermissionGuard } from './permissions/PermissionGuard';
import { makePopupQueue } from './popups/makePopupQueue';
import { backgroundMessages } from './push/backgroundMessages';
import { PushRegistration } from './push/PushRegistration';
import { leaveGroupRoom } from './room/leaveGroupRoom';
import { RoomRequests } from './room/RoomRequests';
import { roomScreens } from './room/roomScreens';
import { RoomService } from './room/RoomService';

const ROOM_GOES_AFTER_MS = 1000;

const isSignedIn = (): boolean => selectIsAuthorized(store.getState());
const configuration = () => selectAppConfiguration(store.getState());

/** The one instance of each service, with its neighbours. Nothing runs before `startRealtime`. */

export const channel = new MQTTChannel({
  connect: connectToBroker,
  password: () => loadString(StorageKey.REFRESH_TOKEN),
  deviceId: getDeviceID,
  newId: randomUUID,
  track,
});

export const permissionGuard = new PermissionGuard(permissions, () => isSignedIn() && front.get() !== 'call');

export const popups = makePopupQueue(channel, push, () => !isTaken());

export const chatCounters = makeChatCounters(push);

export const camera = new RoomCamera($agora);

export const media = new MediaSession({
  engine: $agora,
  camera,
  appId: () => configuration().AGORA_APP_ID ?? '',
  syncConfiguration: () => store.dispatch(syncRemoteConfig()),
  isConnected: channel.getIsConnected,
  track,
  onAudioSession,
  sendPermissionAlertIfNeed: () => void sendPermissionAlertIfNeed(permissions, track),
});

const requests = new RoomRequests(api.room, () => session.number, leaveGroupRoom);

export const callManager = new AACallkitManager({
  facility: calls,
  push,
  reject: requests.reject,
  isSignedIn,
  track,
  makeOptions: makeCallingOptionsWithPayload,
  newId: randomUUID,
});

export const room = new RoomService({
  requests,
  channel,
  media,
  calls: callManager,
  popups,
  permissions: permissionGuard,
  screens: roomScreens,
  place: lessonPlace,
  isSignedIn,
  teacherToRate: async (roomId) => accepted(await api.popup.checkShowRateMod(roomId)),
  showError: $notifier.errorMessage,
  track: (event_name, data) =>
    void TrackingService.log({ event_name, event_time: Date.now(), data, screen: $router.current()?.name }),
});

/** The learner is asked for what the profile lacks. Whoever asks says so. */
export const isAsking = new State(false);

/**
 * What comes over the screens by itself: a call with its lesson first, then questions to the learner, then popups, then
 * banners. Only one of them is there at a time, and the others wait for it. A question that a call has taken away comes
 * back after the popups, as these belong to the lesson.
 */
export const front = new State<'call' | 'question' | 'popup' | 'banner'>('banner');

/** Popups have to wait. */
const isTaken = (): boolean => front.get() === 'call' || front.get() === 'question';

/** A page would hold the next popups back until the learner has left it. For a question they wait anyway. */
const askAfterwards = (ask: () => void): void =>
  popups.openAfterwards(() => {
    ask();
    popups.hidePopup();
  });

function followFront(): void {
  const wasTaken = isTaken();
  const hasCall = callManager.current.get() !== undefined || room.snapshot.get().currentState !== 'idle';
  const hasQuestion = isAsking.get() || alerts.get().length > 0;
  front.set(hasCall ? 'call' : hasQuestion ? 'question' : popups.isBusy.get() ? 'popup' : 'banner');
  if (hasCall) {
    permissionGuard.giveWay();
    $alert.giveWay(askAfterwards);
  }
  if (wasTaken && !isTaken()) popups.startIfNeed();
}

export const pushRegistration = new PushRegistration(api.push, push);

/** The learner and the configuration decide who is connected, and where. */
function followStore(): void {
  const { USER } = store.getState();
  const userId = isSignedIn() ? USER.current?.id : undefined;
  const { MQTT_URI: url, AGORA_APP_ID: appId } = configuration();
  channel.follow(userId !== undefined && url ? { userId, url } : undefined);
  pushRegistration.follow(userId);
  chatCounters.follow(userId);
  media.install(appId ?? '');
}

let isStarted = false;

/** Once in a run of the app; the services then follow whoever is signed in. */
export function startRealtime(): void {
  // Android can close the screens and go on without them. The lesson ends with them, and the next ones look for it.
  if (isStarted) return void room.sync().catch(() => undefined);
  isStarted = true;
  push.setBackgroundMessageHandler(backgroundMessages(callManager, calls.ringsInBackground, isSignedIn, showNotice));
  session.onEnd(() => {
    callManager.clear();
    room.clear();
  });
  channel.on(MQTTTopic.roomCommunityClosed, (payload) => {
    const remove = () => void store.dispatch(groupTalkSlice.actions.removeRoomToListRooms(payload));
    setTimeout(remove, ROOM_GOES_AFTER_MS);
  });
  appState.listen((isActive) => {
    if (!isActive) return;
    channel.onReconnect();
    if (!calls.ringsInBackground) room.lookForCall();
  });
  network.onReturn(channel.renew);
  const inFront = [callManager.current, room.snapshot, isAsking, alerts, popups.isBusy];
  for (const state of inFront) state.subscribe(followFront);
  room.snapshot.subscribe(({ currentState }) =>
    keepVoice('lesson', currentState === 'joined' ? $t('room.inBackground') : undefined),
  );
  calls.onMute((isMuted) => media.isJoined.get() && media.setMicroEnabled(!isMuted));
  callManager.start();
  room.start();
  store.subscribe(followStore);
  followStore();
}
