import type { ToastOptions } from '@/core/notices';

import { toastConfig } from './toasts/toastConfig';

export default function ToastLayout({ toast }: { toast: ToastOptions }) {
  return toastConfig[toast.type ?? 'success'](toast);
}
