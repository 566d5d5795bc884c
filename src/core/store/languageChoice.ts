import type { Language } from '@/i18n';

import { api } from '../api';
import { Choice } from '../Choice';
import { expectDone, expectSuccess } from '../http';

/** The language that the learner chose in the app. */
export const languageChoice = new Choice((lang: Language) =>
  expectDone(api.user.updateLanguage(lang), async () => {
    const reply = expectSuccess(await api.user.getInfo());
    return reply.data?.lang === lang ? reply : undefined;
  }),
);
