/*
 * Shows one plan as a card to choose: a ribbon if it is recommended, the name with a mark for the
 * choice, the sessions, the price and what is saved. `planTexts` turns the plan into finished
 * texts, so no amounts are worked out here. Whether it is chosen is decided by the list around it.
 */
import { StyleSheet, View } from 'react-native';

import type { SubscriptionPackage } from '@/core/model/paymentRecords';
import { Chip, I18Text, Icon } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK, paint, tintAt } from '@/ui/theme';

import { ChoiceCard } from '../../sale/ChoiceCard';
import { planTexts } from './planTexts';

interface CourseItemProps {
  item: SubscriptionPackage;
  /** In the list, from 0. */
  index: number;
  /**
   * Decides between the tick and the empty ring; the card keeps no state of its own.
   */
  selected: boolean;
  onPress: () => void;
}

/**
 * One call gives the ribbon's background and the colour of its letters, so the two are changed
 * together.
 */
const { backgroundColor, color } = paint(COLOR.primary[500], COLOR.white);

/**
 * Shared by the tick and the ring, so that the line doesn't shift when the choice moves.
 */
const MARK = 24;

/** A plan on sale. */
export function CourseItem({ item, index, selected, onPress }: CourseItemProps) {
  // `sessionPrice` is undefined for a plan without that amount, and without a `saving` the chip is
  // left out.
  const { name, sessions, price, sessionPrice, saving } = planTexts(item);
  return (
    <ChoiceCard isChosen={selected} onPress={onPress} style={styles.card}>
      {item.is_recommended && (
        <View style={styles.ribbon}>
          <I18Text text="RECOMMEND" size="xxs" weight="bold" color={color} />
        </View>
      )}
      <View style={styles.line}>
        <I18Text text={name} size="md" weight="medium" style={[styles.name, { backgroundColor: tintAt(index) }]} />
        {selected ? <Icon icon="icaccept" size={MARK} color={COLOR.primary[500]} /> : <View style={styles.ring} />}
      </View>
      <I18Text text={sessions} color={COLOR.gray[700]} />
      <View style={styles.line}>
        <View style={styles.prices}>
          <I18Text text={price} size={32} weight="medium" />
          <I18Text text={sessionPrice} color={INK.gray} />
        </View>
        {saving && <Chip text={saving} fill={COLOR.green[200]} style={styles.saving} />}
      </View>
    </ChoiceCard>
  );
}

/**
 * The margins of -16 draw the ribbon out over the padding of the card, and `overflow` cuts it at
 * the rounded corners. They are plain numbers and don't follow `SPACE.card` if that changes.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: SPACE.card, overflow: 'hidden' },
  ribbon: { alignItems: 'center', marginHorizontal: -16, marginTop: -16, marginBottom: 4, padding: 4, backgroundColor },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { borderRadius: 12, paddingHorizontal: 12, paddingVertical: 4, overflow: 'hidden' },
  ring: { width: MARK, height: MARK, borderWidth: 2, borderColor: COLOR.gray[400], borderRadius: MARK / 2 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8, flexShrink: 1 },
  saving: { alignSelf: 'auto' },
});
