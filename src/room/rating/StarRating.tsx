/*
 * Draws the score as a row of stars that acts as one radio group. A press reports the star's place
 * counted from one, and the owner's new `score` then decides which stars are full, which one is
 * checked and where the label stands.
 */
import { StyleSheet, View } from 'react-native';

import { type TranslationKey, useTranslation } from '@/i18n';
import { I18Text, Icon, Motion, Touch } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { INK } from '@/ui/theme';

import { SCORE_LABELS } from './rating';

interface StarRatingProps {
  /** What is rated. */
  label: TranslationKey;
  /** 0 while nothing is chosen. */
  score: number;
  onRatingChange: (score: number) => void;
}

/** One to five stars. The chosen one says what it means. */
export function StarRating({ label: question, score, onRatingChange }: StarRatingProps) {
  const { t } = useTranslation();
  const size = useIsZoomed() ? 28 : 44;
  return (
    <View role="radiogroup" aria-label={t(question)} style={styles.row}>
      {SCORE_LABELS.map((label, index) => {
        // With a score of 3 the star at index 2 is chosen. With 0 the comparison is against -1, so
        // none is.
        const isChosen = index === score - 1;
        // A score of 3 fills indexes 0 to 2. The value is also the key of `Motion`, so just the
        // stars that switch are mounted anew and zoom in, each 40 ms later than its neighbour.
        const isFull = index < score;
        return (
          <Touch
            key={label}
            role="radio"
            aria-checked={isChosen}
            aria-label={t(label)}
            style={styles.star}
            onPress={() => onRatingChange(index + 1)}
          >
            <Motion key={String(isFull)} isShown from="zoom" delay={index * 40}>
              <Icon icon={isFull ? 'starfull' : 'starempty'} size={size} />
            </Motion>
            {isChosen && (
              <View style={styles.label}>
                <I18Text tx={label} size="xs" weight="medium" color={INK.orange} numberOfLines={1} />
              </View>
            )}
          </Touch>
        );
      })}
    </View>
  );
}

/**
 * The row is 20 higher than a star to leave room for the label, which is positioned absolutely and
 * so does not move the stars.
 */
const STAR = 56;

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center', height: STAR + 20 },
  star: {
    flex: 1,
    maxWidth: STAR,
    height: STAR,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: STAR / 2,
  },
  /** Wider than its star, and centred below it. */
  label: { position: 'absolute', top: STAR, start: -STAR, end: -STAR, alignItems: 'center' },
});
