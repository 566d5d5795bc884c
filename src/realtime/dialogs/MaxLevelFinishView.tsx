import { ScrollView, StyleSheet, View } from 'react-native';

import type { RoomCompletionInfo } from '@/core/model/afterLessonRecords';
import { useAppLevel } from '@/core/store/accessors';
import { I18Text, MainButton } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useMaxDimensions } from '@/ui/layout/useMaxDimensions';
import { COLOR } from '@/ui/theme';

import { usePopup } from '../popups/usePopup';
import { DialogPicture } from './DialogPicture';
import { openRating } from './openRating';
import { shortLevelName } from './shortLevelName';

/** The learner has finished the highest level's course. */
export function MaxLevelFinishView({ data }: { data: RoomCompletionInfo }) {
  const popups = usePopup();
  const { screenWidth, screenHeight, insets } = useMaxDimensions();
  const level = useAppLevel(data.user_level);
  const { user_level_history_id: historyId } = data;
  const size = isTablet
    ? { width: Math.min(screenWidth * 0.4, 500), height: screenHeight * 0.94, borderRadius: 16 }
    : { width: screenWidth, height: screenHeight, paddingTop: insets.top, paddingBottom: 24 + insets.bottom };
  return (
    <View style={[styles.panel, size]}>
      <ScrollView contentContainerStyle={styles.praise}>
        <DialogPicture icon="tavoLikeDash" size={240} />
        <I18Text size="xl" weight="bold" align="center" role="heading">
          Chúc mừng bạn đã hoàn thành khóa học {level ? shortLevelName(level.name) : 'N/A'} tại Tavo.
        </I18Text>
      </ScrollView>
      {!!historyId && <MainButton tx="common.seeDetail" onPress={() => openRating(popups, historyId)} />}
      <MainButton tx="common.action_close" look="white" onPress={() => popups.hidePopup()} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, padding: SPACE.dialog, backgroundColor: COLOR.yellow },
  praise: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
});
