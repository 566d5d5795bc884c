/*
 * Draws a grid of teachers, each with a picture, a green dot and a name. The mods prop alone
 * decides what is seen: undefined gives shimmering placeholders, a list gives its teachers, and an
 * empty list an empty grid.
 */
import { StyleSheet, View } from 'react-native';

import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { I18Text, iconRegistry, Image, ShimmerPlaceholder } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR } from '@/ui/theme';

import { MOST_TEACHERS } from './useSuggestedTeachers';

/**
 * The numbers 0 to 7, one for each placeholder and its key. As many are drawn as can be asked for,
 * so a full answer takes the same number of cells.
 */
const COMING = Array.from({ length: MOST_TEACHERS }, (_, place) => place);

/** Teachers whom the learner could meet. Without a list they are on their way. */
export const ListModTutorialComponent = ({ mods }: { mods?: readonly ModeratorSuggestion[] }) => (
  <View style={styles.grid}>
    {mods
      ? mods.map(({ moderator_id, moderator_info: { avatar, name } }) => (
          <View key={moderator_id} style={styles.cell}>
            <View style={styles.place}>
              <Image source={avatar} defaultSource={iconRegistry.avatarDefault} style={styles.picture} />
              <View style={styles.dot} />
            </View>
            <I18Text text={name} size="xs" weight="bold" align="center" numberOfLines={2} />
          </View>
        ))
      : COMING.map((place) => (
          <View key={place} style={styles.cell}>
            <ShimmerPlaceholder loading style={styles.place} shimmerStyle={[styles.picture, styles.coming]} />
            <ShimmerPlaceholder loading shimmerStyle={styles.name} />
          </View>
        ))}
  </View>
);

/**
 * Cells of 25% put four in a row, so eight teachers fill two rows. The grid's margin of -8 lets it
 * reach beyond its parent on both sides. A place is square by its aspectRatio and at most 56 wide;
 * the picture fills it, and the dot hangs 3 over its corner.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, marginHorizontal: -8 },
  cell: { width: '25%', alignItems: 'center', gap: 6 },
  /** Four in a row come close on the narrowest phones. */
  place: { width: '90%', maxWidth: 56, aspectRatio: 1 },
  picture: { width: '100%', height: '100%', borderRadius: 16, backgroundColor: COLOR.gray[100] },
  dot: {
    position: 'absolute',
    end: -3,
    bottom: -3,
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: COLOR.white,
    backgroundColor: COLOR.green[500],
  },
  coming: { margin: 0 },
  /** Beside each other they have less room than a name needs. */
  name: { width: 48, height: isTablet ? 12 : 30, margin: 3 },
});
