import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type Language, useTranslation } from '@/i18n';
import { getAppLanguage } from '@/platform/storage';
import { Divider, Flag, Header, Screen } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { chooseLanguage } from '../settings/chooseLanguage';
import { LanguageList } from '../settings/LanguageList';
import { flagCountry } from './flagCountry';

/** The older menu's own page for the language. */
export default function SelectLanguageScreen() {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<string | undefined>(getAppLanguage);
  const choose = (language: Language) => {
    setChosen(language);
    // What was chosen holds on this device, whatever the service says.
    chooseLanguage(language).catch(() => undefined);
  };
  return (
    <View style={styles.frame}>
      <Header title={t('menu.displayLanguage')} />
      <Divider />
      <Screen preset="scroll" safeAreaEdges={['bottom']} contentContainerStyle={styles.page}>
        <LanguageList
          label={t('menu.displayLanguage')}
          chosen={chosen}
          pictureOf={({ id }) => <Flag country={flagCountry[id]} size={24} />}
          onChoose={choose}
        />
      </Screen>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: COLOR.white },
  page: { padding: SPACE.page },
});
