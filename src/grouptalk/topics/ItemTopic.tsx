import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { EVENT_EMITTER } from '@/core/events';
import { TopicType } from '@/core/model/enums';
import type { TopicItem } from '@/core/model/topicRecords';
import { changeTopicAction } from '@/core/store/groupTalk/actions';
import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import { store } from '@/core/store/store';
import { pictureOf } from '@/daily';
import { $router } from '@/shell/router';
import { I18Text, Icon, Image, PillButton, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { INK } from '@/ui/theme';

import { rolesOf } from '../roles';

const open = (topic: TopicItem): void =>
  $router.push('TopicDetailScreen', {
    id: topic.topic_id,
    button: [],
    requestParams: {},
    type: 'booking',
    preloadTopicImage: pictureOf(topic, 512),
    hideTotalLearnedUserView: true,
  });

/** For the room that the learner is in, or for the one in the open form. */
function takeTopic(topic: TopicItem, isInRoom: boolean): void {
  EVENT_EMITTER.CLOSE_ALL_MODAL_TOPICS.emit();
  if (isInRoom) {
    const { communityRoomId } = rolesOf(store.getState());
    void store.dispatch(changeTopicAction({ communityRoomId, topicId: topic.topic_id }));
  } else store.dispatch(GroupTalkAction.updateTopicSelected(topic));
}

/** What the members of a room will see: questions or slides. */
const kindOf = ({ topic_type }: TopicItem): string => (topic_type === TopicType.DISCUSSION ? 'Outline' : 'SLIDE');

interface ItemTopicProps {
  item: TopicItem;
  /** The topic is for the room that the learner is in, not for a new one. */
  isInRoom: boolean;
}

/** A topic of the store: one press shows its page, another takes it. */
export const ItemTopic = memo(function ItemTopic({ item, isInRoom }: ItemTopicProps) {
  return (
    <View style={styles.row}>
      <Touch role="link" onPress={() => open(item)} style={styles.topic}>
        <Image source={pictureOf(item, 256)} style={styles.picture} />
        <View style={styles.texts}>
          <I18Text text={item.topic_title} weight="medium" numberOfLines={2} />
          <View style={styles.kind}>
            <Icon icon="outline" size={16} />
            <I18Text text={kindOf(item)} size="xs" color={INK.orange} />
          </View>
        </View>
      </Touch>
      <PillButton
        tx={isInRoom ? 'roomTalk.topic.buttonSelect' : 'roomTalk.add'}
        onPress={() => takeTopic(item, isInRoom)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: SPACE.page, paddingVertical: 8 },
  topic: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, borderRadius: 12 },
  picture: { width: 70, height: 70, borderRadius: 12 },
  texts: { flex: 1, gap: 6 },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
