/*
 * Shows a sheet from the bottom saying that the lessons are used up, with a way to the plans.
 * Whether it is visible is up to the parent: each way of closing just calls onClose.
 */
import { Pressable, StyleSheet } from 'react-native';

import { useChild } from '@/core/store/accessors';
import { $router } from '@/shell/router';
import { wayToPlans } from '@/shell/router/wayToPlans';
import { CloseButton, I18Text, Icon, MainButton, Overlay } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

/** Tells once that no lesson is left. A touch anywhere but on the button closes it. */
export function NoAnyLessonModal({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const user = useChild();
  // The card itself is pressable to close on touch, yet it is kept out of the focus order and is
  // no element of its own for screen readers, so they reach the close button, the text and the
  // main button one by one. A press on the main button is taken by that button and does not reach
  // the card.
  return (
    <Overlay isShown={isVisible} onClose={onClose} from="bottom" dim={0.5} style={styles.place}>
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={styles.card}>
        <CloseButton onPress={onClose} style={styles.close} />
        <Icon icon="tavocryglobal" />
        <I18Text
          text={`Hi ${user?.name ?? ''}, You don't have any lesson left.`}
          role="heading"
          size={20}
          weight="medium"
          align="center"
        />
        <MainButton label="Buy now" onPress={() => $router.navigate(...wayToPlans(user))} />
      </Pressable>
    </Overlay>
  );
}

/**
 * On a tablet the sheet takes half the width without padding, on a phone the full width less 24 on
 * each side.
 */
const styles = StyleSheet.create({
  place: { width: isTablet ? '50%' : '100%', padding: isTablet ? 0 : 24 },
  card: {
    alignItems: 'center',
    gap: SPACE.blocks,
    borderRadius: 16,
    padding: SPACE.dialog,
    backgroundColor: COLOR.white,
  },
  close: { alignSelf: 'flex-end' },
});
