import { StyleSheet, View } from 'react-native';

import { GradientText, I18Text, Icon, LottieAnimationView, useReadInFront } from '@/ui';
import { READ_FROM_LEFT } from '@/ui/layout/reading';
import { prefersStillness } from '@/ui/motion/prefersStillness';
import { COLOR } from '@/ui/theme';

interface ScoreBadgeProps {
  /** Missing until the service has told it. */
  count?: number;
  total: number;
  size: number;
}

/** The score on its badge, with light and confetti behind it and Tavo looking over it. */
export function ScoreBadge({ count, total, size }: ScoreBadgeProps) {
  const autoPlay = !prefersStillness();
  const score = String(count ?? 0);
  const rest = `/${total} câu`;
  const heading = useReadInFront(count !== undefined);
  // Two digits need more room.
  const [large, small] = score.length > 1 ? [0.27, 0.075] : [0.42, 0.09];
  const box = (width: number, height = width) => ({ width: size * width, height: size * height });
  return (
    <View style={[styles.badge, box(1), { marginTop: size * 0.4 }]}>
      <LottieAnimationView type="shine" autoPlay={autoPlay} style={styles.shine} />
      <LottieAnimationView type="confetti" autoPlay={autoPlay} style={[styles.confetti, box(2.6, 1.8)]} />
      <LottieAnimationView type="tavo2" autoPlay={autoPlay} style={[styles.mascot, box(0.7)]} />
      <Icon icon="emap" size={size} containerStyle={styles.behind} />
      <View ref={heading} accessible role="heading" aria-label={score + rest} style={[READ_FROM_LEFT, styles.score]}>
        {/* They fill the badge: a phone's larger letters would leave it. */}
        <GradientText text={score} allowFontScaling={false} weight="bold" style={{ fontSize: size * large }} />
        <I18Text
          text={rest}
          allowFontScaling={false}
          weight="medium"
          color={COLOR.primary[500]}
          style={{ fontSize: size * small }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center' },
  behind: { position: 'absolute' },
  /** Ends with the badge: over words it would be hard to read them. */
  confetti: { position: 'absolute', bottom: 0 },
  /** Reaches beyond any card. */
  shine: { position: 'absolute', width: 1400, height: 1400 },
  mascot: { position: 'absolute', bottom: '78%' },
  /** Also for readers from right to left: the score stands before the total. */
  score: { flexDirection: 'row', alignItems: 'baseline' },
});
