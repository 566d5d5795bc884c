import { useEffect, useRef } from 'react';

import { useIsGlobalUser } from '@/core/store/segments';
import { $router } from '@/shell/router';
import { openSupport } from '@/shell/support';

import { onIncomingLink } from './incomingLinks';
import { isLinkToSupport, placeOfLink } from './placeOfLink';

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
        if (latest.current.isInRoom()) return;
        if (isLinkToSupport(link)) return openSupport();
        const place = placeOfLink(link, latest.current.isGlobal);
        if (!place) return console.warn('[LINK] leads nowhere here:', link);
        // The tabs stand already: a second set of them would do everything twice.
        const open = place[0] === 'Tabbar' ? $router.navigate : $router.push;
        open(...place);
      }),
    [],
  );
  return null;
}
