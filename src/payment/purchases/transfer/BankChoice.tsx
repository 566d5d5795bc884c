import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';

import type { BankInfo } from '@/core/model/paymentRecords';
import { useTranslation } from '@/i18n';
import { Image } from '@/ui';
import { useMouseDrag } from '@/ui/scroll/useMouseDrag';

import { ChoiceCard } from '../../sale/ChoiceCard';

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
        <ChoiceCard
          key={place}
          aria-label={bank.bank}
          isChosen={bank === chosen}
          onPress={() => onChoose(bank)}
          style={styles.tile}
        >
          <Image source={bank.image_url} resizeMode="contain" style={styles.sign} />
        </ChoiceCard>
      ))}
    </ScrollView>
  );
}

const SIDE = 16;

const styles = StyleSheet.create({
  /** Reaches over the sides of the page: who sees half a bank looks for more. */
  strip: { marginHorizontal: -SIDE },
  row: { gap: 12, paddingHorizontal: SIDE, paddingVertical: 4 },
  tile: { padding: 4 },
  sign: { width: 110, height: 50 },
});
