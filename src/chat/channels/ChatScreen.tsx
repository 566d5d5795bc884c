import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import type { ChatChannel } from '@/core/model/socialRecords';
import { Pages } from '@/core/paging/Pages';
import { $router } from '@/shell/router';
import { LoadingRows, MessageView, PagedList, Screen, usePages } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { FriendChatItem, PICTURE } from './FriendChatItem';
import { FriendsButton } from './FriendsButton';
import { useLatestWords } from './useLatestWords';

const row = ({ item }: { item: ChatChannel }) => <FriendChatItem item={item} />;

/** The learner's conversations with friends. */
export default function ChatScreen() {
  const navigation = useNavigation();
  const channels = usePages(() => new Pages(api.chat.getListChannel), { reloadsOnReturn: true });
  useLatestWords(channels);
  useLayoutEffect(() => navigation.setOptions({ headerRight: () => <FriendsButton /> }), [navigation]);
  return (
    <Screen safeAreaEdges={['bottom']}>
      <PagedList
        pages={channels}
        renderItem={row}
        skeleton={<LoadingRows picture={PICTURE} lines={['45%', '65%']} />}
        empty={
          <MessageView
            icon="tavogroup"
            tx="chat.no_conversation"
            hint="profile.friends.speak"
            action={{ tx: 'profile.friends.add_friend', onPress: () => $router.push('Friend') }}
          />
        }
        contentContainerStyle={styles.rows}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  // Above, the first row's focus needs its edge.
  rows: { paddingTop: 4, paddingHorizontal: SPACE.page, paddingBottom: 16 },
});
