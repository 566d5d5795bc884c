import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { UserPopup } from '@/core/model/afterLessonRecords';
import { withToken } from '@/core/session/ownPages';
import { useAppLevel } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { usePopup } from '@/realtime';
import { markLevelResultRead } from '@/realtime/dialogs/markLevelResultRead';
import { usePictureSize } from '@/realtime/dialogs/usePictureSize';
import { useRatingPage } from '@/realtime/dialogs/useRatingPage';
import { EmbeddedPage, I18Text, LottieAnimationView, MainButton } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useMaxDimensions } from '@/ui/layout/useMaxDimensions';
import { COLOR, paint } from '@/ui/theme';

const { backgroundColor, color } = paint(COLOR.blue);

/** A new level, and on request the teacher's words about it. */
export function LevelUpScreen({ data }: { data: UserPopup }) {
  const { t } = useTranslation();
  const { hidePopup } = usePopup();
  const { maxWidth, maxHeight, insets } = useMaxDimensions();
  const { level, level_history_id: historyId } = data.data?.level_up ?? {};
  const levelName = useAppLevel(level)?.name ?? '';
  const page = useRatingPage(historyId, withToken);
  const picture = usePictureSize(220);
  const [isPageOpen, setPageOpen] = useState(false);
  useEffect(() => markLevelResultRead(data), [data]);

  const size = { width: maxWidth, height: maxHeight, paddingTop: insets.top };
  const foot = { paddingBottom: 24 + insets.bottom };
  if (isPageOpen) {
    return (
      <View style={[styles.page, size]}>
        <EmbeddedPage {...page} label={t('common.action_detail')} />
        <View style={[styles.floating, foot]} pointerEvents="box-none">
          <MainButton tx="daily.iUnderstand" style={styles.button} onPress={() => hidePopup()} />
        </View>
      </View>
    );
  }
  return (
    <View style={[styles.panel, size, isTablet && styles.card]}>
      <LottieAnimationView type="confetti" style={StyleSheet.absoluteFill} />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.praise}>
        <LottieAnimationView type="levelUp" style={{ width: picture, height: picture }} />
        <I18Text tx="common.congratulation" size="xl" weight="bold" align="center" color={color} role="heading" />
        <I18Text tx="common.level_up" align="center" color={color} />
        <I18Text text={levelName} size="xxl" weight="bold" align="center" color={color} />
      </ScrollView>
      <View style={[styles.foot, foot]}>
        {!!historyId && (
          <MainButton tx="common.action_detail" look="yellow" style={styles.way} onPress={() => setPageOpen(true)} />
        )}
        <MainButton tx="common.ok" look="white" style={styles.way} onPress={() => hidePopup()} />
      </View>
    </View>
  );
}

const WIDTH = 440;

const styles = StyleSheet.create({
  panel: { alignItems: 'center', backgroundColor },
  card: { width: 500, height: 600 },
  scroll: { alignSelf: 'stretch' },
  praise: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: SPACE.dialog },
  /** One below the other on phones; lying, they are too low for that. */
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    width: '100%',
    maxWidth: WIDTH,
    gap: 12,
    paddingHorizontal: SPACE.dialog,
  },
  way: { flexGrow: 1, flexShrink: 1, flexBasis: 180 },
  page: { backgroundColor: COLOR.white },
  floating: { position: 'absolute', start: 24, end: 24, bottom: 0, alignItems: 'center' },
  button: { alignSelf: 'center', width: '100%', maxWidth: WIDTH, boxShadow: '0 4px 16px rgba(0, 0, 0, 0.2)' },
});
