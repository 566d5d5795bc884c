import type { ReactNode } from 'react';
import { type ImageStyle, StyleSheet, View } from 'react-native';

import type { GroupMember } from '@/core/model/communityRoom';
import { EmotionOverlayView } from '@/room';
import { Flag, I18Text, iconRegistry, Image, Touch } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR } from '@/ui/theme';

import { GLASS } from './glass';

interface StageTileProps {
  member: Pick<GroupMember, 'userId' | 'name' | 'avatar' | 'country'>;
  /** Their camera's, while it is on. */
  picture?: ReactNode;
  /** Width to height. */
  shape?: number;
  /** What their microphone does. */
  voice: ReactNode;
  isTalking?: boolean;
  nameColor?: string;
  /** Behind the name. */
  mark?: ReactNode;
  onPress?: () => void;
}

/** Somebody on the stage, with the stickers that they send. The name covers no face. */
export function StageTile({
  member: { userId, name, avatar, country },
  picture,
  shape = 1,
  voice,
  isTalking = false,
  nameColor = COLOR.white,
  mark,
  onPress,
}: StageTileProps) {
  const press = onPress ? ({ role: 'button', 'aria-label': name, onPress } as const) : { disabled: true };
  const face = { source: avatar, defaultSource: iconRegistry.avatarDefault };
  return (
    <View style={{ aspectRatio: shape }}>
      <Touch {...press} style={styles.tile}>
        {picture ? (
          <>
            <Image {...face} blur={10} style={styles.backdrop} />
            <View style={styles.picture}>{picture}</View>
          </>
        ) : (
          <View style={styles.place}>
            <Image {...face} style={styles.face} />
          </View>
        )}
        <View style={styles.foot}>
          <View style={styles.name}>
            {voice}
            <I18Text
              text={name}
              size={isTablet ? 'sm' : 13}
              weight="medium"
              color={nameColor}
              numberOfLines={1}
              style={styles.text}
            />
            <Flag country={country} size={isTablet ? 16 : 12} />
            {mark && <View style={styles.mark}>{mark}</View>}
          </View>
        </View>
        {isTalking && <View style={styles.talking} />}
      </Touch>
      <EmotionOverlayView uid={userId} />
    </View>
  );
}

const EDGE = 5;
const NAME = isTablet ? 32 : 26;
const CORNER = 16;
/** Of a face. */
const MOST = 280;

const styles = StyleSheet.create({
  // It cuts what it holds itself: a frame around it would cut off the one that shows where the keys are.
  tile: { flex: 1, borderRadius: CORNER, overflow: 'hidden', backgroundColor: GLASS },
  /** Larger than the tile, which keeps its blurred edges out of sight. */
  backdrop: { ...StyleSheet.absoluteFill, transform: 'scale(1.2)' } as ImageStyle,
  /** Beside the video the backdrop is as dark as the stage, whatever colours it has. */
  picture: { ...StyleSheet.absoluteFill, backgroundColor: `${COLOR.gray[900]}DD` },
  place: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: EDGE,
    paddingBottom: NAME + EDGE + 2,
  },
  face: {
    height: '100%',
    maxWidth: MOST,
    maxHeight: MOST,
    aspectRatio: 1,
    borderRadius: MOST / 2,
    backgroundColor: COLOR.gray[100],
  },
  foot: { position: 'absolute', start: EDGE, end: EDGE, bottom: EDGE, flexDirection: 'row' },
  name: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: isTablet ? 6 : 3,
    height: NAME,
    paddingHorizontal: isTablet ? 8 : 5,
    borderRadius: NAME / 2,
    backgroundColor: `${COLOR.gray[900]}E6`,
  },
  text: { flexShrink: 1 },
  /** On the corner, like a crown: beside the flag it would leave no room for a host's name. */
  mark: { position: 'absolute', top: -10, end: -4, padding: 3, borderRadius: 10, backgroundColor: COLOR.gray[900] },
  talking: {
    ...StyleSheet.absoluteFill,
    borderWidth: 3,
    borderRadius: CORNER,
    borderColor: COLOR.primary[500],
    pointerEvents: 'none',
  },
});
