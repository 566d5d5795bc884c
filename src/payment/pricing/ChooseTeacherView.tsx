import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

import { ChoicePair } from './ChoicePair';
import { TeacherPricing } from './enums';
import { isEmpty } from './plans';
import { StepCard } from './StepCard';
import { usePricingContext } from './usePricingContext';

const TEACHERS = [
  { value: TeacherPricing.NATIVE, text: 'Natives', icon: 'native' },
  { value: TeacherPricing.FILIPINO, text: 'Filipinos', icon: 'phillipines' },
] as const;

const TITLE = 'Choose teacher';

/** Each kind of teacher has plans of its own. */
export function ChooseTeacherView({ index }: { index: number }) {
  const { allPackages, teacher, setTeacher } = usePricingContext();
  if (isEmpty(allPackages)) {
    return (
      <StepCard index={index} title={TITLE}>
        <View style={styles.row}>
          <ShimmerPlaceholder loading style={styles.half} shimmerStyle={styles.coming} />
          <ShimmerPlaceholder loading style={styles.half} shimmerStyle={styles.coming} />
        </View>
      </StepCard>
    );
  }
  return <ChoicePair index={index} title={TITLE} options={TEACHERS} value={teacher} onPick={setTeacher} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  coming: { height: 56, margin: 0, borderRadius: 14 },
});
