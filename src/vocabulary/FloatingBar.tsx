import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Icon, type IconName, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { $styles, COLOR } from '@/ui/theme';

import { GROUND } from './ground';

/** Lies over a list and offers what can be done besides reading. The list takes `BELOW_BAR`. */
export const FloatingBar = ({ children }: { children: ReactNode }) => (
  <Floating>
    <View style={styles.bar}>
      {Children.toArray(children).map((button, place) => (
        <Fragment key={place}>
          {place > 0 && <View style={styles.divider} />}
          {button}
        </Fragment>
      ))}
    </View>
  </Floating>
);

/** The bar's place, for something else. It comes before the list, or keys and screen readers had to pass all rows. */
export const Floating = ({ children }: { children: ReactNode }) => (
  <View pointerEvents="box-none" style={styles.place}>
    <View style={styles.haze} />
    {children}
  </View>
);

interface FloatingButtonProps {
  tx: TranslationKey;
  icon?: IconName;
  testID?: string;
  onPress: () => void;
}

export function FloatingButton({ tx, icon, ...button }: FloatingButtonProps) {
  const isZoomed = useIsZoomed();
  return (
    <Touch role="button" {...button} style={[styles.button, isZoomed && styles.narrow]}>
      {icon && !isZoomed && <Icon icon={icon} size={16} />}
      <I18Text tx={tx} weight="medium" size={isZoomed ? 'xxs' : 'sm'} />
    </Touch>
  );
}

const HEIGHT = 48;
const ROOM = HEIGHT + 32;

/** For a list that lies below it: the last row can be scrolled above the bar, and so is what keys lead to. */
export const BELOW_BAR = {
  hasWayOn: true,
  style: { scrollPaddingBottom: ROOM } as ViewStyle,
  contentContainerStyle: { padding: SPACE.page, paddingBottom: ROOM },
};

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, start: 0, end: 0, zIndex: 1, alignItems: 'center', padding: SPACE.page },
  /** Rows sink into the page's ground before they reach the bar: white on white, their words would mix with its own. */
  haze: {
    ...StyleSheet.absoluteFill,
    top: -16,
    pointerEvents: 'none',
    backgroundImage: `linear-gradient(${GROUND}00, ${GROUND}E6 50%, ${GROUND})`,
  },
  bar: {
    ...$styles.shadowAll,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: HEIGHT,
    borderRadius: HEIGHT / 2,
    backgroundColor: COLOR.white,
  },
  divider: { width: 1, height: 24, backgroundColor: COLOR.gray[300] },
  button: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: HEIGHT,
    paddingHorizontal: 20,
    borderRadius: HEIGHT / 2,
  },
  narrow: { paddingHorizontal: 6 },
});
