import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/i18n';

import { Icon } from '../icons';
import { COLOR } from '../theme';
import { RoundButton } from './RoundButton';

interface CloseButtonProps {
  onPress: () => void;
  color?: string;
  /** Over pictures and dark veils it stands on a disc. */
  hasDisc?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** The cross at the corner of whatever can be closed. */
export function CloseButton({ onPress, color, hasDisc = false, testID, style }: CloseButtonProps) {
  const { t } = useTranslation();
  const button = {
    icon: 'close',
    accessibilityLabel: t('common.action_close'),
    onPress,
    testID,
    containerStyle: style,
  } as const;
  if (!hasDisc) return <Icon {...button} size={24} color={color} />;
  return <RoundButton {...button} color={COLOR.white} diameter={44} backgroundColor="rgba(107, 114, 128, 0.6)" />;
}
