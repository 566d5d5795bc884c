import { useEffect, useRef } from 'react';

import { api } from '@/core/api';
import { accepted } from '@/core/http';
import { CurrentStatusTypeT } from '@/core/model/communityRoomEnums';
import { $loading } from '@/core/notices';
import { getCurrentCommunityRoomAction } from '@/core/store/groupTalk/actions';
import { type RootState, store, useAppSelector } from '@/core/store/store';
import { untilAnswered } from '@/core/untilAnswered';
import { network } from '@/platform/network';
import { $router } from '@/shell/router';
import { useIsInFront } from '@/ui/overlay/useIsInFront';

import { isLeaving, mayBeInside, withdrawJoin } from '../entrance/entrance';

const ENTERS_AFTER_MS = 500;
const RETURNS_AFTER_MS = 1000;

/** The credential that the learner holds for a room's voices. Each one opens the room's page once. */
function selectPass({ groupTalk: { infoRoom } }: RootState): string | undefined {
  const { token, rtcData } = infoRoom?.credential ?? {};
  return token && rtcData?.livekit.url ? `${rtcData.livekit.url} ${token}` : undefined;
}

/** Not into a room that the learner has just left, though the service may not know it yet. */
const mayReturn = (): boolean => !isLeaving() && !store.getState().groupTalk.infoRoom;

/** After a restart, or a join whose answer was lost, the service may count the learner in a room. */
async function returnToRoom(isWanted: () => boolean): Promise<void> {
  if (!mayReturn()) return;
  const status = accepted(await api.groupTalk.getCurrentStatus());
  if (status?.type !== CurrentStatusTypeT.COMMUNITY_ROOM || !isWanted() || !mayReturn()) return;
  await store.dispatch(getCurrentCommunityRoomAction());
}

/** Opens the page of the room that the learner is in, as soon as the lobby is in front. */
export function useWayIntoRoom(): void {
  const pass = useAppSelector(selectPass);
  const isInFront = useIsInFront();
  const used = useRef<string>(undefined);

  useEffect(() => {
    // After the learner has left, the service may give them the same credential again.
    if (!pass) used.current = undefined;
    if (!pass || !isInFront || pass === used.current) return;
    const enter = () => {
      used.current = pass;
      $loading.hide();
      void $router.navigate('RoomTalkScreen');
    };
    const timer = setTimeout(enter, ENTERS_AFTER_MS);
    return () => clearTimeout(timer);
  }, [pass, isInFront]);

  useEffect(() => {
    let isHere = true;
    let stop: (() => void) | undefined;
    const look = () => {
      stop?.();
      stop = untilAnswered(() => returnToRoom(() => isHere), { isUrgent: true });
    };
    const timer = setTimeout(look, RETURNS_AFTER_MS);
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
