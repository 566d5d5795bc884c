import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useNavigation } from '@react-navigation/native';

import { type BottomSheetRef, TabView } from '@/ui';

import { ListVocabAll } from '../lists/ListVocabAll';
import { ModalPractice } from '../practice/ModalPractice';
import { FloatingBar, FloatingButton } from './FloatingBar';

/** The word book's lists, and what can be done with its words. */
export function TabVocabulary() {
  const navigation = useNavigation();
  const practice = useRef<BottomSheetRef>(null);
  return (
    <View style={styles.page}>
      <TabView look="pills" tabs={[{ key: 'tab1', tx: 'vocabulary.bookmark_tab_home', page: <ListVocabAll /> }]} />
      <FloatingBar>
        <FloatingButton icon="icPlus" tx="vocabulary.addVocab" onPress={() => navigation.navigate('AddVocab')} />
        <FloatingButton tx="vocabulary.practice" onPress={() => practice.current?.present()} />
      </FloatingBar>
      <ModalPractice ref={practice} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 16 } });
