import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { ActivityButton, I18Text, type IconName, RoundButton } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR, INK } from '@/ui/theme';

interface CardButtonsProps {
  index: number;
  count: number;
  onTurn: (index: number) => void;
  isTurned: boolean;
  isRemember: boolean;
  isSaving: boolean;
  onRemember: () => void;
}

/** Below the cards: the ways to the neighbours, and what can be done with the one in the middle. */
export function CardButtons({ index, count, onTurn, isTurned, isRemember, isSaving, onRemember }: CardButtonsProps) {
  const { t } = useTranslation();
  const isWide = useIsWide();
  const isZoomed = useIsZoomed();
  const way = (icon: IconName, name: string, to: number) => {
    const isOff = to < 0 || to >= count;
    return (
      <RoundButton
        icon={icon}
        accessibilityLabel={name}
        disabled={isOff}
        aria-disabled={isOff}
        color={isOff ? COLOR.gray[400] : undefined}
        onPress={() => onTurn(to)}
        containerStyle={[styles.way, isOff && styles.off]}
      />
    );
  };
  const step = (
    <View style={[styles.step, isZoomed && styles.line]}>
      {isRemember ? null : isTurned ? (
        <ActivityButton
          tx="vocabulary.bookmark_remember_vocab"
          size={isWide ? 21 : 'md'}
          weight="medium"
          color={INK.orange}
          backgroundColor={COLOR.white}
          disabled={isSaving}
          isLoading={isSaving}
          onPress={onRemember}
          autoSizing
          style={styles.remember}
        />
      ) : (
        <I18Text tx="vocabulary.bookmark_touch_to_flip" weight="bold" align="center" color={COLOR.gray[700]} />
      )}
    </View>
  );
  return (
    // A group: from the button that goes with its word, keys get back to the others.
    <View role="group" style={styles.row}>
      {isZoomed && step}
      {way('arrowBlueLeft', t('vocabulary.previous_card'), index - 1)}
      {!isZoomed && step}
      {way('arrowBlueRight', t('vocabulary.next_card'), index + 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  /** As high with every content: the card above never moves. */
  row: {
    ...paddedColumn,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 60,
  },
  way: { borderWidth: 1.5, borderColor: COLOR.blue, backgroundColor: COLOR.white },
  off: { borderColor: COLOR.gray[400] },
  step: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  /** At 200 % zoom it stands above the ways. */
  line: { flexBasis: '100%', minHeight: 60 },
  remember: {
    minHeight: 50,
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: COLOR.primary[500],
    borderRadius: 25,
    paddingVertical: 4,
  },
});
