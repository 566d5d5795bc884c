import { type ComponentType, useEffect, useState } from 'react';

import { noConnection } from '@/core/http/ApiError';
import { network } from '@/platform/network';
import { Signal } from '@/platform/Signal';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

interface LazyOptions {
  /** Fetched soon after the start, for what has to appear without a connection too. */
  isAhead?: boolean;
  /** Stands in its place when it could not be fetched. Without one nothing does. */
  Failed?: ComponentType<{ error: unknown; onRetry: () => void }>;
}

const FETCHES_AFTER_MS = 3000;

/** A view has come: others that could not be fetched may come now, too. */
const arrived = new Signal();

type LazyView<Props> = ComponentType<Props> & { fetch: () => Promise<void> };

/** A view whose code is fetched when it is first shown, or by `fetch`. A lost connection must not take the app down. */
export function lazyView<Props extends object>(
  load: Load<Props>,
  { isAhead, Failed }: LazyOptions = {},
): LazyView<Props> {
  let View: ComponentType<Props> | undefined;
  /** Asked for at two places, it may have come between a drawing and its effect. */
  const fetch = async () => {
    if (View) return;
    try {
      View = (await load()).default;
      arrived.emit();
    } catch (error) {
      console.warn('[UI] could not fetch a view', error);
    }
  };
  if (isAhead) setTimeout(fetch, FETCHES_AFTER_MS);

  function LazyView(props: Props) {
    const [state, setState] = useState<'waiting' | 'fetched' | 'failed'>(View ? 'fetched' : 'waiting');
    // After every drawing: a failed fetch changes nothing, so only a new reason brings the next try.
    useEffect(() => {
      if (state === 'fetched') return;
      const ask = () => void fetch().then(() => setState(View ? 'fetched' : Failed ? 'failed' : 'waiting'));
      if (state === 'waiting') ask();
      const stops = [arrived.listen(ask), network.onReturn(ask)];
      return () => stops.forEach((stop) => stop());
    });
    if (View) return <View {...props} />;
    return Failed && state === 'failed' ? <Failed error={noConnection()} onRetry={() => setState('waiting')} /> : null;
  }
  return Object.assign(LazyView, { fetch });
}
