import { useState } from 'react';

import { $t } from '@/i18n';

import { api } from './api';
import { useUserInfo } from './store/accessors';
import { useTask } from './useTask';

/** Some texts in the learner's own language, once asked for. There are none until at least one could be translated. */
export function useMachineTranslation(texts: readonly string[]) {
  const language = useUserInfo()?.lang || 'vi';
  const [translations, setTranslations] = useState<readonly string[]>();
  const { isBusy, run } = useTask(async () => {
    const found = await Promise.all(texts.map((text) => api.common.autoDetectTranslate(text, language)));
    const translated = found.map((segments) => [...segments].join(''));
    if (!translated.some(Boolean)) throw new Error($t('internet.unknown-error'));
    setTranslations(translated);
  });
  return { translations, isBusy, translate: () => void run() };
}
