import { StyleSheet, View } from 'react-native';

import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { I18Text, iconRegistry, Image, ShimmerPlaceholder } from '@/ui';
import { COLOR } from '@/ui/theme';

import { MOST_TEACHERS } from './useSuggestedTeachers';

const COMING = Array.from({ length: MOST_TEACHERS }, (_, place) => place);

/** Teachers whom the learner could meet. Without a list they are on their way. */
export const ListModTutorialComponent = ({ mods }: { mods?: readonly ModeratorSuggestion[] }) => (
  <View style={styles.grid}>
    {mods
      ? mods.map(({ moderator_id, moderator_info: { avatar, name } }) => (
          <View key={moderator_id} style={styles.cell}>
            <View>
              <Image source={avatar} defaultSource={iconRegistry.avatarDefault} style={styles.picture} />
              <View style={styles.dot} />
            </View>
            <I18Text text={name} size="xs" weight="bold" align="center" numberOfLines={2} />
          </View>
        ))
      : COMING.map((place) => (
          <View key={place} style={styles.cell}>
            <ShimmerPlaceholder loading shimmerStyle={[styles.picture, styles.coming]} />
            <ShimmerPlaceholder loading shimmerStyle={styles.name} />
          </View>
        ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  cell: { width: '25%', alignItems: 'center', gap: 6, paddingHorizontal: 2 },
  picture: { width: 56, height: 56, borderRadius: 16, backgroundColor: COLOR.gray[100] },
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
  name: { width: 48, height: 12, margin: 3 },
});
