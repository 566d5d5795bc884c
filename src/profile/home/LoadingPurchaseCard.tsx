import { StyleSheet, View } from 'react-native';

import { PageSkeleton, ShimmerPlaceholder } from '@/ui';

import { Card } from '../rows/Card';

/** The learner's sessions while they are on their way: two counts, and the button below them. */
export const LoadingPurchaseCard = () => (
  <Card>
    <PageSkeleton style={styles.page}>
      <View style={styles.counts}>
        {[0, 1].map((place) => (
          <View key={place} style={styles.count}>
            <ShimmerPlaceholder loading shimmerStyle={styles.text} />
            <ShimmerPlaceholder loading shimmerStyle={styles.number} />
          </View>
        ))}
      </View>
      <ShimmerPlaceholder loading shimmerStyle={styles.button} />
      <ShimmerPlaceholder loading shimmerStyle={styles.text} />
    </PageSkeleton>
  </Card>
);

const styles = StyleSheet.create({
  page: { gap: 20, paddingVertical: 20 },
  counts: { flexDirection: 'row', gap: 12 },
  count: { flex: 1, gap: 12, minHeight: 90 },
  text: { width: '70%', maxWidth: 160, height: 14, margin: 0 },
  number: { width: 56, height: 28, margin: 0 },
  button: { alignSelf: 'center', width: 174, height: 44, margin: 0 },
});
