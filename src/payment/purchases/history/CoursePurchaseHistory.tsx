import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { Pages } from '@/core/paging/Pages';
import { MQTTTopic, useMQTT } from '@/realtime';
import { LoadingRows, MessageView, PagedList, Screen, usePages } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { SPACE } from '@/ui/layout/space';

import { DISC, PurchaseHistoryItem } from './PurchaseHistoryItem';

// Without a connection an empty list has its picture, too, and a purchase that a row opens has those of its status.
fetchIcons('zerirev', 'timecirle', 'selectdetail', 'canceldetail', 'supportdetail');

const row = ({ item }: { item: PurchasedPackage }) => <PurchaseHistoryItem item={item} />;

/** The learner's purchases, as the service orders them. What was paid for meanwhile says so, at the same place. */
export function CoursePurchaseHistory() {
  const pages = usePages(() => new Pages(api.payment.getUserPaymentHistory), { reloadsOnReturn: true });
  const events = useMQTT();
  useFocusEffect(useCallback(() => events.on(MQTTTopic.uiBlockChanged, pages.reload), [events, pages]));
  return (
    <Screen safeAreaEdges={['bottom']}>
      <PagedList
        pages={pages}
        renderItem={row}
        skeleton={<LoadingRows picture={DISC} lines={['70%', '35%', '50%']} />}
        hasRetry
        empty={<MessageView icon="zerirev" tx="profile.purchasehistory.payment_history_empty" />}
        contentContainerStyle={styles.rows}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: SPACE.page, paddingBottom: 16 },
});
