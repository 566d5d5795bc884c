import { StyleSheet } from 'react-native';

import { $alert } from '@/core/notices';
import { changeTopicAction } from '@/core/store/groupTalk/actions';
import { store } from '@/core/store/store';
import { $t, useTranslation } from '@/i18n';
import { RoundButton } from '@/ui';
import { COLOR } from '@/ui/theme';

import { rolesOf } from '../roles';

function ask(): void {
  const { communityRoomId } = rolesOf(store.getState());
  $alert.show($t('roomTalk.topic.confirmDelete'), $t('roomTalk.topic.desConfirmDel'), [
    { text: $t('common.cancel'), style: 'cancel' },
    {
      text: $t('roomTalk.topic.buttonDel'),
      style: 'destructive',
      onPress: () => void store.dispatch(changeTopicAction({ communityRoomId })),
    },
  ]);
}

/** Takes the topic away. That changes the room for everybody, so the host is asked first. */
export function DeleteTopicButton() {
  const { t } = useTranslation();
  return (
    <RoundButton
      icon="close"
      size={18}
      diameter={32}
      color={COLOR.white}
      backgroundColor={COLOR.gray[700]}
      accessibilityLabel={t('roomTalk.topic.buttonDel')}
      onPress={ask}
      containerStyle={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  /** At the top: the slides have their own buttons at the lower edge. */
  button: { position: 'absolute', top: 8, end: 8 },
});
