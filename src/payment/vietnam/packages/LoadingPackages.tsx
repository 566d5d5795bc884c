import { StyleSheet } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

const CARDS = [0, 1, 2];

/** The shape of the packages that are on their way. */
export const LoadingPackages = () =>
  CARDS.map((card) => <ShimmerPlaceholder key={card} loading shimmerStyle={styles.card} />);

const styles = StyleSheet.create({ card: { height: 96, margin: 0, borderRadius: 16 } });
