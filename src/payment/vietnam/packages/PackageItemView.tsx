import { StyleSheet, View } from 'react-native';

import type { SubscriptionPackage } from '@/core/model/paymentRecords';
import { moneyText } from '@/core/text';
import { useTranslation } from '@/i18n';
import { Chip, I18Text, Icon } from '@/ui';
import { COLOR, INK, paint } from '@/ui/theme';

import { ChoiceCard } from '../../sale/ChoiceCard';

interface PackageItemViewProps {
  item: SubscriptionPackage;
  isSelected: boolean;
  onPress: () => void;
}

/** One package: how many sessions, for how long, and what they cost. */
export function PackageItemView({ item, isSelected, onPress }: PackageItemViewProps) {
  const { t } = useTranslation();
  const { session_amount, time_amount, base_time, discount, price, session_price, currency } = item;
  const [tag] = item.tags;
  const sessions = t('profile.base_session');
  const each = moneyText(session_price, currency);
  const ribbon = tag && paint(tag.background_color, tag.text_color);
  return (
    <ChoiceCard isChosen={isSelected} color="blue" onPress={onPress} style={[styles.card, isSelected && styles.chosen]}>
      {tag && (
        <View style={[styles.ribbon, { backgroundColor: ribbon?.backgroundColor }]}>
          <I18Text text={tag.name} size="xxs" weight="bold" color={ribbon?.color} numberOfLines={1} />
        </View>
      )}
      <Icon
        icon={isSelected ? 'ratioSelected' : 'ratio'}
        size={24}
        color={isSelected ? COLOR.blue : undefined}
        containerStyle={tag && styles.belowRibbon}
      />
      <View style={[styles.amount, tag && styles.belowRibbon]}>
        <I18Text text={`${session_amount} ${sessions}`} size="md" weight="bold" />
        <I18Text text={`${time_amount} ${base_time}`} size="xs" color={COLOR.gray[700]} />
      </View>
      <View style={styles.price}>
        {discount > 0 && <Chip text={`-${discount}%`} fill={COLOR.blue} ink={COLOR.white} style={styles.discount} />}
        <I18Text text={moneyText(price, currency)} size="lg" weight="bold" color={INK.orange} />
        {each && <I18Text text={`${each}/${sessions}`} size="xs" color={COLOR.gray[700]} />}
      </View>
    </ChoiceCard>
  );
}

const styles = StyleSheet.create({
  /** At 200 % zoom the price stands below. */
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    rowGap: 4,
    minHeight: 72,
    padding: 12,
    overflow: 'hidden',
  },
  chosen: { backgroundColor: COLOR.bluer[100] },
  ribbon: {
    position: 'absolute',
    top: 0,
    start: 0,
    maxWidth: '60%',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderEndEndRadius: 12,
  },
  belowRibbon: { marginTop: 14 },
  amount: { flexGrow: 1, flexShrink: 1, flexBasis: 80, gap: 2 },
  price: { alignItems: 'flex-end', gap: 2, marginStart: 'auto' },
  discount: { alignSelf: 'flex-end', paddingHorizontal: 8, paddingVertical: 1 },
});
