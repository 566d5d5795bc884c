import { session } from '@/core/session/session';
import { State } from '@/core/State';

interface SupportRequest {
  onClosed?: () => void;
}

/** Set while the support chat is open. `app/` draws it, over whatever stands there. */
export const supportRequest = new State<SupportRequest | undefined>(undefined);

/** Help from the Tavo team, from any screen. */
export const openSupport = (onClosed?: () => void): void => supportRequest.set({ onClosed });

export function closeSupport(): void {
  const request = supportRequest.get();
  supportRequest.set(undefined);
  request?.onClosed?.();
}

session.onEnd(() => supportRequest.set(undefined));
