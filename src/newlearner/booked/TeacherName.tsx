import { StyleSheet, View } from 'react-native';

import { Avatar, I18Text } from '@/ui';

interface TeacherNameProps {
  name?: string;
  avatar?: string;
  /** Two letters. */
  country?: string;
  size?: number;
}

export const TeacherName = ({ name = '', avatar, country, size = 32 }: TeacherNameProps) => (
  <View style={styles.teacher}>
    <Avatar uri={avatar} country={country} size={size} />
    <I18Text text={name} weight="medium" style={styles.name} />
  </View>
);

const styles = StyleSheet.create({
  teacher: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexShrink: 1 },
});
