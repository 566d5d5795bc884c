/*
 * Draws a heart that switches a teacher as favourite and plays an animation when `toggleFavourite`
 * says so. Whether the heart is full is read from the store and not kept here; the only state of
 * its own is whether the animation runs, which ends when the animation reports its finish.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { EFavoriteStatus } from '@/core/model/enums';
import { useModStatsById } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { Icon, LottieAnimationView, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

import { toggleFavourite } from './toggleFavourite';

/**
 * The `keypath` has to match a layer name within the animation, or the colour finds nothing to
 * fill.
 */
const RED = [{ keypath: 'Fill 1', color: COLOR.red[600] }];

interface DailyFavouriteModButtonProps {
  modID: number;
  /** Of the disc that the heart stands on. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A heart on a teacher's picture. All hearts of one teacher beat together. */
export function DailyFavouriteModButton({ modID, size = 32, style }: DailyFavouriteModButtonProps) {
  const { t } = useTranslation();
  // Set from the result of each press, so a press in the middle of an animation can also end it.
  const [isPlaying, setPlaying] = useState(false);
  const isFavourite = useModStatsById(modID).favorite_status === EFavoriteStatus.FAVORITE;
  // Serves both as the resting heart and as the placeholder of the animation. At the default size
  // of 32 the heart is 24 wide and the animation 56.
  const heart = <Icon icon={isFavourite ? 'rFavorited' : 'rFavorite'} size={size * 0.75} />;
  return (
    <Touch
      role="switch"
      aria-checked={isFavourite}
      aria-label={t('relation.favorite')}
      onPress={() => setPlaying(toggleFavourite(modID))}
      style={[styles.button, { width: size, height: size, borderRadius: size / 2 }, style]}
    >
      {isPlaying ? (
        <View style={[styles.animation, { width: size * 1.75, height: size * 1.75 }]}>
          <LottieAnimationView
            type="heart"
            loop={false}
            colorFilters={RED}
            placeholder={heart}
            onAnimationFinish={() => setPlaying(false)}
            style={StyleSheet.absoluteFill}
          />
        </View>
      ) : (
        heart
      )}
    </Touch>
  );
}

/**
 * The animation is larger than the disc. Its absolute position keeps it from moving the layout,
 * and without `pointerEvents: 'none'` it could catch touches meant for what lies around the heart.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  animation: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
