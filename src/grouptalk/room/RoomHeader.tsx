import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { HeaderTime } from '@/shell/header';
import { Header, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

import { useGroupTalkSelectors } from '../roles';

interface RoomHeaderProps {
  onLeave: () => void;
  handleChangeTopic: () => void;
}

/** The way out of a group room, how long it has been open, and for its host the topics. */
export function RoomHeader({ onLeave, handleChangeTopic }: RoomHeaderProps) {
  const { t } = useTranslation();
  const { currentRoom, isHost } = useGroupTalkSelectors();
  const topics = {
    icon: 'edit',
    size: 24,
    color: COLOR.white,
    accessibilityLabel: t('roomTalk.addTopic'),
    onPress: handleChangeTopic,
  } as const;
  return (
    <Header onBack={onLeave} color={COLOR.white} renderRight={() => isHost && <Icon {...topics} />}>
      <View style={styles.time}>
        <HeaderTime color={COLOR.white} startAt={currentRoom?.startAt ?? undefined} />
      </View>
    </Header>
  );
}

const styles = StyleSheet.create({
  time: { alignItems: 'center' },
});
