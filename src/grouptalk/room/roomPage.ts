import { $router } from '@/shell/router';

const NAME = 'RoomTalkScreen';

/** The page of the group room among all that are open. */
export const roomPage = {
  isOpen: (): boolean => $router.isMounted(NAME),
  isInFront: (): boolean => $router.current()?.name === NAME,
  /** Comes back to it from whatever lies over it. */
  show: (): void => void (roomPage.isOpen() && $router.navigate(NAME)),
  /** With everything that has been opened from there. */
  close: (): void => $router.closeWith(NAME),
  /** Whatever lies over it stays, and leads back past it. */
  remove: (): void => (roomPage.isInFront() ? $router.closeWith(NAME) : $router.skip(NAME)),
};

export type RoomPage = typeof roomPage;
