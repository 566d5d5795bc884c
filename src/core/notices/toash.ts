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
export interface ToastProps {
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

/** What waits for a question to be answered: further questions, and the last of everything else. */
let questions: ToastOptions[] = [];
let news: ToastOptions | undefined;

const isQuestion = (toast: ToastOptions | undefined): boolean => toast?.type === 'requireInvite';

/** One toast at a time; the next one takes its place, unless it asks something. The host in `ui/` draws it. */
export const $toash = {
  show(options: ToastOptions): void {
    const toast = { ...options };
    if (!isQuestion(shownToast.get())) shownToast.set(toast);
    else if (isQuestion(toast)) questions.push(toast);
    else news = toast;
  },
  hide(): void {
    const next = questions.shift() ?? news;
    if (!isQuestion(next)) news = undefined;
    shownToast.set(next);
  },
  /** What was asked no longer counts: all of it, or what was about one user. */
  withdrawQuestions(about?: number): void {
    const isOver = (toast?: ToastOptions) => isQuestion(toast) && (about === undefined || toast?.about === about);
    questions = questions.filter((question) => !isOver(question));
    if (isOver(shownToast.get())) $toash.hide();
  },
};

session.onEnd(() => $toash.withdrawQuestions());
