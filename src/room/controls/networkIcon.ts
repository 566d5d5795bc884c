import type { MediaEvents } from '@/platform/media/types';

/** By the engine's scale: unknown, excellent, good, poor, bad, very bad, down, unsupported, detecting. */
const ICONS = [
  undefined,
  'wifiExcellent',
  'wifiNormal',
  'wifiBad',
  'wifiBad',
  'wifiBad',
  'wifiOff',
  'wifiBad',
  'wifiBad',
] as const;

export type NetworkIcon = NonNullable<(typeof ICONS)[number]>;

type Report = Pick<MediaEvents['onNetworkQuality'], 'txQuality' | 'rxQuality'>;

/** The worse direction counts. Before the first report nothing speaks against the network. */
export const networkIcon = ({ txQuality, rxQuality }: Report = { txQuality: 1, rxQuality: 1 }) =>
  ICONS[Math.max(txQuality, rxQuality)];
