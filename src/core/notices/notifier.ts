import { isSessionOver, messageOf } from '../http/ApiError';
import { session } from '../session/session';
import { State } from '../State';
import { shownToast } from './toash';

export interface Notice {
  look: 'error' | 'alert' | 'success';
  title: string;
  description: string;
  /** Milliseconds. */
  duration: number;
}

const SHOWS_FOR_MS = 3000;

export const shownNotice = new State<Notice | undefined>(undefined);

const show =
  (look: Notice['look']) =>
  (title: string, description = '', duration = SHOWS_FOR_MS): void => {
    // Some refusals are told in a toast whoever has asked: whoever has asked tells them, too.
    if (shownToast.get()?.text1 !== title) shownNotice.set({ look, title, description, duration });
  };

/** The banner below the status bar. The host in `ui/` draws it. */
export const $notifier = {
  error: show('error'),
  alert: show('alert'),
  success: show('success'),
  errorMessage(error: unknown, duration?: number): void {
    if (!isSessionOver(error)) show('error')(messageOf(error), '', duration);
  },
  hide: (): void => shownNotice.set(undefined),
  /** Takes back what isn't true any more. */
  drop(title: string): void {
    if (shownNotice.get()?.title === title) $notifier.hide();
  },
};

// What a learner has done is not for the next one to read. An error may say why the session is over.
session.onEnd(() => {
  if (shownNotice.get()?.look !== 'error') $notifier.hide();
});
