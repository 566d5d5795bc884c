import { ScrollView, StyleSheet } from 'react-native';

import { toImageURI } from '@/core/toImageURI';
import { Image } from '@/ui';
import { useScreenSize } from '@/ui/layout/useScreenSize';

/** The pictures of a question: one large, or several in a row. */
export function ListImageView({ images }: { images: readonly string[] }) {
  const [first, ...others] = images;
  const { height } = useScreenSize();
  if (!first) return null;
  if (others.length === 0) {
    return <Image source={toImageURI(first, 512)} resizeMode="contain" style={[styles.single, { maxHeight: height * 0.4 }]} />;
  }
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.row} contentContainerStyle={styles.strip}>
      {images.map((address, place) => (
        <Image key={place} source={address} resizeMode="contain" style={styles.picture} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  single: { width: '100%', height: 300 },
  row: { flexGrow: 0 },
  strip: { flexGrow: 1, justifyContent: 'center', gap: 12 },
  picture: { width: 172, height: 115, borderRadius: 8 },
});
