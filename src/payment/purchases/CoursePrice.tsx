import { StyleSheet, View } from 'react-native';

import type { PackageInfo } from '@/core/model/paymentRecords';
import { moneyText } from '@/core/text';
import { useTranslation } from '@/i18n';
import { I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

import { Reduction } from './Reduction';

interface CoursePriceProps {
  course: PackageInfo;
  currency: string;
  /** What it would cost otherwise. Nothing is reduced from 0. */
  fullPrice: number | undefined;
  /** Percent. Without it nothing is said of a reduction. */
  discount?: number;
}

/** A course with its price, and what a session of it costs. Lists cut a long name; here it can be read. */
export function CoursePrice({ course, currency, fullPrice, discount }: CoursePriceProps) {
  const { t } = useTranslation();
  const { name, price, session_amount, initial_price } = course;
  const money = (amount: number | undefined) => moneyText(amount, currency);
  const each = money(initial_price.session_price);
  return (
    <View style={styles.course}>
      <View style={styles.texts}>
        <I18Text text={name} weight="medium" />
        <I18Text
          text={`${session_amount} ${t('profile.base_session')}${each ? ` x ${each}` : ''}`}
          size="xs"
          color={COLOR.gray[700]}
        />
      </View>
      <View style={styles.prices}>
        <I18Text text={money(price)} weight="medium" />
        <Reduction
          share={discount === undefined ? undefined : `-${discount} %`}
          before={money(fullPrice || undefined)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Where a name finds no room beside them, the prices stand below it. */
  course: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 8 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 130, gap: 4 },
  prices: { alignItems: 'flex-end', gap: 4, marginStart: 'auto', maxWidth: '100%' },
});
