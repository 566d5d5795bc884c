import type { Ref } from 'react';
import { type HostInstance, StyleSheet } from 'react-native';

import { isRTL, useTranslation } from '@/i18n';
import { Icon } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR, paint } from '@/ui/theme';

interface StepButtonProps {
  ref?: Ref<HostInstance>;
  to: 'previous' | 'next';
  isLit: boolean;
  onPress: () => void;
}

/** Leads to the question before or behind the one on show. */
export function StepButton({ ref, to, isLit, onPress }: StepButtonProps) {
  const { t } = useTranslation();
  const { backgroundColor, color } = paint(isLit ? COLOR.yellow : COLOR.gray[300]);
  return (
    <Icon
      ref={ref}
      icon="previous"
      color={color}
      accessibilityLabel={t(`quiz.${to}`)}
      onPress={onPress}
      style={to === 'next' && styles.mirrored}
      containerStyle={[styles.pill, { width: useStepWidth(), backgroundColor }]}
    />
  );
}

/** At 200 % zoom the word between two of them has to fit. */
export const useStepWidth = (): number => (useIsZoomed() ? 40 : 64);

const styles = StyleSheet.create({
  pill: { height: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
  /** Where lines run from right to left, the picture itself is the one that points on. */
  mirrored: { transform: [{ scaleX: isRTL ? 1 : -1 }] },
});
