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
}

export const shownToast = new State<ToastOptions | undefined>(undefined);

/** One toast at a time; the next one takes its place. The host in `ui/` draws it. */
export const $toash = {
  show: (options: ToastOptions): void => shownToast.set({ ...options }),
  hide: (): void => shownToast.set(undefined),
};
