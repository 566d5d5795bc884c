import { StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text, Icon, Picker } from '@/ui';
import { INK } from '@/ui/theme';

import { type Language, LANGUAGES, languageOf } from './languages';

interface LanguagePickerProps {
  language?: Language;
  /** The one on the other side. */
  except?: Language;
  onPick: (language: Language) => void;
}

export function LanguagePicker({ language, except, onPick }: LanguagePickerProps) {
  const { t } = useTranslation();
  const options = LANGUAGES.filter(({ code }) => code !== except?.code);
  return (
    <Picker
      label={t('menu.language')}
      options={options.map(({ code, name }) => ({ value: code, label: name }))}
      value={language?.code}
      onPick={(code) => onPick(languageOf(code) as Language)}
      style={styles.anchor}
    >
      <I18Text text={language?.name} weight="medium" color={INK.blue} numberOfLines={1} style={styles.name} />
      <Icon icon="arrowdown" size={16} color={INK.blue} />
    </Picker>
  );
}

const styles = StyleSheet.create({
  anchor: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1, minHeight: 44 },
  name: { flexShrink: 1 },
});
