import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { CountBadge, RoundButton } from '@/ui';

interface BarButtonProps extends ComponentProps<typeof RoundButton> {
  /** What waits behind it. */
  count?: number;
}

/** The host of a lost room has six beside each other, also on a small phone. */
const SIZE = 44;
/** More are told as so many. */
const MOST = 99;

/** One control of a group room, with a badge for what waits behind it. */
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
