import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { COLOR } from '@/ui/theme';

/** The white card in the middle of the page. */
export const QuizCard = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: 32, overflow: 'hidden', backgroundColor: COLOR.white },
});
