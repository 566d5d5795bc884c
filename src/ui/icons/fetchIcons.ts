import { iconRegistry } from './registry';
import type { IconName } from './types';

/** Ahead, for what has to appear without a connection too. */
export function fetchIcons(...names: IconName[]): void {
  for (const name of names) new Image().src = iconRegistry[name].uri ?? '';
}
