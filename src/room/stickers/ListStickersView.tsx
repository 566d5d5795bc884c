/*
 * Puts the sticker shelf into an overlay at the lower edge of the screen. The parent decides
 * whether it is shown and what happens with a chosen sticker; choosing one does not close the
 * overlay here.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Sticker } from '@/core/model/records';
import { useTranslation } from '@/i18n';
import { Overlay } from '@/ui';
import { useIsWide } from '@/ui/layout/useIsWide';
import { COLOR } from '@/ui/theme';

import { StickerShelf } from './StickerShelf';

interface ListStickersViewProps {
  isShown: boolean;
  onClose: () => void;
  onSelected: (sticker: Sticker) => void;
}

/** Floats above the room's controls. */
export function ListStickersView({ isShown, onClose, onSelected }: ListStickersViewProps) {
  const { t } = useTranslation();
  const isWide = useIsWide();
  const { bottom } = useSafeAreaInsets();
  // With `dim` at 0 the room behind keeps its brightness. An inset of 34 gives a lower margin of
  // 34 + 68 = 102, which keeps the box above the controls.
  return (
    <Overlay
      isShown={isShown}
      onClose={onClose}
      position="bottom"
      dim={0}
      label={t('room.tab.emoji')}
      style={[styles.box, isWide && styles.atEnd, { marginBottom: bottom + CONTROLS }]}
    >
      <StickerShelf columns={3} hasNames onPick={onSelected} />
    </Overlay>
  );
}

/** What the room's controls take of the screen's lower edge, and a little air. */
const CONTROLS = 68;

/**
 * The box is 300 high but may shrink on a low screen. In a wide layout `atEnd` comes later in the
 * list and so overrides the stretching with a width of 300 at the end side.
 */
const styles = StyleSheet.create({
  box: {
    height: 300,
    flexShrink: 1,
    alignSelf: 'stretch',
    marginTop: 8,
    marginHorizontal: 8,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: COLOR.white,
    boxShadow: '0 4px 24px rgba(0, 0, 0, 0.2)',
  },
  atEnd: { alignSelf: 'flex-end', width: 300 },
});
