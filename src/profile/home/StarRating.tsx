import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui';

import { starsOf } from './starsOf';

export const StarRating = ({ rating }: { rating: number }) => (
  <View style={styles.row}>
    {starsOf(rating).map((icon, at) => (
      <Icon key={at} icon={icon} size={24} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});
