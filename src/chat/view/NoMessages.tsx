import { StyleSheet, View } from 'react-native';

import { FailureView, I18Text, Icon, ShimmerPlaceholder } from '@/ui';
import { column } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK } from '@/ui/theme';

import type { Beginning } from '../talk/Conversation';

/** The shapes of a short talk. */
const BUBBLES = [
  { width: '55%', alignSelf: 'flex-start' },
  { width: '70%', alignSelf: 'flex-start' },
  { width: '40%', alignSelf: 'flex-end' },
  { width: '60%', alignSelf: 'flex-start' },
] as const;

/** What a chat shows in place of its messages: that they are on their way, could not be had, or don't exist. */
export function NoMessages({ beginning, onRetry }: { beginning: Beginning; onRetry: () => void }) {
  if (typeof beginning === 'object') return <FailureView isQuiet error={beginning.error} onRetry={onRetry} />;
  if (beginning === 'loaded') {
    return (
      <View style={styles.nothing}>
        <Icon icon="chatTab" size={64} color={COLOR.gray[400]} />
        <I18Text tx="roomTalk.chat.emtyMessage" color={INK.gray} align="center" />
      </View>
    );
  }
  return (
    <View style={styles.talk}>
      {BUBBLES.map((bubble, index) => (
        <ShimmerPlaceholder key={index} loading style={bubble} shimmerStyle={styles.bubble} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  nothing: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: SPACE.dialog },
  talk: {
    ...column,
    flex: 1,
    justifyContent: 'flex-end',
    gap: 4,
    padding: 8,
  },
  bubble: { height: 44, borderRadius: 16 },
});
