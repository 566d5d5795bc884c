import { useEffect, useRef } from 'react';

import { useIsGlobalUser } from '@/core/store/segments';
import { chatCounters } from '@/realtime/services';
import { groupRoomOf } from '@/shell/links/groupRoomOf';
import { onIncomingLink } from '@/shell/links/incomingLinks';
import { $router, type Destination } from '@/shell/router';
import { openSupport } from '@/shell/support';

import { isLinkToSupport, placeOfLink } from './placeOfLink';

/** Pushes about a conversation come also while it is open. */
function isOpenTalk(place: Destination): boolean {
  const { name, params } = $router.current() ?? {};
  const { channel_id } = (params ?? {}) as { channel_id?: string };
  return place[0] === 'ConversationScreen' && name === place[0] && place[1].channel_id === channel_id;
}

/** Opens the places that links name. A lesson under way is never left for one. */
export default function GeneralDeeplinkHandler({ isInRoom }: { isInRoom: () => boolean }): null {
  const isGlobal = useIsGlobalUser();
  const latest = useRef({ isInRoom, isGlobal });
  useEffect(() => {
    latest.current = { isInRoom, isGlobal };
  });

  useEffect(
    () =>
      onIncomingLink((link) => {
        // Those to group rooms have a handler of their own.
        if (latest.current.isInRoom() || groupRoomOf(link) !== undefined) return;
        if (isLinkToSupport(link, chatCounters.counts.get().summary?.support_channel_id)) return openSupport();
        const place = placeOfLink(link, latest.current.isGlobal);
        if (!place) return console.warn('[LINK] leads nowhere here:', link);
        if (isOpenTalk(place)) return;
        // The tabs stand already: a second set of them would do everything twice.
        const open = place[0] === 'Tabbar' ? $router.navigate : $router.push;
        open(...place);
      }),
    [],
  );
  return null;
}
