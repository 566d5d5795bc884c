import { useCallback, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { TopicVocab } from '@/core/model/topicRecords';
import { LongList } from '@/ui';
import type { LongListRef } from '@/ui/list';
import { prefersStillness } from '@/ui/motion/prefersStillness';

import { FRAME } from './OutlineNumbers';
import { WordRow } from './WordRow';

/** The words of the lesson. One at a time shows what it means, in the middle of the view. */
export function RoomVocabView({ vocabs }: { vocabs: readonly TopicVocab[] }) {
  const list = useRef<LongListRef>(null);
  const [openId, setOpenId] = useState<number>();
  const press = useCallback((id: number, index: number) => {
    setOpenId((now) => (now === id ? undefined : id));
    list.current?.scrollToIndex({ index, animated: !prefersStillness(), viewPosition: 0.5 });
  }, []);
  return (
    <LongList
      ref={list}
      data={vocabs}
      extraData={openId}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <WordRow word={item} isOpen={item.id === openId} onPress={() => press(item.id, index)} />
      )}
      style={styles.list}
      contentContainerStyle={styles.words}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  words: { padding: FRAME },
});
