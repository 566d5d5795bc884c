import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { Avatar, I18Text, Icon, PictureRow, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

export const PICTURE = 72;

interface FavouriteTeacherItemProps {
  item: ModeratorSuggestion;
  /** Stands at the row's end. */
  button: ReactNode;
  onPress: () => void;
}

/** A teacher whom the learner has chosen, or ruled out. The row opens the profile. */
export const FavouriteTeacherItem = ({ item, button, onPress }: FavouriteTeacherItemProps) => (
  <PictureRow
    role="group"
    picture={<Avatar uri={item.moderator_info.avatar} size={PICTURE} />}
    end={button}
    onPress={onPress}
  >
    {/* Keys and screen readers open the profile by the name. */}
    <Touch role="link" onPress={onPress} style={styles.texts}>
      <I18Text text={item.moderator_info.name} size="md" weight="bold" numberOfLines={3} />
      <View style={styles.line}>
        <Icon icon="shield" size={16} />
        <I18Text tx="profile.teacher" size="xs" color={COLOR.gray[700]} />
      </View>
    </Touch>
  </PictureRow>
);

const styles = StyleSheet.create({
  texts: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
