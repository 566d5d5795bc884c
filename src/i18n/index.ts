export {
  $t,
  appChangeLanguage,
  fetchAllTexts,
  i18n,
  type Language,
  resources,
  type TranslationKey,
  type TranslationOptions,
  useTranslation,
} from './i18n';
export { isRTL } from './isRTL';
