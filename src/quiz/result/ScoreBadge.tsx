import { StyleSheet, View } from 'react-native';

import { I18Text, Icon, LottieAnimationView } from '@/ui';
import { prefersStillness } from '@/ui/motion/prefersStillness';
import { GradientText } from '@/ui/text/GradientText';
import { COLOR } from '@/ui/theme';

interface ScoreBadgeProps {
  count: number;
  total: number;
  size: number;
}

/** The score on its badge, with light and confetti behind it and Tavo looking over it. */
export function ScoreBadge({ count, total, size }: ScoreBadgeProps) {
  const autoPlay = !prefersStillness();
  const score = String(count);
  const square = (share: number) => ({ width: size * share, height: size * share });
  return (
    <View style={[styles.badge, square(1), { marginTop: size * 0.4 }]}>
      <LottieAnimationView type="shine" autoPlay={autoPlay} style={styles.shine} />
      <LottieAnimationView type="confetti" autoPlay={autoPlay} style={[styles.behind, square(1.8)]} />
      <LottieAnimationView type="tavo2" autoPlay={autoPlay} style={[styles.mascot, square(0.7)]} />
      <Icon icon="emap" size={size} containerStyle={styles.behind} />
      <View role="heading" aria-label={`${score}/${total} câu`} style={styles.score}>
        <GradientText text={score} weight="bold" style={{ fontSize: size * (score.length > 1 ? 0.3 : 0.42) }} />
        <I18Text text={`/${total} câu`} weight="medium" color={COLOR.primary[500]} style={{ fontSize: size * 0.09 }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center' },
  behind: { position: 'absolute' },
  /** Reaches beyond any card. */
  shine: { position: 'absolute', width: 1400, height: 1400 },
  mascot: { position: 'absolute', bottom: '78%' },
  score: { flexDirection: 'row', alignItems: 'baseline' },
});
