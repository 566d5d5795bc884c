import { StyleSheet, type ViewStyle } from 'react-native';

import { isRTL, useTranslation } from '@/i18n';
import { Icon } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

interface StepButtonProps {
  to: 'previous' | 'next';
  isLit: boolean;
  /** The step that comes next takes the room that there is. */
  isMain?: boolean;
  onPress: () => void;
}

/** Leads to the question before or behind the one on show. */
export function StepButton({ to, isLit, isMain = false, onPress }: StepButtonProps) {
  const { t } = useTranslation();
  const { backgroundColor, color } = paint(isLit ? COLOR.yellow : COLOR.gray[300]);
  return (
    <Icon
      icon="previous"
      color={color}
      accessibilityLabel={t(`quiz.${to}`)}
      onPress={onPress}
      style={to === 'next' && styles.mirrored}
      containerStyle={[STEP_WIDTH, styles.pill, { backgroundColor }, isMain && styles.main]}
    />
  );
}

/** Of its place, also where there is no button. It becomes narrower before the words beside it do. */
export const STEP_WIDTH: ViewStyle = { width: 64, minWidth: 36, flexShrink: 100 };

const styles = StyleSheet.create({
  main: { flexGrow: 1 },
  pill: { height: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
  /** Where lines run from right to left, the picture itself is the one that points on. */
  mirrored: { transform: [{ scaleX: isRTL ? 1 : -1 }] },
});
