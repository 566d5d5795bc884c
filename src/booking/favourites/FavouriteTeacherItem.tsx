import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { Avatar, I18Text, Icon, PictureRow, Touch } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR } from '@/ui/theme';

export const PICTURE = 72;

interface FavouriteTeacherItemProps {
  item: ModeratorSuggestion;
  /** Stands at the row's end, or below the name where there is no room beside it. */
  button: ReactNode;
  onPress: () => void;
}

/** A teacher whom the learner has chosen, or ruled out. The row opens the profile. */
export function FavouriteTeacherItem({ item, button, onPress }: FavouriteTeacherItemProps) {
  const { name, avatar } = item.moderator_info;
  const size = useIsZoomed() ? PICTURE / 2 : PICTURE;
  return (
    <PictureRow role="group" aria-label={name} picture={<Avatar uri={avatar} size={size} />} onPress={onPress}>
      <View style={styles.content}>
        {/* Keys and screen readers open the profile by the name. */}
        <Touch role="link" onPress={onPress} style={styles.texts}>
          <I18Text text={name} size="md" weight="bold" numberOfLines={3} />
          <View style={styles.line}>
            <Icon icon="shield" size={16} />
            <I18Text tx="profile.teacher" size="xs" color={COLOR.gray[700]} />
          </View>
        </Touch>
        {button}
      </View>
    </PictureRow>
  );
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 8 },
  /** Wide enough for the longest of common names. */
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 120, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
