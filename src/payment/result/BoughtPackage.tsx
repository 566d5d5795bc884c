import { StyleSheet, View } from 'react-native';

import type { PackageInfo } from '@/core/model/paymentRecords';
import { Chip, I18Text } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import { packageTexts } from './packageTexts';

/** What was bought, and for how much. */
export function BoughtPackage({ bought }: { bought: PackageInfo }) {
  const { name, sessions, price, saving } = packageTexts(bought);
  return (
    <View style={styles.row}>
      <View style={styles.start}>
        <I18Text text="Your Package" role="heading" aria-level={2} weight="medium" />
        <I18Text text={name} />
        <I18Text text={sessions} size="xs" color={INK.gray} />
      </View>
      <View style={styles.end}>
        {saving && (
          <View style={styles.saving}>
            <Chip text={saving.share} fill={COLOR.yellow} />
            <I18Text text={saving.before} size="xs" color={INK.gray} style={styles.before} />
          </View>
        )}
        <I18Text text={price} weight="medium" align="right" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  start: { flexShrink: 1, gap: 4 },
  end: { alignItems: 'flex-end', justifyContent: 'flex-end', gap: 4 },
  saving: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  before: { textDecorationLine: 'line-through' },
});
