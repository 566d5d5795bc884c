import { store } from '@/core/store/store';
import { appChangeLanguage } from '@/i18n';
import { device } from '@/platform/device';

let applied: string | undefined;

function apply(): void {
  const wanted = store.getState().USER.lang || device.localeTag;
  if (wanted === applied) return;
  applied = wanted;
  appChangeLanguage(wanted);
}

/** The learner's language, or the device's: now, and whenever the learner's changes. */
export function followLanguage(): void {
  apply();
  store.subscribe(apply);
}
