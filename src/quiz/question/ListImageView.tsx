import { ScrollView, StyleSheet } from 'react-native';

import { toImageURI } from '@/core/toImageURI';
import { Image } from '@/ui';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR } from '@/ui/theme';

export const QUESTION_PADDING = 32;

/** The pictures of a question: one large, or several in a row. */
export function ListImageView({ images }: { images: readonly string[] }) {
  const [first, ...others] = images;
  const { height } = useScreenSize();
  if (!first) return null;
  if (others.length === 0) {
    // The answers stand under it.
    const low = { maxHeight: height * 0.3 };
    return <Image source={toImageURI(first, 512)} resizeMode="contain" style={[styles.single, low]} />;
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.strip}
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
  row: { flexGrow: 0, marginHorizontal: -QUESTION_PADDING },
  strip: { flexGrow: 1, justifyContent: 'center', gap: 12, paddingHorizontal: QUESTION_PADDING },
  picture: { width: 172, height: 115, borderRadius: 8, backgroundColor: COLOR.gray[100] },
});
