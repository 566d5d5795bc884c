import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Icon, type IconName } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { COLOR } from '@/ui/theme';

const BENEFITS: readonly [icon: IconName, tx: TranslationKey][] = [
  ['benefitTeacher', 'payment.one_teacher_student'],
  ['timecirle', 'payment.session'],
  ['benefit247', 'payment.no_booking'],
  ['benefitQualifiedTeacher', 'payment.teacher'],
  ['benefitTopic', 'payment.topic'],
];

/** What comes with every package. */
export const HeaderInfoView = () => (
  <View style={styles.band}>
    <View style={[paddedColumn, styles.benefits]}>
      <I18Text tx="payment.benefit" role="heading" aria-level={1} size="xl" weight="bold" style={styles.title} />
      {BENEFITS.map(([icon, tx]) => (
        <View key={tx} style={styles.benefit}>
          {/* All others bring a disc of their own. */}
          {icon === 'timecirle' ? (
            <Icon icon={icon} size={22} color={COLOR.primary[500]} containerStyle={styles.disc} />
          ) : (
            <Icon icon={icon} size={DISC} />
          )}
          <I18Text tx={tx} size={15} weight="medium" style={styles.text} />
        </View>
      ))}
      <View style={styles.benefit} />
    </View>
  </View>
);

const DISC = 34;

const styles = StyleSheet.create({
  band: { paddingBottom: 16, backgroundColor: COLOR.primary[100] },
  /** One below the other on a phone, three in a row where there is room. An empty one fills the last row. */
  benefits: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  title: { width: '100%', marginBottom: 8 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 10, flexGrow: 1, flexShrink: 1, flexBasis: 220 },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: COLOR.white,
  },
  text: { flex: 1, paddingVertical: 9 },
});
