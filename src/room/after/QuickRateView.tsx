import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UserPopup } from '@/core/model/afterLessonRecords';
import { usePopup } from '@/realtime';
import { markLevelResultRead } from '@/realtime/dialogs/markLevelResultRead';
import { openRating } from '@/realtime/dialogs/openRating';
import { Avatar, CloseButton, I18Text, PillButton } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR, paint } from '@/ui/theme';

const { backgroundColor, color } = paint(COLOR.blue);

/** The teacher has said a word about the lesson. A press beside it leaves it for later. */
export function QuickRateView({ data }: { data: UserPopup }) {
  const popups = usePopup();
  const { width } = useScreenSize();
  const { moderator_name: name, moderator_avatar: avatar, level_history_id: historyId } = data.data?.level_up ?? {};
  useEffect(() => markLevelResultRead(data), [data]);
  return (
    <View style={[styles.bar, isTablet ? [styles.card, { width: width * 0.7 }] : { width }]}>
      {!useIsZoomed() && <Avatar uri={avatar} size={64} style={styles.photo} />}
      <View style={styles.words}>
        <I18Text tx="common.quickRate" txOptions={{ name: name ?? '' }} weight="medium" color={color} role="heading" />
        <PillButton
          tx="common.seeDetail"
          look="filled"
          style={styles.more}
          onPress={() => openRating(popups, historyId ?? '')}
        />
      </View>
      <CloseButton color={color} onPress={() => popups.hidePopup()} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-start', gap: 16, padding: 20, backgroundColor },
  card: { marginVertical: 16, borderRadius: 20 },
  photo: { borderWidth: 3, borderColor: COLOR.white, borderRadius: 36 },
  words: { flex: 1, gap: 12 },
  more: { alignSelf: 'flex-start' },
});
