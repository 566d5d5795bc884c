import { ScrollView, StyleSheet, View } from 'react-native';

import { toImageURI } from '@/core/toImageURI';
import { Image } from '@/ui';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR } from '@/ui/theme';

import { useQuestionPadding } from '../quizLayout';

/** What a question of two lines and its answers take on a phone, with all that stands around them. */
const REST = 490;
/** A smaller picture can't be told from others. */
const LEAST = 88;

/** The pictures of a question: one large, or several in a row. */
export function ListImageView({ images }: { images: readonly string[] }) {
  const [first, ...others] = images;
  const { height } = useScreenSize();
  const padding = useQuestionPadding();
  if (!first) return null;
  if (others.length === 0) {
    // Answers below it have to be in view, with a verdict below them.
    const low = { maxHeight: Math.min(height * 0.25, Math.max(LEAST, height - REST)) };
    return <Image source={toImageURI(first, 512)} resizeMode="contain" style={[styles.single, low]} />;
  }
  if (others.length === 1) {
    return (
      <View style={styles.pair}>
        {images.map((address, place) => (
          <Image key={place} source={address} resizeMode="contain" style={[styles.picture, styles.half]} />
        ))}
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.row, { marginHorizontal: -padding }]}
      contentContainerStyle={[styles.strip, { paddingHorizontal: padding }]}
    >
      {images.map((address, place) => (
        <Image key={place} source={address} resizeMode="contain" style={styles.picture} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  single: { width: '100%', height: 300 },
  /** Up to the edges of the card, so that one sees where more of them are. */
  row: { flexGrow: 0 },
  strip: { flexGrow: 1, justifyContent: 'center', gap: 12 },
  /** Two have to be compared: both are in view on every phone. */
  pair: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  half: { flexShrink: 1 },
  picture: { width: 172, height: 115, borderRadius: 8, backgroundColor: COLOR.gray[100] },
});
