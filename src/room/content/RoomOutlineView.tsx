import { useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';

import type { TopicOutline } from '@/core/model/topicRecords';
import { BulletText, I18Text } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';

import { guidedPlace, type SelectedGuide } from './guidedPlace';
import { FRAME, OutlineNumbers } from './OutlineNumbers';
import { OutlinePicture } from './OutlinePicture';
import { usePicture } from './usePicture';

interface RoomOutlineViewProps {
  outlines: readonly TopicOutline[];
  /** Each new one leads to its question, also to the same as before. */
  guide?: SelectedGuide;
}

/** Of the height: what can be said stays in sight below it, also in a group room's low panel. */
const PICTURE = 0.5;
/** Of a high panel it may take all but so much. */
const TEXTS = 220;
/** Of the height, for the questions' numbers. */
const NUMBERS = 0.9;
const GAP = 12;
/** What a question with a short answer needs, and two numbers beside it. */
const WORDS = 100;
/** With so much more, words are larger: a phone in a lesson stands further away. */
const ROOM = 60;
/** In a panel as high as this words can be read from a desk, where a tablet stands. */
const HIGH = 500;
const WORD_SIZES = {
  near: { question: 'lg', answer: { size: 'sm' } },
  far: { question: 'xl', answer: { size: 'md' } },
  desk: { question: 33, answer: { size: 25, lineHeight: 32 } },
} as const;
/** Width to height of a panel in which answers stand beside the picture. */
const LOW = 1.5;
/** In a narrower one they would have a word a line there. */
const WIDE = 560;

/** The questions of a talk by their numbers; the selected one with its picture and what can be said to it. */
export function RoomOutlineView({ outlines, guide }: RoomOutlineViewProps) {
  // What the teacher pointed at may belong to an earlier topic.
  const [selected, select] = useState<number | undefined>(() => guidedPlace(outlines, guide, 0) ?? 0);
  const [lastGuide, setLastGuide] = useState(guide);
  if (guide !== lastGuide) {
    setLastGuide(guide);
    select(guidedPlace(outlines, guide, selected));
  }
  /** Without the frame. */
  const [size, setSize] = useState<{ width: number; height: number }>();
  const outline = selected === undefined ? undefined : outlines[selected];
  const address = outline?.image ?? '';
  const { aspectRatio } = usePicture(address);
  // An upright phone has no width to give away: there the picture takes all of it, below the numbers.
  const rest = size ? size.height - size.width / aspectRatio - GAP : 0;
  const isBelow = !isTablet && rest > WORDS;
  const isFar = isTablet || rest > WORDS + ROOM;
  const isDesk = isTablet && size !== undefined && size.height > HIGH;
  const words = WORD_SIZES[isDesk ? 'desk' : isFar ? 'far' : 'near'];
  const isBeside = isTablet && size !== undefined && size.width > Math.max(WIDE, size.height * LOW);
  const most = size && Math.max(size.height * PICTURE, size.height - TEXTS);
  const room = isBelow ? { width: size?.width } : { maxHeight: most };
  const picture = address !== '' && size && <OutlinePicture address={address} {...room} />;
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSize({ width: layout.width - 2 * FRAME, height: layout.height - 2 * FRAME });
  return (
    <View onLayout={measure} style={styles.page}>
      <View style={[styles.questions, !isBelow && styles.fill]}>
        <OutlineNumbers
          outlines={outlines}
          selected={selected}
          onSelect={select}
          maxHeight={size && size.height * NUMBERS}
        />
        {outline && (
          <ScrollView key={outline.id} bounces={false} style={styles.fill} contentContainerStyle={styles.outline}>
            <I18Text text={outline.question} role="heading" size={words.question} weight="medium" />
            <View style={isBeside ? styles.beside : styles.outline}>
              {!isBelow && picture && <View style={isBeside && styles.most}>{picture}</View>}
              <View style={[styles.outline, isBeside && styles.rest]}>
                {outline.answer_1.map((answer, place) => (
                  <BulletText key={place} text={answer} {...words.answer} />
                ))}
              </View>
            </View>
          </ScrollView>
        )}
      </View>
      {isBelow && picture}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: GAP, padding: FRAME },
  questions: { flexDirection: 'row', flexShrink: 1, minHeight: 0, gap: GAP },
  fill: { flex: 1 },
  outline: { gap: GAP },
  beside: { flexDirection: 'row', gap: 2 * GAP },
  most: { flex: 3 },
  rest: { flex: 2 },
});
