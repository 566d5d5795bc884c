import { ChoicePair } from './ChoicePair';
import { TimePricing } from './enums';
import { usePricingContext } from './PricingProvider';

const TIMES = Object.values(TimePricing).map((value) => ({ value, text: `${value} mins / session` }));

/** How long a session lasts. All plans on sale have the same length, so no page asks for it yet. */
export function ChooseTimeView({ index }: { index: number }) {
  const { time, setTime } = usePricingContext();
  return <ChoicePair index={index} title="Choose time" options={TIMES} value={time} onPick={setTime} />;
}
