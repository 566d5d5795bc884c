import { $router } from '@/shell/router';

const NAME = 'RoomTalkScreen';

/** The page of the group room among all that are open. */
export const roomPage = {
  isOpen: (): boolean => $router.isMounted(NAME),
  isInFront: (): boolean => $router.current()?.name === NAME,
  /** Comes back to it from the pages above. */
  show: (): void => void (roomPage.isOpen() && $router.navigate(NAME)),
  /** Closes it together with the pages above. */
  close: (): void => $router.closeWith(NAME),
  /** Closes it alone: the pages above stay, and the way back from them skips it. */
  remove: (): void => (roomPage.isInFront() ? $router.closeWith(NAME) : $router.skip(NAME)),
};

export type RoomPage = typeof roomPage;
