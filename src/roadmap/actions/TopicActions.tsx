import { StyleSheet, View } from 'react-native';

import type { TopicRow } from '../detail/rowsOf';
import { actionButtons } from './actionButtons';
import { ActionPopoverButton } from './ActionPopoverButton';
import { useTopicActions } from './useTopicActions';

/** What the learner can do with a topic now. */
export function TopicActions({ row }: { row: TopicRow }) {
  const take = useTopicActions(row);
  return (
    <View style={styles.buttons}>
      {actionButtons(row.topic.dropdown_buttons).map(({ action, ...button }) => (
        <ActionPopoverButton key={action} {...button} onPress={() => take(action)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { width: 240, maxWidth: '100%', gap: 12 },
});
