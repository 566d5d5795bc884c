import { session } from '../session/session';
import { State } from '../State';
import { $toash } from './toash';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertRequest {
  title: string;
  message: string;
  buttons: AlertButton[];
  canWait: boolean;
}

/** Waiting alerts, the shown one first: unlike a toast, none may be lost. */
export const alerts = new State<readonly AlertRequest[]>([]);

const show =
  (canWait: boolean) =>
  (title: string, message = '', buttons: AlertButton[] = [{ text: 'OK' }]): void => {
    $toash.drop(message || title);
    alerts.set([...alerts.get(), { title, message, buttons, canWait }]);
  };

/** A question or a message that the learner must answer. The host in `ui/` draws it, the same on phones and in browsers. */
export const $alert = {
  show: show(false),
  /** For a question that comes by itself: a call and its lesson go first. */
  suggest: show(true),
  close: (): void => alerts.set(alerts.get().slice(1)),
  /** Takes away what can wait, unanswered. `later` gets the way to bring it back. */
  giveWay(later: (comeBack: () => void) => void): void {
    const waiting = alerts.get().filter(({ canWait }) => canWait);
    if (waiting.length === 0) return;
    alerts.set(alerts.get().filter(({ canWait }) => !canWait));
    later(() => alerts.set([...alerts.get(), ...waiting]));
  },
};

// The next learner is not asked.
session.onEnd(() => alerts.set([]));
