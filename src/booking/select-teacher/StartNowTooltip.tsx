import { type ReactNode, useEffect } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { Tip, usePopover } from '@/ui';

import { tooltipMemory } from './tooltipMemory';

const LOOKS_EVERY_MS = 500;
/** The page's own header covers the list up to here. */
const TOP = 100;
/** Of the tip itself. */
const ROOM = 84;

interface StartNowTooltipProps {
  /** The tip stands below the button: above it is the teacher's face. */
  isBelow: boolean;
  children: ReactNode;
}

/** Around the button that begins a lesson: explains it once to every learner, when the button can be seen. */
export function StartNowTooltip({ isBelow, children }: StartNowTooltipProps) {
  const { t } = useTranslation();
  const learnerId = useUserInfo()?.id;
  const tooltip = usePopover();
  const { anchor, open } = tooltip;
  useEffect(() => {
    if (learnerId === undefined || tooltipMemory.knows(learnerId)) return;
    // The list draws its rows long before the learner comes to them.
    const timer = setInterval(() => {
      anchor.current?.measureInWindow((_x, y, width, height) => {
        const end = y + height + (isBelow ? ROOM : 0);
        if (width === 0 || y < TOP || end > Dimensions.get('window').height) return;
        clearInterval(timer);
        tooltipMemory.keep(learnerId);
        open();
      });
    }, LOOKS_EVERY_MS);
    return () => clearInterval(timer);
  }, [learnerId, anchor, open, isBelow]);
  return (
    <>
      <View ref={anchor}>{children}</View>
      <Tip {...tooltip} placement={isBelow ? 'bottom' : 'top'} text={t('mod.startNowTooltip')} style={styles.box} />
    </>
  );
}

const styles = StyleSheet.create({
  box: { maxWidth: 260 },
});
