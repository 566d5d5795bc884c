import { StyleSheet, View } from 'react-native';

import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import { store, useAppSelector } from '@/core/store/store';
import { pictureOf } from '@/daily';
import { useTranslation } from '@/i18n';
import { I18Text, Icon, Image, PillButton, useFocusKept } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

/** The topic of the new room, or a way to find one. */
export function TopicSelected({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const topic = useAppSelector(({ groupTalk }) => groupTalk.topicSelected);
  useFocusKept();
  if (!topic?.id) {
    return (
      <View role="group" style={styles.row}>
        <I18Text tx="roomTalk.selectTopic" style={styles.text} />
        <PillButton tx="roomTalk.addTopic" onPress={onPress} />
      </View>
    );
  }
  return (
    <View role="group" style={styles.row}>
      <Image source={pictureOf(topic, 256)} style={styles.picture} />
      <I18Text text={topic.topic_title} weight="medium" numberOfLines={2} style={styles.text} />
      <Icon
        icon="edit"
        size={24}
        color={INK.gray}
        accessibilityLabel={t('roomTalk.topic.titleHeader')}
        onPress={onPress}
      />
      <Icon
        icon="delete"
        size={24}
        color={INK.red}
        accessibilityLabel={t('roomTalk.topic.buttonDel')}
        onPress={() => store.dispatch(GroupTalkAction.updateTopicSelected(undefined))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    gap: 16,
    padding: 12,
    borderRadius: 14,
    backgroundColor: COLOR.gray[100],
  },
  /** In a very narrow window the buttons stand below. */
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 120 },
  picture: { width: 48, height: 48, borderRadius: 10 },
});
