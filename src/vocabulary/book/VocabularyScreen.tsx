import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { Icon, MainButton, Screen } from '@/ui';
import { $styles, COLOR } from '@/ui/theme';

import { Floating } from '../FloatingBar';
import { useBackIcon } from './useBackIcon';
import { WordPages } from './WordPages';

/** The older word book: its lists of words only. */
export function VocabularyScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const add = () => navigation.navigate('AddVocab');
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <WordPages
        left={useBackIcon()}
        right={<Icon icon="add" accessibilityLabel={t('vocabulary.addVocab')} onPress={add} />}
        barStyle={styles.header}
      >
        {(practise) => (
          <Floating>
            <MainButton tx="vocabulary.bookmark_train_vocabulary" onPress={practise} style={styles.practise} />
          </Floating>
        )}
      </WordPages>
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: COLOR.white },
  practise: { ...$styles.shadowAll, alignSelf: 'center', paddingHorizontal: 24 },
});
