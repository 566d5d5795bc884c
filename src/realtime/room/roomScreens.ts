import { shownModal } from '@/shell/modal/appModal';
import { $router } from '@/shell/router';

const LOOK_AGAIN = 300;

/** The screens that belong to a room, as the room itself moves between them. */
export const roomScreens = {
  isInRoom: $router.isInRoom,

  showSearch: (): void => $router.push('SearchRoom'),

  hideSearch(): void {
    if ($router.current()?.name === 'SearchRoom') $router.pop();
  },

  /** Waits for the navigation to stand and for the way to the root to be free. `isWanted` is asked again before it opens. */
  showRoom(isWanted: () => boolean): void {
    if (!isWanted() || $router.isInRoom()) return;
    const isReady = $router.ref.isReady();
    if (isReady && ($router.count() ?? 1) <= 1) return $router.navigate('Room');
    if (isReady) $router.popToRoot();
    setTimeout(() => roomScreens.showRoom(isWanted), LOOK_AGAIN);
  },

  /** The end of the last lesson is still on screen: the new one takes its place. */
  replaceRoom: (): void => $router.replace('Room'),

  /** The question whether the learner really wants to leave. */
  hideDialog: (): void => shownModal.set(undefined),

  leave(): void {
    if ($router.canExitApp()) $router.popToRoot();
  },
};
