import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/ui/button/MainButton';
import { SPACE } from '@/ui/layout/space';
import { lazyView } from '@/ui/lazyView';
import { I18Text } from '@/ui/text/I18Text';
import { I18TextMarkdown } from '@/ui/text/I18TextMarkdown';
import { COLOR } from '@/ui/theme';

const Mascot = lazyView(async () => ({ default: (await import('@/ui/animations')).LottieAnimationView }));

/** Stands in place of the app, so it needs nothing of it: no store, no provider, no navigation. */
export function CrashView({ onRestart }: { onRestart: () => void }) {
  return (
    <View style={styles.screen} role="alert">
      <View style={styles.mascot}>
        <Mascot type="tavo1" style={styles.mascot} />
      </View>
      <I18Text tx="crash.title" weight="bold" size="lg" align="center" />
      <I18TextMarkdown tx="crash.description" align="center" sizes={{ body: 'sm' }} />
      <MainButton tx="crash.button" style={styles.button} onPress={onRestart} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: SPACE.page,
    backgroundColor: COLOR.background[100],
  },
  mascot: { width: 200, height: 200 },
  button: { alignSelf: 'center', marginTop: 12 },
});
