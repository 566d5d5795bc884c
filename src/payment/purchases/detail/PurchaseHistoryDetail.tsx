import { StyleSheet, View } from 'react-native';

import { useParams } from '@/shell/router';
import { FailureView, I18Text, KeyboardScrollView, Screen, useFocusKept } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';
import { useIsLow } from '@/ui/layout/useIsLow';
import { COLOR } from '@/ui/theme';

import { LoadingPurchase } from '../LoadingPurchase';
import { SupportButton } from '../SupportButton';
import { usePurchase } from '../usePurchase';
import { CheckOutButton } from './CheckOutButton';
import { InfomationPaymentCard } from './InfomationPaymentCard';
import { PartCard } from './PartCard';
import { paymentMeans } from './paymentMeans';
import { TransferCard } from './TransferCard';

const SupportBar = () => (
  <View style={styles.support}>
    <I18Text tx="profile.purchasehistory.chat_with_tavo_desc" size="xs" align="center" color={COLOR.gray[700]} />
    <SupportButton />
  </View>
);

/** One purchase: what was bought, what has become of it and, while it waits for payment, how to pay. */
export function PurchaseHistoryDetail() {
  useFocusKept();
  const { id, temp, event } = useParams('PurchaseDetail');
  const { purchase: known, problem, ask, refresh } = usePurchase(id, event);
  const purchase = known ?? temp;
  const means = purchase && paymentMeans(purchase);
  // In reach wherever the page stands, unless it would take half of it.
  const isHelpBelow = !useIsLow();
  return (
    <Screen safeAreaEdges={['bottom']}>
      <KeyboardScrollView style={styles.page} contentContainerStyle={styles.content}>
        {!purchase && problem ? (
          <FailureView error={problem} onRetry={refresh} />
        ) : (
          <View style={styles.parts}>
            {purchase ? (
              <InfomationPaymentCard purchase={purchase}>
                {means === 'page' && <CheckOutButton known={known} ask={ask} />}
              </InfomationPaymentCard>
            ) : (
              <PartCard>
                <LoadingPurchase />
              </PartCard>
            )}
            {purchase && (means === 'bank' || means === 'ewallet') && <TransferCard purchase={purchase} to={means} />}
          </View>
        )}
        {!isHelpBelow && <SupportBar />}
      </KeyboardScrollView>
      {isHelpBelow && <SupportBar />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLOR.background[500] },
  content: { flexGrow: 1 },
  parts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 1040,
    gap: SPACE.blocks,
    padding: SPACE.page,
  },
  support: { ...paddedColumn, maxWidth: 464, gap: 8, paddingVertical: 12 },
});
