import { StyleSheet, View } from 'react-native';

import type { UIBlock } from '@/core/model/topicRecords';
import { I18Text, Image } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';

type Alerts = NonNullable<UIBlock['alert_config']>['alerts'];

/** What the service wants the learner to know, in its own colours. */
export const DailyWarningView = ({ data }: { data: Alerts }) => (
  <View style={styles.block}>
    {data.map(({ icon, description, color, bg_color: backgroundColor }) => (
      <View key={description} style={[styles.alert, { backgroundColor }]}>
        <Image source={icon} resizeMode="contain" style={styles.icon} />
        <I18Text text={description} size="xs" color={color} numberOfLines={2} style={styles.text} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8, marginHorizontal: SPACE.page, marginBottom: DAILY_SCREEN_GAP },
  alert: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 54, borderRadius: 12, padding: 12 },
  icon: { width: 24, height: 24 },
  text: { flex: 1 },
});
