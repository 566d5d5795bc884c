import type { UpdateManifest, Updates, UpdateState } from './types';

export type { UpdateManifest, Updates, UpdateState };

interface PageManifest extends UpdateManifest {
  /** The script with which the newest page starts. */
  launchAsset?: { url: string };
}

let state: UpdateState = { isPending: false };
const listeners = new Set<() => void>();

function change(to: Partial<UpdateState>): void {
  state = { ...state, ...to };
  for (const listener of [...listeners]) listener();
}

const isRunning = (url: string): boolean =>
  [...document.scripts].some(({ src }) => src !== '' && new URL(src).pathname === new URL(url, src).pathname);

/** A browser has every update as soon as it loads the page again: there is nothing to fetch beforehand. */
export const updates: Updates = {
  channel: process.env.EXPO_PUBLIC_CHANNEL,
  state: () => state,

  listen(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  async check(manifestUrl) {
    const reply = await fetch(manifestUrl, { cache: 'no-store' });
    if (!reply.ok) throw new Error(`The update service answered ${reply.status}`);
    const { data: manifest } = (await reply.json()) as { data?: PageManifest };
    const isAvailable = manifest?.launchAsset !== undefined && !isRunning(manifest.launchAsset.url);
    change({ available: isAvailable ? manifest : undefined });
    return isAvailable;
  },

  async fetch() {
    change({ isPending: state.available !== undefined });
    return { isNew: state.isPending, manifest: state.available };
  },

  reload: () => location.reload(),
};
