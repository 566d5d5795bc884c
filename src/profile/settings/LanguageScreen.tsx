import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { $notifier } from '@/core/notices';
import { useAppSelector } from '@/core/store/store';
import { fetchAllTexts, resources, useTranslation } from '@/i18n';
import { I18Text, Icon, Screen, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

import { chooseLanguage } from './chooseLanguage';

/** The language that the app speaks. */
export default function LanguageScreen() {
  const { t } = useTranslation();
  const current = useAppSelector(({ USER }) => USER.lang);
  useEffect(() => void fetchAllTexts(), []);
  return (
    <Screen preset="scroll" contentContainerStyle={styles.page}>
      <View role="radiogroup" aria-label={t('profile.setting.setting_language')} style={styles.list}>
        {Object.values(resources).map(({ id, icon, title }) => (
          <Touch
            key={id}
            role="radio"
            aria-checked={id === current}
            onPress={() => void chooseLanguage(id).catch($notifier.errorMessage)}
            style={[styles.row, id === current && styles.chosen]}
          >
            <Icon icon={icon} size={28} />
            <I18Text text={title} size="md" weight="bold" style={styles.title} />
          </Touch>
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  list: { gap: 12, width: '100%', maxWidth: 640, alignSelf: 'center' },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: COLOR.gray[200],
    borderRadius: 16,
  },
  chosen: { borderColor: COLOR.primary[500], backgroundColor: COLOR.primary[100] },
  title: { flex: 1 },
});
