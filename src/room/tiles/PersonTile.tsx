import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RoomModerator } from '@/core/model/roomRecords';
import { Avatar, Touch } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR } from '@/ui/theme';

import { EmotionOverlayView } from '../stickers/EmotionOverlayView';
import { SmallTile } from './SmallTile';

interface PersonTileProps {
  person?: Pick<RoomModerator, 'id' | 'avatar'>;
  /** While their camera is on. It covers the tile. */
  picture?: ReactNode;
  /** Width to height. Without it the tile takes the room that there is. */
  shape?: number;
  /** In place of the face. */
  sign?: ReactNode;
  foot: ReactNode;
  /** A button of its own. */
  corner?: ReactNode;
  /** What a press does. */
  label?: string;
  onPress?: () => void;
}

/** Of the width. */
const SMALL = 170;

/** Somebody in a room, with the stickers that they send. */
export function PersonTile({ person, picture, shape, sign, foot, corner, label, onPress }: PersonTileProps) {
  const [isSmall, setSmall] = useState(false);
  const press = onPress ? ({ role: 'button', 'aria-label': label, onPress } as const) : { disabled: true };
  const face = sign || (person && <Avatar uri={person.avatar} size={isTablet ? 80 : 56} />);
  return (
    <SmallTile value={isSmall}>
      <View
        onLayout={({ nativeEvent: { layout } }) => setSmall(layout.width < SMALL)}
        style={[styles.tile, shape === undefined ? styles.filling : { aspectRatio: shape }]}
      >
        <View style={[styles.ground, picture ? styles.covered : undefined]} />
        <Touch {...press} style={styles.picture}>
          {picture ? <View style={StyleSheet.absoluteFill}>{picture}</View> : face}
          <View style={[styles.foot, isSmall && styles.low]}>{foot}</View>
        </Touch>
        {corner && <View style={styles.corner}>{corner}</View>}
        <EmotionOverlayView uid={person?.id ?? 0} />
      </View>
    </SmallTile>
  );
}

const styles = StyleSheet.create({
  tile: { borderRadius: 16 },
  ground: { ...StyleSheet.absoluteFill, borderRadius: 16, backgroundColor: COLOR.gray[800] },
  // Round corners are half clear at their edge: as large as the picture, it would draw a grey line around it.
  covered: { margin: 1, borderRadius: 15 },
  filling: { flex: 1 },
  // It cuts what it holds itself: the tile would cut off the frame that shows where the keys are.
  picture: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // The name covers no chin.
    paddingBottom: 28,
    borderRadius: 16,
    overflow: 'hidden',
  },
  foot: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    paddingTop: 20,
    paddingBottom: 8,
    paddingHorizontal: 8,
    // Dark enough where the name begins, whatever the picture shows.
    backgroundImage: 'linear-gradient(rgba(0, 0, 0, 0), rgba(0, 0, 0, 0.6) 50%)',
  },
  low: { paddingBottom: 4, paddingHorizontal: 4 },
  corner: { position: 'absolute', top: 6, end: 6 },
});
