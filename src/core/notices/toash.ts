import { session } from '../session/session';
import { State } from '../State';

/** The layouts that the toast host in `ui/` knows. */
export type ToastType =
  | 'success'
  | 'error'
  | 'raised'
  | 'requireInvite'
  | 'notification'
  | 'chat'
  | 'update'
  | 'updateRequest';

/** What single layouts show or call besides the texts. */
interface ToastProps {
  /** Address of a picture. */
  avatar?: string;
  name?: string;
  onAccept?: () => void;
  onReject?: () => void;
  /** Something is under way. */
  progress?: boolean;
  uuid?: string;
}

export interface ToastOptions {
  type?: ToastType;
  text1?: string;
  text2?: string;
  position?: 'top' | 'bottom';
  autoHide?: boolean;
  /** Milliseconds. */
  visibilityTime?: number;
  bottomOffset?: number;
  onPress?: () => void;
  props?: ToastProps;
  /** The user id of whoever a question is about. */
  about?: number;
}

export const shownToast = new State<ToastOptions | undefined>(undefined);

/** While a question shows, the next ones wait, and of all other toasts the newest. */
let questions: ToastOptions[] = [];
let waiting: ToastOptions | undefined;

/** They say why somebody was signed out, or speak of the app itself. Anything else is for the learner alone to read. */
const OUTLIVING: readonly (ToastType | undefined)[] = ['error', 'update', 'updateRequest'];

const isQuestion = (toast: ToastOptions | undefined): boolean => toast?.type === 'requireInvite';

/** One toast at a time. The next one takes its place, but waits for a question. The host in `ui/` draws it. */
export const $toash = {
  show(options: ToastOptions): void {
    const toast = { ...options };
    if (!isQuestion(shownToast.get())) shownToast.set(toast);
    else if (isQuestion(toast)) questions.push(toast);
    else waiting = toast;
  },
  hide(): void {
    const next = questions.shift() ?? waiting;
    if (!isQuestion(next)) waiting = undefined;
    shownToast.set(next);
  },
  /** Takes back what isn't true any more, or can be read in a better place. */
  drop(text: string): void {
    if (waiting?.text1 === text) waiting = undefined;
    if (shownToast.get()?.text1 === text) $toash.hide();
  },
  /** Takes back all questions, or those about one user. */
  withdrawQuestions(about?: number): void {
    const isOver = (toast?: ToastOptions) => isQuestion(toast) && (about === undefined || toast?.about === about);
    questions = questions.filter((question) => !isOver(question));
    if (isOver(shownToast.get())) $toash.hide();
  },
};

session.onEnd(() => {
  questions = [];
  if (!OUTLIVING.includes(waiting?.type)) waiting = undefined;
  if (!OUTLIVING.includes(shownToast.get()?.type)) $toash.hide();
});
