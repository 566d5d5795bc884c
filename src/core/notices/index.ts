export { $alert, type AlertButton, type AlertRequest, alerts } from './alert';
export { $loading, isLoadingShown } from './loading';
export { $notifier, type Notice, shownNotice } from './notifier';
export { $toash, shownToast, type ToastOptions, type ToastType } from './toash';
