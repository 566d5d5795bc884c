import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BankInfo, EwalletInfo, PurchasedPackage } from '@/core/model/paymentRecords';
import { type TranslationKey, useTranslation } from '@/i18n';
import { I18Text, Image } from '@/ui';
import { INK } from '@/ui/theme';

import { BankChoice } from './BankChoice';
import { FactList } from './FactList';
import { bankFacts, walletFacts } from './transferFacts';

interface PurchaseDetailItemProps {
  type?: 'bank' | 'ewallet';
  item?: readonly BankInfo[];
  wallet?: readonly EwalletInfo[];
  /** What is to be transferred. */
  detail: Pick<PurchasedPackage, 'amount' | 'currency'>;
}

/** All that a learner needs for a transfer, to a bank's account or to a wallet. */
export function PurchaseDetailItem({ type = 'bank', item = [], wallet = [], detail }: PurchaseDetailItemProps) {
  if (type === 'bank') return item.length > 0 && <BankTransfer banks={item} detail={detail} />;
  const [account] = wallet;
  if (!account) return null;
  return (
    <View style={styles.part}>
      <I18Text tx="profile.purchasehistory.notice_bank_transfer" weight="medium" />
      <FactList facts={walletFacts(account, detail)} />
    </View>
  );
}

interface BankTransferProps {
  banks: readonly BankInfo[];
  detail: PurchaseDetailItemProps['detail'];
}

function BankTransfer({ banks, detail }: BankTransferProps) {
  const { t } = useTranslation();
  // By place: the same banks may come again with a newer answer.
  const [place, setPlace] = useState(0);
  const bank = banks[place] ?? banks[0]!;
  return (
    <View style={styles.part}>
      <I18Text tx="profile.purchasehistory.choose_bank" role="heading" weight="bold" />
      <BankChoice banks={banks} chosen={bank} onChoose={(next) => setPlace(banks.indexOf(next))} />
      <View style={styles.ways}>
        <View style={styles.way}>
          <WayName name="profile.purchasehistory.method1" how="profile.purchasehistory.methodtransfer" />
          <Image
            source={bank.qr_url}
            resizeMode="contain"
            accessibilityLabel={t('profile.purchasehistory.methodtransfer')}
            style={styles.code}
          />
        </View>
        <View style={styles.way}>
          <WayName name="profile.purchasehistory.method2" how="profile.purchasehistory.methodtransfe2" />
          <FactList facts={bankFacts(bank, detail)} />
        </View>
      </View>
    </View>
  );
}

const WayName = ({ name, how }: Record<'name' | 'how', TranslationKey>) => (
  <I18Text weight="bold">
    <I18Text tx={name} weight="bold" color={INK.orange} /> <I18Text tx={how} weight="bold" />
  </I18Text>
);

const styles = StyleSheet.create({
  part: { gap: 12 },
  /** Side by side where there is room. */
  ways: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32, rowGap: 16 },
  way: { flexGrow: 1, flexShrink: 1, flexBasis: 300, gap: 12 },
  code: { width: 200, height: 200, alignSelf: 'center' },
});
