import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

interface ConversationTitleProps {
  name?: string;
  /** 1 online, 0 offline. */
  status?: number;
}

/** With whom the learner talks, and whether they are there. */
export const ConversationTitle = ({ name, status }: ConversationTitleProps) => (
  <View style={styles.title}>
    {name ? <I18Text text={name} role="heading" size="md" weight="bold" align="center" numberOfLines={3} /> : null}
    {status !== undefined && (
      <I18Text text={status === 1 ? 'Online' : 'Offline'} size="xs" color={COLOR.gray[700]} align="center" />
    )}
  </View>
);

const styles = StyleSheet.create({
  title: { alignItems: 'center' },
});
