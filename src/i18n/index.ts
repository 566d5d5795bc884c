export {
  $t,
  appChangeLanguage,
  fetchAllTexts,
  i18n,
  isRTL,
  type Language,
  resources,
  type TranslationKey,
  type TranslationOptions,
  useTranslation,
} from './i18n';
