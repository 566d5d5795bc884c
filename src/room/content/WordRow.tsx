import { StyleSheet, View } from 'react-native';

import type { TopicVocab } from '@/core/model/topicRecords';
import { linesOf } from '@/core/text';
import { BulletText, Collapse, I18Text, Icon, Touch } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

interface WordRowProps {
  word: TopicVocab;
  isOpen: boolean;
  onPress: () => void;
}

/** A word, or a card with more than a word; open it tells what it means in English. */
export function WordRow({ word, isOpen, onPress }: WordRowProps) {
  const isCard = word.type !== 0;
  return (
    <View style={isCard ? styles.card : styles.row}>
      <Touch role="button" aria-expanded={isOpen} onPress={onPress} style={styles.head}>
        <View style={styles.texts}>
          <I18Text weight="medium" color={isCard ? COLOR.dark : undefined}>
            {word.vocabulary}
            {!isCard && <I18Text text={`  ${word.pronunciation}`} size="xs" color={INK.gray} />}
          </I18Text>
          {!isCard && word.meaning ? <I18Text text={word.meaning} color={COLOR.gray[700]} /> : null}
        </View>
        <Icon
          icon="arrowDown"
          size={20}
          color={isCard ? INK.blue : undefined}
          containerStyle={isOpen && styles.turned}
        />
      </Touch>
      <Collapse isOpen={isOpen}>
        <View style={styles.meaning}>
          {linesOf(word.english_meaning).map((line, place) => (
            <BulletText key={place} text={line} />
          ))}
        </View>
      </Collapse>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 2, borderBottomWidth: 1, borderBottomColor: COLOR.gray[200] },
  card: { marginVertical: 6, borderRadius: 12, backgroundColor: COLOR.bluer[100] },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, padding: 8, borderRadius: 12 },
  texts: { flex: 1, gap: 2 },
  turned: { transform: [{ rotate: '180deg' }] },
  meaning: { gap: 6, paddingHorizontal: 8, paddingBottom: 12 },
});
