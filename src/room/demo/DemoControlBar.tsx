import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n';
import { useAgora } from '@/realtime';
import { Icon } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { useSticker } from '../stickers/RoomStickerProvider';

/** Looks like the controls of a lesson; in a recorded one only the stickers can be opened. */
export function DemoControlBar() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { isMuted } = useAgora();
  const { onShow } = useSticker();
  return (
    <View style={[styles.bar, { paddingBottom: bottom + 10 }]}>
      <Icon icon={isMuted ? 'microMuted' : 'microTalking'} size={36} containerStyle={styles.microphone} />
      <Icon icon="sticker" size={36} accessibilityLabel={t('room.tab.emoji')} onPress={onShow} />
      <View style={styles.line} />
      <Icon icon="roomChat" size={36} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingTop: 10,
    paddingHorizontal: SPACE.page,
    borderTopWidth: 1,
    borderTopColor: COLOR.gray[200],
    backgroundColor: COLOR.white,
  },
  microphone: { flex: 1, alignItems: 'flex-start' },
  line: { width: 1, height: 24, backgroundColor: COLOR.gray[300] },
});
