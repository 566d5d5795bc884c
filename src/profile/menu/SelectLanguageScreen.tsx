import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { fetchAllTexts, type Language, resources, useTranslation } from '@/i18n';
import { getAppLanguage } from '@/platform/storage';
import { Divider, Flag, Header, I18Text, Screen, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

import { chooseLanguage } from '../settings/chooseLanguage';
import { flagCountry } from './flagCountry';

/** The older menu's own page for the language. */
export default function SelectLanguageScreen() {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<string | undefined>(getAppLanguage);
  useEffect(() => void fetchAllTexts(), []);
  const choose = (language: Language) => {
    setChosen(language);
    // What was chosen holds on this device, whatever the service says.
    chooseLanguage(language).catch(() => undefined);
  };
  return (
    <View style={styles.frame}>
      <Header title={t('menu.displayLanguage')} />
      <Divider />
      <Screen preset="scroll" safeAreaEdges={['bottom']}>
        <View role="radiogroup" aria-label={t('menu.displayLanguage')} style={styles.list}>
          {Object.values(resources).map(({ id, title }) => (
            <Touch
              key={id}
              role="radio"
              aria-checked={id === chosen}
              onPress={() => choose(id)}
              style={[styles.card, id === chosen && styles.chosen]}
            >
              <Flag country={flagCountry[id]} size={24} />
              <I18Text text={title} style={styles.title} />
            </Touch>
          ))}
        </View>
      </Screen>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: COLOR.white },
  list: { gap: 12, width: '100%', maxWidth: 640, alignSelf: 'center', padding: 16 },
  card: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1.5,
    borderColor: COLOR.gray[200],
    borderRadius: 16,
  },
  chosen: { borderColor: COLOR.primary[500] },
  title: { flex: 1 },
});
