import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { CountBadge, RoundButton } from '@/ui';

interface BarButtonProps extends ComponentProps<typeof RoundButton> {
  /** How many messages or raised hands wait behind it. */
  count?: number;
}

/** Six of them fit side by side on a small phone: a host has so many while the voices are gone. */
const SIZE = 44;
/** The highest number that the badge shows. */
const MOST = 99;

/** One control in the bar of a group room. */
export function BarButton({ count = 0, accessibilityLabel, disabled, ...button }: BarButtonProps) {
  const shown = Math.min(count, MOST);
  return (
    <View>
      <RoundButton
        {...button}
        diameter={SIZE}
        accessibilityLabel={shown > 0 ? `${accessibilityLabel} (${shown})` : accessibilityLabel}
        disabled={disabled}
        containerStyle={disabled && styles.off}
      />
      {shown > 0 && (
        <View style={styles.badge} pointerEvents="none">
          <CountBadge count={shown} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  off: { opacity: 0.4 },
  badge: { position: 'absolute', top: 4, end: 4 },
});
