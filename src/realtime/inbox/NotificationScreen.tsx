import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import type { InboxNotification } from '@/core/model/socialRecords';
import { $notifier } from '@/core/notices';
import { openAddress } from '@/shell/links';
import { MessageView, PagedList, Screen, usePages } from '@/ui';

import { useChat } from '../counters/useChat';
import { Inbox } from './Inbox';
import { InboxSkeleton } from './InboxSkeleton';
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
        skeleton={<InboxSkeleton />}
        empty={<MessageView icon="tavoOk" tx="notification.empty" />}
        hasRetry
        contentContainerStyle={styles.rows}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ rows: { padding: 8 } });
