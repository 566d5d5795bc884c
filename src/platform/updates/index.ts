import { Signal } from '../Signal';
import type { UpdateManifest, Updates, UpdateState } from './types';

export type { Updates, UpdateState };

interface PageManifest extends UpdateManifest {
  /** With which the newest page starts. */
  scripts?: string[];
}

let state: UpdateState = { isPending: false };
const changed = new Signal();

function change(to: Partial<UpdateState>): void {
  state = { ...state, ...to };
  changed.emit();
}

const isRunning = (script: string): boolean =>
  [...document.scripts].some(({ src }) => src !== '' && new URL(src).pathname === script);

/** A browser has every update as soon as it loads the page again: there is nothing to fetch beforehand. */
export const updates: Updates = {
  channel: process.env.EXPO_PUBLIC_CHANNEL,
  state: () => state,
  listen: changed.listen,

  async check(manifestUrl) {
    const reply = await fetch(manifestUrl, { cache: 'no-store' });
    if (!reply.ok) throw new Error(`The update service answered ${reply.status}`);
    const { data: manifest } = (await reply.json()) as { data?: PageManifest | null };
    const isAvailable = manifest?.scripts?.every(isRunning) === false;
    change({ available: isAvailable ? (manifest ?? undefined) : undefined });
    return isAvailable;
  },

  async fetch() {
    change({ isPending: state.available !== undefined });
    return { isNew: state.isPending, manifest: state.available };
  },

  reload: () => location.reload(),
};
