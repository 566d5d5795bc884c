/*
 * Asks for the length of a session, and keeps the answer in the pricing context.
 */
import { ChoicePair } from './ChoicePair';
import { TimePricing } from './enums';
import { usePricingContext } from './usePricingContext';

/**
 * Built once on loading, one answer per length, in the order of the enum.
 */
const TIMES = Object.values(TimePricing).map((value) => ({ value, text: `${value} mins / session` }));

/** How long a session lasts. */
export function ChooseTimeView({ index }: { index: number }) {
  const { time, setTime } = usePricingContext();
  return <ChoicePair index={index} title="Choose time" options={TIMES} value={time} onPick={setTime} />;
}
