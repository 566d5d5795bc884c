import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { SPACE } from '@/ui/layout/space';

import { FloatingBar, FloatingButton } from '../FloatingBar';
import { WordPages } from './WordPages';

/** The word book's lists, and what can be done with its words. */
export function TabVocabulary() {
  const navigation = useNavigation();
  return (
    <WordPages look="pills" barStyle={styles.tabs}>
      {(practise) => (
        <FloatingBar>
          <FloatingButton icon="icPlus" tx="vocabulary.addVocab" onPress={() => navigation.navigate('AddVocab')} />
          <FloatingButton tx="vocabulary.practice" onPress={practise} />
        </FloatingBar>
      )}
    </WordPages>
  );
}

/** In line with the cards. */
const styles = StyleSheet.create({ tabs: { padding: SPACE.page, paddingBottom: 4 } });
