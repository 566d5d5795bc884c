import { StyleSheet, View } from 'react-native';

import { LESSON_MINUTES } from '@/core/dates/labels';
import { Divider, I18Text } from '@/ui';

/** What the offered lesson costs. */
export const Price = ({ price }: { price: string }) => (
  <>
    <View style={styles.line}>
      <I18Text tx="global.minLesson" txOptions={{ value: LESSON_MINUTES }} />
      <I18Text text={price} weight="medium" />
    </View>
    <Divider />
    <View style={styles.line}>
      <I18Text text="Total" weight="medium" />
      <I18Text text={price} size="xl" weight="bold" />
    </View>
  </>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
