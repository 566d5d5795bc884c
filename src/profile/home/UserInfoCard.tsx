import { StyleSheet, View } from 'react-native';

import { selectLevel, useUserInfo } from '@/core/store/accessors';
import { useAppSelector } from '@/core/store/store';
import { Avatar, Chip, I18Text } from '@/ui';

import { Card } from '../rows/Card';
import { levelNameOf } from './levelNameOf';

export function UserInfoCard() {
  const user = useUserInfo();
  const level = useAppSelector((state) => levelNameOf(user, (id) => selectLevel(state, id)));
  return (
    <Card style={styles.card}>
      <Avatar uri={user?.avatar} size={72} country={user?.country || 'VN'} />
      <View style={styles.texts}>
        <I18Text text={user?.name ?? ''} role="heading" size="lg" weight="bold" />
        {level !== '' && <Chip text={level} />}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16, paddingVertical: 16 },
  /** Below the picture where the page is zoomed. */
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 120, gap: 8 },
});
