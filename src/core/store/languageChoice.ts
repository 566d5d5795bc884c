import type { Language } from '@/i18n';

import { api } from '../api';
import { Choice } from '../Choice';
import { expectSuccess } from '../http';
import { write } from '../write';

/** The language that the learner chose in the app. */
export const languageChoice = new Choice<Language>(
  write(api.user.updateLanguage, {
    find: async (lang) => expectSuccess(await api.user.getInfo()).data?.lang === lang,
  }),
);
