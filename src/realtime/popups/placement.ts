import { COLOR } from '@/ui/theme';

import type { PopupKind } from './popupView';

interface Placement {
  position: 'top' | 'center' | 'bottom';
  animateStyle?: 'zoom';
  backgroundColor?: string;
  /** Neither rounded corners nor a limited width. */
  isEdgeToEdge: boolean;
  /** A tap beside it closes it. */
  isDismissible: boolean;
}

const DISMISSIBLE: readonly PopupKind[] = ['modKicked', 'leaveRoomTracking', 'scheduleCancelled', 'quickRate'];
const EDGE_TO_EDGE: readonly PopupKind[] = ['rateMod', 'completeRoadmap', 'completeDaily', 'noLevelUp', 'levelUp'];

/** Where a popup stands, and how it goes. */
export function placement(kind: PopupKind, isTablet: boolean): Placement {
  const base: Placement = {
    position: isTablet ? 'center' : 'bottom',
    isEdgeToEdge: !isTablet && EDGE_TO_EDGE.includes(kind),
    isDismissible: DISMISSIBLE.includes(kind),
  };
  if (kind === 'leaveRoomWarning') return { ...base, position: 'center', animateStyle: 'zoom' };
  if (kind === 'quickRate') return { ...base, position: 'top', backgroundColor: isTablet ? undefined : COLOR.blue };
  if (kind === 'quiz') return { ...base, backgroundColor: COLOR.white };
  return base;
}
