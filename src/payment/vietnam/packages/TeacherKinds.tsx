import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text, Icon, type IconName, ShimmerPlaceholder } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import { ChoiceCard } from '../../sale/ChoiceCard';
import { type PackageView, showsNative } from './packageChoice';
import { usePaymentContext } from './usePaymentContext';

interface TeacherKindsProps {
  view: PackageView;
  onPick: (isNative: boolean) => void;
}

/** Whom one can learn with. */
export function TeacherKinds({ view, onPick }: TeacherKindsProps) {
  const { t } = useTranslation();
  const { allPackages, isLoading } = usePaymentContext();
  const isNative = showsNative(allPackages, view);
  if (isLoading) {
    return (
      <View style={styles.kinds}>
        <ShimmerPlaceholder loading style={styles.third} shimmerStyle={styles.coming} />
        <ShimmerPlaceholder loading style={styles.third} shimmerStyle={styles.coming} />
      </View>
    );
  }
  const card = (icon: IconName, kind: string, isChosen: boolean, pick: () => void) => (
    <ChoiceCard isChosen={isChosen} onPress={pick} style={[styles.third, styles.kind, isChosen && styles.chosen]}>
      <Icon icon={icon} size={28} />
      <I18Text
        text={`${t('common.teacher')}\n${kind}`}
        size="xs"
        weight="medium"
        color={isChosen ? INK.orange : COLOR.gray[900]}
        style={styles.name}
      />
    </ChoiceCard>
  );
  return (
    <View role="radiogroup" aria-label={t('mod.selectMod')} style={styles.kinds}>
      {allPackages.nonNative.length > 0 && card('phillipines', 'Philipines', !isNative, () => onPick(false))}
      {allPackages.native.length > 0 && card('native', 'Native', isNative, () => onPick(true))}
    </View>
  );
}

const GAP = 8;

const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  /** Of the row, less its gaps; on a narrow phone as wide as its words. */
  third: { flexBasis: '33.3%', flexShrink: 1, minWidth: 120 },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56, padding: 8 },
  chosen: { backgroundColor: COLOR.primary[100] },
  name: { flexShrink: 1 },
  coming: { height: 56, margin: 0, borderRadius: 14 },
});
