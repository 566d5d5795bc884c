import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TopicDetail } from '@/core/model/topicRecords';
import { BulletText, Collapse, Divider, I18Text, Icon, Touch } from '@/ui';
import { COLOR, INK, paint } from '@/ui/theme';

import { answersOf } from './answersOf';
import { DetailSection } from './DetailSection';
import { hasKeySentences } from './hasKeySentences';

/** The questions that the talk follows. One at a time shows what can be said to it. */
export function OutlineView({ topic: { outlines, type } }: { topic: Pick<TopicDetail, 'outlines' | 'type'> }) {
  const [open, setOpen] = useState<number>();
  if (outlines.length === 0 || hasKeySentences(type)) return null;
  return (
    <DetailSection title="Outline">
      <View>
        {outlines.map((outline, index) => {
          const isOpen = index === open;
          const number = isOpen ? paint(INK.green, COLOR.white) : paint(COLOR.gray[200]);
          return (
            <View key={index}>
              <Touch
                role="button"
                aria-expanded={isOpen}
                onPress={() => setOpen(isOpen ? undefined : index)}
                style={styles.row}
              >
                <View style={[styles.number, { backgroundColor: number.backgroundColor }]}>
                  <I18Text text={String(index + 1)} size="xs" weight="medium" color={number.color} />
                </View>
                <I18Text text={outline.question} weight="medium" style={styles.question} />
                <Icon icon="arrowDown" size={20} containerStyle={isOpen && styles.turned} />
              </Touch>
              <Divider />
              <Collapse isOpen={isOpen}>
                <View style={styles.answers}>
                  {answersOf(outline).map(({ text }, place) => (
                    <BulletText key={place} text={text} />
                  ))}
                </View>
              </Collapse>
            </View>
          );
        })}
      </View>
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  number: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  question: { flex: 1, lineHeight: 22 },
  turned: { transform: [{ rotate: '180deg' }] },
  answers: { gap: 8, paddingVertical: 12, paddingStart: 40 },
});
