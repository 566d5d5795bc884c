/*
 * Renders a numbered step whose answers form one radio group, each as a card with an optional
 * icon. It keeps no choice itself: the owner passes `value` and gets the picked one through
 * `onPick`.
 */
import { StyleSheet, View } from 'react-native';

import { I18Text, Icon, type IconName } from '@/ui';

import { ChoiceCard } from '../../sale/ChoiceCard';
import { StepCard } from './StepCard';

/**
 * Values are compared with `===`, so objects would have to be the same ones. The texts serve as
 * keys and have to differ from each other.
 */
interface ChoicePairProps<Value> {
  index: number;
  title: string;
  options: readonly { value: Value; text: string; icon?: IconName }[];
  value?: Value;
  onPick: (value: Value) => void;
}

/** A step with short answers, side by side. */
export const ChoicePair = <Value,>({ index, title, options, value: chosen, onPick }: ChoicePairProps<Value>) => (
  <StepCard index={index} title={title}>
    <View role="radiogroup" aria-label={title} style={styles.row}>
      {options.map(({ value, text, icon }) => (
        <ChoiceCard key={text} isChosen={value === chosen} onPress={() => onPick(value)} style={styles.choice}>
          {icon && <Icon icon={icon} size={28} />}
          <I18Text text={text} weight="medium" align="center" style={styles.text} />
        </ChoiceCard>
      ))}
    </View>
  </StepCard>
);

/**
 * Two answers with their gap need 112 + 12 + 112 = 236; in a narrower row the second one wraps and
 * grows to the full width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  choice: {
    flexGrow: 1,
    /** Below each other in a zoomed window. */
    flexBasis: 112,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 56,
    paddingHorizontal: 8,
    paddingVertical: 12,
  },
  text: { flexShrink: 1 },
});
