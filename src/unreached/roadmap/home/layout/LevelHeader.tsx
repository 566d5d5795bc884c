/*
 * A back button, and beside it the picture and short name of the level that the learner's own
 * course belongs to. Both come from useHome, so the row may be there before its level is. What
 * going back means is up to the page that passes onBack.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text, Icon, Image } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { useHome } from '../data/useHome';
import { column } from './column';

/** Which level the learner's own course belongs to, and the way back to the road of all levels. */
export function LevelHeader({ onBack }: { onBack: () => void }) {
  const { t } = useTranslation();
  const { levels, roadmapDetailConfig } = useHome();
  // Matched by level number, not by place in the list. Until both the levels and the course have
  // come there is no match, and the back button stands alone.
  const level = levels?.find((one) => one.level === roadmapDetailConfig?.user_level);
  return (
    <View style={[styles.row, column]}>
      <Icon icon="backButton" accessibilityLabel={t('common.back')} onPress={onBack} />
      {level && (
        <>
          <Image source={level.image} contentFit="contain" style={styles.picture} />
          <I18Text text={level.short_name} weight="medium" style={styles.name} />
        </>
      )}
    </View>
  );
}

/**
 * The 76 is the picture's 60 and the 16 of padding below it, so nothing underneath moves when the
 * picture appears.
 */
const styles = StyleSheet.create({
  /** As high before its level has come. */
  row: {
    minHeight: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: SPACE.page,
    paddingBottom: 16,
  },
  picture: { width: 60, height: 60 },
  name: {
    flexShrink: 1,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: COLOR.white,
    overflow: 'hidden',
  },
});
