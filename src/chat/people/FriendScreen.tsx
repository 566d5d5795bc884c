/*
 * Puts the friends and the received requests into two tabs, with a back icon beside them. The
 * screen hands no data to the lists: each reads its own, and the badge takes its number from the
 * store.
 */
import { useTranslation } from '@/i18n';
import { useClosePage, useParams } from '@/shell/router';
import { Icon, Screen, type TabPage, TabView } from '@/ui';

import { FriendList } from './FriendList';
import { FriendResponseList } from './FriendResponseList';
import { NumberOfReceiveRequestFriendView } from './NumberOfReceiveRequestFriendView';

/**
 * Created once for the module, these elements stay the same objects whenever the screen renders,
 * so React needn't render the lists again for that.
 */
const TABS: TabPage[] = [
  { key: 'friend', tx: 'profile.friends.friend', page: <FriendList /> },
  {
    key: 'request',
    tx: 'profile.friends.friend_request',
    badge: <NumberOfReceiveRequestFriendView />,
    page: <FriendResponseList />,
  },
];

/** The learner's friends, and who wants to become one. */
export default function FriendScreen() {
  const { t } = useTranslation();
  const params = useParams('Friend');
  const close = useClosePage();
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <TabView
        tabs={TABS}
        start={params?.tab}
        left={<Icon icon="back" accessibilityLabel={t('common.back')} onPress={close} />}
      />
    </Screen>
  );
}
