/** What opens over a screen and must be gone before the next one comes. */
export interface OpenPopover {
  hide: () => void;
  /** Called by the popover once it has gone, whichever way. */
  withCompletedCallback?: () => void;
}

/** Knows the popover that is to be seen now, so that none is left over the next screen. */
export class UIManager {
  static readonly instance = new UIManager();

  $currentPopover: OpenPopover | undefined;

  /** Several may wait for the same one. They go on in the order in which they came. */
  async waitForClean(): Promise<'OK' | 'Clean and Next'> {
    const popover = this.$currentPopover;
    if (!popover) return 'OK';
    const others = popover.withCompletedCallback;
    await new Promise<void>((resolve) => {
      popover.withCompletedCallback = () => {
        others?.();
        resolve();
      };
      popover.hide();
    });
    return 'Clean and Next';
  }
}
