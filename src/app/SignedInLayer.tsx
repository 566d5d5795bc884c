import { useEffect } from 'react';

import { useStateOf } from '@/core/State';
import { store } from '@/core/store/store';
import { fetchUserMeAction } from '@/core/store/userSlice';
import { ListenRoomProvider } from '@/daily/listen/ListenRoomProvider';
import { GroupTalkHost } from '@/grouptalk';
import { IncomingCallHost, MQTTTopic, PermissionGuardHost, PopupHost, startRealtime, useMQTT } from '@/realtime';
import { roomScreens } from '@/realtime/room/roomScreens';
import { startTopicSchedule } from '@/realtime/schedule/schedule';
import { chatCounters, isAsking, permissionGuard, popups, room } from '@/realtime/services';
import { unreadNotifications } from '@/shell/header/unreadNotifications';
import { ownLinks } from '@/shell/links';
import { AppModalHost } from '@/shell/modal';
import { closeSupport, supportRequest } from '@/shell/support';
import { ParentInfoProvider, profileSteps } from '@/signin';
import { lazyView } from '@/ui/lazyView';

import BannerFullscreenView from './banners/BannerFullscreenView';
import GeneralDeeplinkHandler from './links/GeneralDeeplinkHandler';
import { takeLink } from './links/waitingLink';
import { popupViews } from './popupViews';
import { RoomScreen, SearchRoomDialog } from './routes/screens';
import { useLearnerReports } from './useLearnerReports';

/** Also who has lost the network may want help. */
const ChatSupportModal = lazyView(() => import('@/chat/support/ChatSupportModal'), { isAhead: true });

/** The bell of the headers lies below the counters, so it is told. */
const followUnread = () =>
  chatCounters.counts.subscribe(({ notiStats }) => unreadNotifications.set(notiStats?.unread_count ?? 0));

/** Calls come before the profile's questions, popups and banners after them. The first one may be there already. */
function followQuestions(): () => void {
  const tell = () => isAsking.set(profileSteps.step.get() !== undefined);
  tell();
  return profileSteps.step.subscribe(tell);
}

/** Before the service has told whether there is a lesson, nothing counts as one. */
function isInRoom(): boolean {
  const { currentState, isSynced } = room.snapshot.get();
  return isSynced && currentState !== 'idle';
}

/** A link that waited for the sign-in. The components that follow links listen by now. */
const openWaitingLink = () => void takeLink().then((link) => link && ownLinks.emit(link));

/** What a signed-in learner's app hears and shows over its screens. */
export default function SignedInLayer() {
  const events = useMQTT();
  useEffect(() => {
    const stop = followUnread();
    roomScreens.showWith({ search: SearchRoomDialog.fetch, room: RoomScreen.fetch });
    startRealtime();
    return stop;
  }, []);
  // With what the service shows a learner the record may have changed too: after a first lesson the path goes on.
  useEffect(() => events.on(MQTTTopic.uiBlockChanged, () => void store.dispatch(fetchUserMeAction())), [events]);
  useEffect(followQuestions, []);
  useEffect(startTopicSchedule, []);
  useEffect(openWaitingLink, []);
  useLearnerReports();
  const wantsSupport = useStateOf(supportRequest) !== undefined;
  return (
    <>
      <GeneralDeeplinkHandler isInRoom={isInRoom} />
      <BannerFullscreenView />
      <AppModalHost />
      <PopupHost queue={popups} views={popupViews} />
      <PermissionGuardHost guard={permissionGuard} />
      <ListenRoomProvider />
      <GroupTalkHost isInLesson={isInRoom} />
      {wantsSupport && <ChatSupportModal visible onDismiss={closeSupport} />}
      <ParentInfoProvider />
      <IncomingCallHost />
    </>
  );
}
