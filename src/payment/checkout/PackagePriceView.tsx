/*
 * Lays out one package for the checkout: the name beside its price, the discount and the
 * struck-out earlier price below that, then the sessions with the price of one, then a line per
 * gift. It holds no state and takes its amounts from `info` as they are.
 */
import { StyleSheet, View } from 'react-native';

import type { PackageInfo } from '@/core/model/paymentRecords';
import { moneyText } from '@/core/text';
import { useTranslation } from '@/i18n';
import { Chip, I18Text } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

/** The package with its price, what a session costs, and the gifts that come with it. */
export function PackagePriceView({ info }: { info: PackageInfo }) {
  const { t } = useTranslation();
  // `initial_price` and `gift_packages` are read without a check, so both have to be there; an
  // empty list of gifts adds no lines. The chip puts the minus before `discount` itself: 20
  // becomes "-20 %".
  const { name, price, original_price, discount, currency, session_amount, initial_price, gift_packages } = info;
  // Ties the package's currency to each amount, so that all three prices are written alike.
  const money = (amount: number) => moneyText(amount, currency);
  return (
    <View style={styles.part}>
      <View style={styles.line}>
        <I18Text text={name} weight="medium" style={styles.name} />
        <View style={styles.prices}>
          <I18Text text={money(price)} weight="bold" />
          <View style={styles.before}>
            <Chip text={`-${discount} %`} fill={COLOR.yellow} />
            <I18Text text={money(original_price)} size="xs" color={INK.gray} style={styles.old} />
          </View>
        </View>
      </View>
      <I18Text
        text={`${session_amount} ${t('profile.base_session')} x ${money(initial_price.session_price)}`}
        size="xs"
        color={INK.gray}
      />
      {gift_packages.map((gift, place) => (
        <I18Text key={place} text={gift.name} size="xs" color={INK.green} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 8 },
  /** Where a name finds no room beside them, the prices stand below it. */
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 140 },
  prices: { alignItems: 'flex-end', gap: 4, marginStart: 'auto' },
  before: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  old: { textDecorationLine: 'line-through' },
});
