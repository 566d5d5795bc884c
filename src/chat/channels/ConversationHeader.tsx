import { StyleSheet, View } from 'react-native';

import { Header, I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

interface ConversationHeaderProps {
  name?: string;
  /** 1 online, 0 offline. */
  status?: number;
}

/** With whom the learner talks, and whether they are there. It grows with a long name. */
export const ConversationHeader = ({ name, status }: ConversationHeaderProps) => (
  <Header>
    <View style={styles.partner}>
      {name ? (
        <I18Text text={name} role="heading" aria-level={1} size="md" weight="bold" align="center" numberOfLines={3} />
      ) : null}
      {status !== undefined && (
        <I18Text text={status === 1 ? 'Online' : 'Offline'} size="xs" color={COLOR.gray[700]} align="center" />
      )}
    </View>
  </Header>
);

const styles = StyleSheet.create({
  partner: { paddingVertical: 8 },
});
