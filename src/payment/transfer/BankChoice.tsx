import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';

import type { BankInfo } from '@/core/model/paymentRecords';
import { useTranslation } from '@/i18n';
import { Image, Touch } from '@/ui';
import { useMouseDrag } from '@/ui/scroll/useMouseDrag';
import { COLOR } from '@/ui/theme';

interface BankChoiceProps {
  banks: readonly BankInfo[];
  chosen: BankInfo | undefined;
  onChoose: (bank: BankInfo) => void;
}

/** The banks' signs, side by side. */
export function BankChoice({ banks, chosen, onChoose }: BankChoiceProps) {
  const { t } = useTranslation();
  const scroller = useRef<ScrollViewInstance>(null);
  useMouseDrag(scroller, true);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      role="radiogroup"
      aria-label={t('profile.purchasehistory.choose_bank')}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {banks.map((bank, place) => (
        <Touch
          key={place}
          role="radio"
          aria-label={bank.bank}
          aria-checked={bank === chosen}
          onPress={() => onChoose(bank)}
          style={[styles.tile, bank === chosen && styles.chosen]}
        >
          <Image source={bank.image_url} resizeMode="contain" style={styles.sign} />
        </Touch>
      ))}
    </ScrollView>
  );
}

const SIDE = 16;

const styles = StyleSheet.create({
  /** Reaches over the sides of the page: who sees half a bank looks for more. */
  strip: { marginHorizontal: -SIDE },
  row: { gap: 12, paddingHorizontal: SIDE, paddingVertical: 4 },
  tile: {
    borderWidth: 1,
    borderColor: COLOR.gray[300],
    borderRadius: 12,
    padding: 4,
    backgroundColor: COLOR.white,
  },
  /** One more on each side, so that the sign stays where it is. */
  chosen: { borderWidth: 2, borderColor: COLOR.primary[500], padding: 3 },
  sign: { width: 110, height: 50 },
});
