import { useEventListener } from 'expo';
import { type VideoPlayer, VideoView } from 'expo-video';
import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { I18Text, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

interface VideoTileProps {
  player: VideoPlayer;
  name: string;
  isTeacher?: boolean;
  style?: StyleProp<ViewStyle>;
  /** With how long it lasts, in seconds. */
  onLoad?: (duration: number) => void;
}

/** One person of the recorded lesson, as that person's tile looks in a real one. */
export function VideoTile({ player, name, isTeacher = false, style, onLoad }: VideoTileProps) {
  // A player is ready anew each time it has waited for the network.
  const isLoaded = useRef(false);
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status !== 'readyToPlay' || isLoaded.current) return;
    isLoaded.current = true;
    player.play();
    onLoad?.(player.duration);
  });
  return (
    <View style={[styles.tile, style]}>
      <VideoView
        player={player}
        contentFit="cover"
        nativeControls={false}
        playsInline
        accessibilityLabel={name}
        style={styles.video}
      />
      <View style={styles.foot}>
        <View style={styles.name}>
          <I18Text text={name} size="xxs" weight="medium" numberOfLines={1} color={COLOR.white} style={styles.text} />
          {isTeacher && <Icon icon="shield" size={14} />}
        </View>
        {isTeacher && <Icon icon="threedot" size={16} color={COLOR.white} containerStyle={styles.more} />}
      </View>
    </View>
  );
}

const VEIL = 'rgba(17, 24, 39, 0.75)';

const styles = StyleSheet.create({
  tile: { aspectRatio: 3 / 4, borderRadius: 16, overflow: 'hidden', backgroundColor: COLOR.gray[800] },
  video: { width: '100%', height: '100%' },
  foot: {
    position: 'absolute',
    start: 8,
    end: 8,
    bottom: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
  },
  name: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: VEIL,
  },
  text: { flexShrink: 1 },
  more: { padding: 4, borderRadius: 12, transform: [{ rotate: '90deg' }], backgroundColor: VEIL },
});
