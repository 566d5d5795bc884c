import { StyleSheet, View } from 'react-native';

import { ActivityButton, I18Text, Icon } from '@/ui';
import { ShimmerPlaceholder } from '@/ui/images';
import { COLOR } from '@/ui/theme';

interface InboxPlaceholderProps {
  state: 'loading' | 'failed' | 'empty';
  onRetry: () => void;
}

const ROWS = [0.9, 0.7, 0.8, 0.6, 0.85, 0.7];

/** Stands in the inbox while it has no rows. */
export function InboxPlaceholder({ state, onRetry }: InboxPlaceholderProps) {
  if (state === 'loading') {
    return ROWS.map((width, index) => (
      <View key={index} style={styles.row}>
        <ShimmerPlaceholder loading shimmerStyle={styles.avatar} />
        <View style={styles.texts}>
          <ShimmerPlaceholder loading shimmerStyle={[styles.line, { width: `${width * 100}%` }]} />
          <ShimmerPlaceholder loading shimmerStyle={[styles.line, styles.time]} />
        </View>
      </View>
    ));
  }
  return (
    <View style={styles.message}>
      <Icon icon="notificationDefault" size={96} style={styles.picture} />
      <I18Text
        tx={state === 'empty' ? 'notification.empty' : 'internet.unknown-error'}
        color={COLOR.gray[500]}
        align="center"
      />
      {state === 'failed' && (
        <ActivityButton
          tx="vocabulary.action_retry"
          weight="medium"
          color={COLOR.white}
          backgroundColor={COLOR.primary[500]}
          style={styles.button}
          onPress={onRetry}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, width: '100%', maxWidth: 720, alignSelf: 'center', padding: 16 },
  picture: { borderRadius: 48 },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  texts: { flex: 1, justifyContent: 'center', gap: 10 },
  line: { height: 14, borderRadius: 7 },
  time: { width: 110, height: 10 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  button: { height: 44, minWidth: 140, borderRadius: 22 },
});
