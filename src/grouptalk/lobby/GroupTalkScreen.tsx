import { StyleSheet, View } from 'react-native';

import { FriendStatusModal } from '@/chat';
import { Header, Icon, Screen } from '@/ui';
import { COLOR } from '@/ui/theme';

import { ModalCreateRoom } from '../create/ModalCreateRoom';
import { ModalPassword } from '../sheets/ModalPassword';
import { ModalShare } from '../sheets/ModalShare';
import { AnimatedProvider } from './AnimatedProvider';
import { ButtonCreateRoom } from './ButtonCreateRoom';
import { HeaderListRooms } from './HeaderListRooms';
import { ListRooms } from './ListRooms';
import { useLobbyNews } from './useLobbyNews';
import { useWayIntoRoom } from './useWayIntoRoom';

const header = <HeaderListRooms />;
const picture = () => <Icon icon="iconHeader" />;

/** The lobby: group rooms to enter, and one of the learner's own to open. */
export default function GroupTalkScreen() {
  useLobbyNews();
  useWayIntoRoom();
  return (
    <Screen backgroundColor={COLOR.background[500]}>
      <Header renderRight={picture} />
      <View style={styles.page}>
        <AnimatedProvider>
          <ButtonCreateRoom />
          <ListRooms header={header} />
        </AnimatedProvider>
      </View>
      <ModalCreateRoom />
      <ModalPassword />
      <ModalShare />
      <FriendStatusModal />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
