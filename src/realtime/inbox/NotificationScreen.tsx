import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import type { InboxNotification } from '@/core/model/socialRecords';
import { $notifier } from '@/core/notices';
import { openAddress } from '@/shell/links';
import { LoadingRows, MessageView, PagedList, Screen, usePages } from '@/ui';
import { column } from '@/ui/layout/column';

import { useChat } from '../counters/useChat';
import { Inbox } from './Inbox';
import { NotificationItem } from './NotificationItem';
import { NotiOpenTracking } from './NotiOpenTracking';

/** What the service has told the learner, newest first. */
export default function NotificationScreen() {
  const [inbox] = useState(() => new Inbox(api.notification, $notifier.errorMessage));
  const pages = usePages(() => inbox.pages);
  const { resetStats } = useChat();

  useEffect(() => {
    // The bell stays lit until the service has taken it.
    resetStats().catch(() => undefined);
  }, [resetStats]);

  const open = useCallback(
    (notification: InboxNotification) => {
      void inbox.read(notification);
      openAddress(notification.url);
    },
    [inbox],
  );
  const row = useCallback(
    ({ item }: { item: InboxNotification }) => <NotificationItem notification={item} onPress={open} />,
    [open],
  );
  return (
    <Screen safeAreaEdges={['bottom']}>
      <NotiOpenTracking />
      <PagedList
        pages={pages}
        renderItem={row}
        hasPlainRows
        skeleton={
          <View style={styles.coming}>
            <LoadingRows picture={60} lines={['80%', 110]} />
          </View>
        }
        empty={<MessageView icon="tavoOk" tx="notification.empty" />}
        hasRetry
        contentContainerStyle={styles.rows}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  rows: { padding: 8 },
  coming: { ...column, paddingHorizontal: 12 },
});
