import { useSyncExternalStore } from 'react';

import { calls } from '@/platform/calls';

/** The call record for the calling view, as JSON text, while a call rings. */
export function useRingingCall(): string | undefined {
  const call = useSyncExternalStore(calls.onRinging, calls.ringing, calls.ringing);
  return call && JSON.stringify(call.options.payload);
}
