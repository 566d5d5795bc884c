import { StyleSheet } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { I18Text, Screen } from '@/ui';
import { COLOR } from '@/ui/theme';

import { Card } from '../rows/Card';

/** Who the learner is, what they have learnt and own, and the way to all pages about it. */
export default function ProfileScreen() {
  const user = useUserInfo();
  return (
    <Screen preset="scroll" backgroundColor={COLOR.background[500]} contentContainerStyle={styles.page}>
      <Card>
        <I18Text text={user?.name ?? ''} size="lg" weight="medium" role="heading" style={styles.name} />
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16, paddingBottom: 32 },
  name: { paddingVertical: 16 },
});
