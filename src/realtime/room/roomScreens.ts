import { wait } from '@/core/wait';
import { shownModal } from '@/shell/modal/appModal';
import { $router, UIManager } from '@/shell/router';

const LOOKS_EVERY_MS = 300;
/** A screen whose code has not come by then shows by itself that it is late. */
const WAITS_FOR_CODE_MS = 3000;

/** Drawing a room keeps the browser from connecting the voices. They come first: this is too short to be noticed. */
const VOICE_FIRST_FOR_MS = 150;

export interface ScreenCode {
  search: () => Promise<unknown>;
  room: () => Promise<unknown>;
}

/** `app/` hands it in. */
let code: ScreenCode = { search: async () => undefined, room: async () => undefined };

const fetched = (load: () => Promise<unknown>) => Promise.race([load(), wait(WAITS_FOR_CODE_MS)]);

/** The screens that belong to a room, as the room itself moves between them. `isWanted` is asked again before one opens. */
export const roomScreens = {
  isInRoom: $router.isInRoom,

  showWith: (screens: ScreenCode): void => void (code = screens),

  /** A room may come: by then the screens should be at hand. */
  prepare: (): void => void Promise.all([code.search(), code.room()]),

  async showSearch(isWanted: () => boolean): Promise<void> {
    await fetched(code.search);
    if (isWanted()) $router.push('SearchRoom');
  },

  hideSearch(): void {
    if ($router.current()?.name === 'SearchRoom') $router.pop();
  },

  /** The room takes the place of everything above the tabs in one step, so that nothing flashes up between. */
  async showRoom(isWanted: () => boolean): Promise<void> {
    await Promise.all([fetched(code.room), UIManager.instance.waitForClean(), wait(VOICE_FIRST_FOR_MS)]);
    while (isWanted() && !$router.ref.isReady()) await wait(LOOKS_EVERY_MS);
    if (!isWanted() || $router.isInRoom()) return;
    const root = $router.ref.getRootState();
    const [tabs] = root?.routes ?? [];
    if (root && tabs) $router.ref.resetRoot({ ...root, index: 1, routes: [tabs, { name: 'Room', key: 'Room' }] });
  },

  /** The end of the last lesson is still on screen: the new one takes its place. */
  replaceRoom: (): void => $router.replace('Room'),

  /** The question whether the learner really wants to leave. */
  hideDialog: (): void => shownModal.set(undefined),

  leave(): void {
    if ($router.canExitApp()) $router.popToRoot();
  },
};
