/*
 * Lays out the line at the foot of a tile: the microphone sign, then the name with its flag, then
 * whatever the caller adds. A narrow tile, known from context, gets smaller type and tighter gaps.
 */
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RoomModerator } from '@/core/model/roomRecords';
import { Flag, I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

import { SmallTile } from './SmallTile';

interface PersonNameProps {
  /**
   * May be missing while nobody is known; the row is still drawn, with the voice in it.
   */
  person?: Pick<RoomModerator, 'name' | 'country'>;
  /** What their microphone does. */
  voice: ReactNode;
  children?: ReactNode;
}

/** Who it is, and whether they talk. */
export function PersonName({ person, voice, children }: PersonNameProps) {
  const isSmall = useContext(SmallTile);
  return (
    <View style={[styles.row, isSmall && styles.tight]}>
      {voice}
      <View style={styles.name}>
        <I18Text
          text={person?.name}
          size={isSmall ? 13 : 'xs'}
          weight="medium"
          color={COLOR.white}
          numberOfLines={1}
          style={styles.text}
        />
        <Flag country={person?.country ?? ''} size={isSmall ? 14 : 16} />
      </View>
      {children}
    </View>
  );
}

/**
 * The name takes the width left over and may shrink below its text, so a long one is cut to a
 * single line and the flag and the children stay visible.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 4 },
  tight: { gap: 2 },
  text: { flexShrink: 1 },
});
