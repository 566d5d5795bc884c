import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { dateFormat } from '@/core/dates/labels';
import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { moneyText } from '@/core/text';
import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { Chip, I18Text, Icon, PictureRow } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR } from '@/ui/theme';

import { statusLook } from '../statusLook';

export const DISC = 56;

/** One purchase; the row opens it. */
export const PurchaseHistoryItem = memo(function PurchaseHistoryItem({ item }: { item: PurchasedPackage }) {
  const { t } = useTranslation();
  const { id, status, amount, currency, purchased_at, package_info } = item;
  const look = statusLook(status);
  const side = useIsZoomed() ? DISC / 2 : DISC;
  return (
    <PictureRow
      picture={<Icon icon="buyHistory" size={side / 2} containerStyle={[styles.disc, { width: side, height: side }]} />}
      onPress={() => $router.push('PurchaseDetail', { id, temp: item })}
    >
      <View style={[styles.line, styles.first]}>
        <I18Text text={package_info.name} weight="bold" numberOfLines={2} style={styles.name} />
        <I18Text text={moneyText(amount, currency)} weight="medium" />
      </View>
      <I18Text text={`${package_info.session_amount} ${t('profile.base_session')}`} size="xs" color={COLOR.gray[700]} />
      <View style={styles.line}>
        <I18Text text={dateFormat(purchased_at * 1000, 'dd/MM/yyyy')} size="xs" color={COLOR.gray[700]} />
        {look && <Chip text={t(look.tx).toUpperCase()} fill={look.color} style={styles.status} />}
      </View>
    </PictureRow>
  );
});

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: '#f3effb',
  },
  /** Where letters are large, the second word goes below the first. */
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    rowGap: 4,
  },
  /** A name of two lines has the amount beside its first. */
  first: { alignItems: 'flex-start' },
  status: { maxWidth: '100%' },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 90 },
});
