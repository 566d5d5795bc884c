import { State } from '@/core/State';
import type { Orientation, OrientationKind } from '@/platform/orientation';
import type { DeviceLayout } from '@/ui/layout/deviceLayout';

const START_LOCK = { tablet: 'landscape', mix: 'any', phone: 'portrait' } as const;

/** Fixes how the app stands, by the kind of device, and frees phones while a lesson runs. */
export class AppOrientation {
  readonly kind: State<OrientationKind>;
  private screen: Orientation;
  private layout: DeviceLayout;

  constructor(screen: Orientation, layout: DeviceLayout) {
    this.screen = screen;
    this.layout = layout;
    this.kind = new State<OrientationKind>(layout === 'tablet' ? 'LANDSCAPE-LEFT' : 'PORTRAIT');
  }

  /** Returns the end. */
  start(): () => void {
    this.onUnlockRoom();
    return this.screen.listen((kind) => this.kind.set(kind));
  }

  onLockRoom = (): void => this.screen.lock(this.layout === 'tablet' ? 'landscape' : 'any');

  onUnlockRoom = (done?: () => void): void => {
    this.screen.lock(START_LOCK[this.layout]);
    done?.();
  };
}
