import { type ComponentProps, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { type BottomSheetRef, TabView } from '@/ui';

import { GROUND } from '../ground';
import { ListVocabAll } from '../lists/ListVocabAll';
import { ListVocabSaved } from '../lists/ListVocabSaved';
import { ListVocabTopic } from '../lists/ListVocabTopic';
import { ModalPractice } from '../practice/ModalPractice';

const TABS = [
  { key: 'tab1', tx: 'vocabulary.bookmark_tab_home', page: <ListVocabAll /> },
  { key: 'tab2', tx: 'vocabulary.bookmark_tab_category', page: <ListVocabTopic /> },
  { key: 'tab3', tx: 'vocabulary.bookmark_tab_remember', page: <ListVocabSaved /> },
] as const;

interface WordPagesProps extends Omit<ComponentProps<typeof TabView>, 'tabs'> {
  /** Floats over the lists, and can open the choice of practices. */
  children: (practise: () => void) => ReactNode;
}

/** The lists of the learner's words. */
export function WordPages({ children, ...tabs }: WordPagesProps) {
  const practice = useRef<BottomSheetRef>(null);
  return (
    <View style={styles.page}>
      {children(() => practice.current?.present())}
      <TabView {...tabs} tabs={TABS} />
      <ModalPractice ref={practice} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: GROUND } });
