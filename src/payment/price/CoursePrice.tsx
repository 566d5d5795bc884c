import { StyleSheet, View } from 'react-native';

import type { PackageInfo } from '@/core/model/paymentRecords';
import { moneyText } from '@/core/text';
import { useTranslation } from '@/i18n';
import { Chip, I18Text } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

/** The course that was bought, with its price and what it would cost otherwise. */
export function CoursePrice({ bought, currency }: { bought: PackageInfo; currency: string }) {
  const { t } = useTranslation();
  const { name, price, discount, session_amount, initial_price } = bought;
  const { original_price, session_price } = initial_price;
  const each = session_price ? ` x ${moneyText(session_price, currency)}` : '';
  return (
    <View style={styles.course}>
      <View style={styles.texts}>
        <I18Text text={name} weight="medium" numberOfLines={2} />
        <I18Text text={`${session_amount} ${t('profile.base_session')}${each}`} size="xs" color={COLOR.gray[700]} />
      </View>
      <View style={styles.prices}>
        <I18Text text={moneyText(price, currency)} weight="medium" />
        <View style={styles.before}>
          {discount !== 0 && <Chip text={`-${discount} %`} fill={COLOR.yellow} />}
          {original_price !== 0 && (
            <I18Text text={moneyText(original_price, currency)} size="xs" color={INK.gray} style={styles.struck} />
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  course: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 8 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 130, gap: 4 },
  prices: { alignItems: 'flex-end', gap: 4, marginStart: 'auto', maxWidth: '100%' },
  before: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  struck: { textDecorationLine: 'line-through' },
});
