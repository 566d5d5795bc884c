import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { EVENT_EMITTER } from '@/core/events';
import type { GroupRoom } from '@/core/model/communityRoom';
import { Chip, I18Text, Icon, Touch } from '@/ui';
import { INK } from '@/ui/theme';

import { useLevelLabel } from '../useLevelLabel';
import { CardButtons } from './CardButtons';
import { cardStyles } from './cardStyles';
import { ItemSpeaker } from './ItemSpeaker';
import { RoomTime } from './RoomTime';

/** A room in the lobby. A press opens its sheet, to share and to enter. */
export const ItemListRooms = memo(function ItemListRooms({ item }: { item: GroupRoom }) {
  const level = useLevelLabel(item.recommendLevel);
  const { id, topicId, topicTitle } = item;
  const open = () => EVENT_EMITTER.OPEN_MODAL_SHARE_ROOM_GROUP_TALK.emit(id);
  return (
    <Touch role="group" aria-label={topicTitle} onPress={open} style={cardStyles.card}>
      <RoomTime room={item} />
      <View style={styles.marks}>
        {level !== '' && <Chip text={level} />}
        {Boolean(topicId) && (
          <View style={styles.slides}>
            <Icon icon="icBookOpen" size={16} />
            <I18Text text="SLIDE" size="xxs" weight="medium" color={INK.blue} />
          </View>
        )}
      </View>
      <Touch role="link" onPress={open}>
        <I18Text text={topicTitle} weight="medium" numberOfLines={3} />
      </Touch>
      <View style={cardStyles.end}>
        <ItemSpeaker item={item} style={cardStyles.members} />
        <CardButtons room={item} />
      </View>
    </Touch>
  );
});

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  slides: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
