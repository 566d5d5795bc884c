import type { Language } from '@/i18n';

import { api } from '../api';
import { Choice } from '../Choice';
import { expectSuccess } from '../http';

/** The language that the learner chose in the app. */
export const languageChoice = new Choice(async (lang: Language) => expectSuccess(await api.user.updateLanguage(lang)));
