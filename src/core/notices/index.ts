export { $alert, type AlertButton, alerts } from './alert';
export { $loading, isLoadingShown } from './loading';
export { $notifier, shownNotice } from './notifier';
export { $toash, shownToast, type ToastOptions, type ToastType } from './toash';
