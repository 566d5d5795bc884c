import { languageChoice } from '@/core/store/languageChoice';
import { store } from '@/core/store/store';
import { fetchUserMeAction, UserActions } from '@/core/store/userSlice';
import type { Language } from '@/i18n';

/** All texts switch at once, and stay so if the service refuses: that raises its message. */
export async function chooseLanguage(language: Language): Promise<void> {
  store.dispatch(UserActions.changeLang(language));
  if (await languageChoice.save(language)) void store.dispatch(fetchUserMeAction());
}
