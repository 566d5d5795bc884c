import { StyleSheet } from 'react-native';

import { $notifier } from '@/core/notices';
import { useAppSelector } from '@/core/store/store';
import { useTranslation } from '@/i18n';
import { Icon, Screen } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { chooseLanguage } from './chooseLanguage';
import { LanguageList } from './LanguageList';

/** The language that the app speaks. */
export default function LanguageScreen() {
  const { t } = useTranslation();
  const current = useAppSelector(({ USER }) => USER.lang);
  return (
    <Screen preset="scroll" contentContainerStyle={styles.page}>
      <LanguageList
        label={t('profile.setting.setting_language')}
        chosen={current}
        pictureOf={({ icon }) => <Icon icon={icon} size={28} />}
        onChoose={(id) => void chooseLanguage(id).catch($notifier.errorMessage)}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { padding: SPACE.page },
});
