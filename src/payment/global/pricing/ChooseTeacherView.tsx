/*
 * Asks which kind of teacher is wanted, and reads and writes the answer in the pricing context.
 */
import { ChoicePair } from './ChoicePair';
import { TeacherPricing } from './enums';
import { usePricingContext } from './usePricingContext';

/**
 * `as const` keeps the icon names literal, as the type of `ChoicePair` options demands.
 */
const TEACHERS = [
  { value: TeacherPricing.NATIVE, text: 'Natives', icon: 'native' },
  { value: TeacherPricing.FILIPINO, text: 'Filipinos', icon: 'phillipines' },
] as const;

/** Each kind of teacher has plans of its own. */
export function ChooseTeacherView({ index }: { index: number }) {
  const { teacher, setTeacher } = usePricingContext();
  return <ChoicePair index={index} title="Choose teacher" options={TEACHERS} value={teacher} onPick={setTeacher} />;
}
