import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { Flag } from '../flag/Flag';
import { Icon } from '../icons';
import { SPACE } from '../layout/space';
import { I18Text } from '../text/I18Text';
import { INK } from '../theme';
import { Touch } from '../touch/Touch';
import type { Option } from './options';

interface OptionRowProps<Value> {
  option: Option<Value>;
  isChosen: boolean;
  onPick: (value: Value) => void;
}

/** Two lines of a long label have room in it. */
export const ROW_HEIGHT = 48;

export const OptionRow = memo(function OptionRow<Value>({ option, isChosen, onPick }: OptionRowProps<Value>) {
  const { value, label, icon, flag, detail, testID } = option;
  return (
    <Touch role="radio" aria-checked={isChosen} testID={testID} onPress={() => onPick(value)} style={styles.row}>
      {icon && <Icon icon={icon} size={24} />}
      {flag && <Flag country={flag} size={24} />}
      <I18Text text={label} weight={isChosen ? 'medium' : 'normal'} numberOfLines={2} style={styles.label} />
      {detail !== undefined && <I18Text text={detail} color={INK.gray} />}
      {isChosen && <Icon icon="check" size={20} />}
    </Touch>
  );
}) as <Value>(props: OptionRowProps<Value>) => React.ReactNode;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: ROW_HEIGHT,
    paddingHorizontal: SPACE.page,
  },
  label: { flex: 1 },
});
