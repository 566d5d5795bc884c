import { useEffect, useRef } from 'react';

import { api } from '@/core/api';
import { CurrentStatusTypeT } from '@/core/model/communityRoomEnums';
import { $loading } from '@/core/notices';
import { getCurrentCommunityRoomAction } from '@/core/store/groupTalk/actions';
import { type RootState, store, useAppSelector } from '@/core/store/store';
import { untilAnswered } from '@/core/untilAnswered';
import { network } from '@/platform/network';
import { $router } from '@/shell/router';
import { useIsInFront } from '@/ui/overlay/useIsInFront';

import { isLeaving, mayBeInside, withdrawJoin } from '../entrance/entrance';

const ENTER = 500;
const LOOK = 1000;

/** What opens the room's page: another one for each time that the learner comes in. */
function selectPass({ groupTalk: { infoRoom } }: RootState): string | undefined {
  const { token, rtcData } = infoRoom?.credential ?? {};
  return token && rtcData?.livekit.url ? `${rtcData.livekit.url} ${token}` : undefined;
}

/** Whoever has left a room stays outside, also before the service knows it. */
const mayReturn = (): boolean => !isLeaving() && !store.getState().groupTalk.infoRoom;

async function returnToRoom(isWanted: () => boolean): Promise<void> {
  if (!mayReturn()) return;
  const { data } = await api.groupTalk.getCurrentStatus();
  if (data?.type !== CurrentStatusTypeT.COMMUNITY_ROOM || !isWanted() || !mayReturn()) return;
  await store.dispatch(getCurrentCommunityRoomAction()).unwrap();
}

/** Leads into the room that the learner has joined, here or before a restart, as soon as the lobby is in front. */
export function useWayIntoRoom(): void {
  const pass = useAppSelector(selectPass);
  const isInFront = useIsInFront();
  const used = useRef<string>(undefined);

  useEffect(() => {
    // Whoever comes back into the same room may get the same one again.
    if (!pass) used.current = undefined;
    if (!pass || !isInFront || pass === used.current) return;
    const enter = () => {
      used.current = pass;
      $loading.hide();
      void $router.navigate('RoomTalkScreen');
    };
    const timer = setTimeout(enter, ENTER);
    return () => clearTimeout(timer);
  }, [pass, isInFront]);

  useEffect(() => {
    let isHere = true;
    let stop: (() => void) | undefined;
    const look = () => {
      stop?.();
      stop = untilAnswered(() => returnToRoom(() => isHere), { isUrgent: true });
    };
    const timer = setTimeout(look, LOOK);
    const forget = network.onReturn(() => mayBeInside() && look());
    return () => {
      isHere = false;
      clearTimeout(timer);
      forget();
      stop?.();
      withdrawJoin();
    };
  }, []);
}
