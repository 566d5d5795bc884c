/*
 * Shows a rating as five stars that are announced as one image, such as "3/5"; a place is filled
 * up to and including the rating, so 0 fills none.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui';

const PLACES = [1, 2, 3, 4, 5];

export const LevelRateStar = ({ star }: { star: number }) => (
  <View role="img" aria-label={`${star}/${PLACES.length}`} style={styles.row}>
    {PLACES.map((place) => (
      <Icon key={place} icon={place <= star ? 'starFill' : 'star'} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 2 },
});
