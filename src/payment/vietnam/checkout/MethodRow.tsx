import { StyleSheet } from 'react-native';

import type { PaymentMethodInfo } from '@/core/model/paymentRecords';
import { Divider, I18Text, Icon, Image, Touch } from '@/ui';

interface MethodRowProps {
  method: PaymentMethodInfo;
  isFirst: boolean;
  isChosen: boolean;
  onPress: () => void;
}

/** One way to pay. */
export const MethodRow = ({ method: { name, icon }, isFirst, isChosen, onPress }: MethodRowProps) => (
  <>
    {!isFirst && <Divider />}
    <Touch role="radio" aria-checked={isChosen} onPress={onPress} style={methodRow}>
      <Icon icon={isChosen ? 'ratioSelected' : 'ratio'} size={24} />
      <Image source={icon} resizeMode="contain" style={styles.sign} />
      <I18Text text={name} weight={isChosen ? 'medium' : 'normal'} style={styles.name} />
    </Touch>
  </>
);

/** Those that are on their way have the same shape. */
export const methodRow = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  minHeight: 60,
  // What shows under a pointer reaches a little beyond its words.
  marginHorizontal: -8,
  padding: 8,
  borderRadius: 12,
} as const;

const styles = StyleSheet.create({
  sign: { width: 32, height: 32 },
  name: { flex: 1 },
});
