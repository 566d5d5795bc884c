import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';

import { useStateOf } from '@/core/State';
import { useAppSelector } from '@/core/store/store';
import { useTranslation } from '@/i18n';
import { useSticker } from '@/room';
import { useIsWide } from '@/ui/layout/useIsWide';
import { COLOR } from '@/ui/theme';

import { voice } from '../services';
import { BarButton } from './BarButton';
import { ChatButton } from './ChatButton';
import { controlsOf } from './controlsOf';
import { CameraButton, MicrophoneButton } from './DeviceButtons';
import { HandButton } from './HandButton';
import { ListenerLine } from './ListenerLine';
import { ReconnectButton } from './ReconnectButton';

/** The bar of a group room, with what a member can do there. Most of it needs the room's voices. */
export const ControlRoom = memo(function ControlRoom() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const isWide = useIsWide();
  const isOut = !useStateOf(voice.isJoined);
  const { hasMicrophone, hasCamera, hasHand, isHandUp, isLeading, hands } = useAppSelector(controlsOf, shallowEqual);
  const stickers = useSticker();
  const side = [styles.side, isWide && styles.half];
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      {!isWide && <ListenerLine disabled={isOut} style={styles.line} />}
      <View style={styles.row}>
        <View style={side}>
          {hasMicrophone && <MicrophoneButton disabled={isOut} />}
          {hasCamera && <CameraButton disabled={isOut} />}
          {isOut && <ReconnectButton />}
        </View>
        {isWide && <ListenerLine disabled={isOut} />}
        <View style={[side, styles.end]}>
          {hasHand && <HandButton isUp={isHandUp} isLeading={isLeading} count={hands} disabled={isOut && isLeading} />}
          <BarButton
            icon="rategood"
            accessibilityLabel={t('room.tab.emoji')}
            disabled={isOut}
            onPress={stickers.onShow}
          />
          <View style={styles.divider} />
          <ChatButton disabled={isOut} />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  /** A finger that rests on a button must not mark its text. */
  bar: { backgroundColor: COLOR.white, userSelect: 'none' } as ViewStyle,
  line: { borderBottomWidth: 1, borderBottomColor: COLOR.gray[200] },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  side: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  /** Both sides are as wide, so that what stands between them is in the middle. */
  half: { flexBasis: 0 },
  end: { justifyContent: 'flex-end' },
  divider: { width: 1, height: 24, backgroundColor: COLOR.gray[300] },
});
