import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { fitOf, lottieRegistry } from './lottieRegistry';
import type { LottieAnimationViewProps } from './types';
import { usePlayer } from './usePlayer';

// What lies under an animation can still be pressed.
const untouchable = { pointerEvents: 'none' } as const;

/** Plays one of the app's animations by name. */
export function LottieAnimationView({ type, ref, onAnimationFinish, ...props }: LottieAnimationViewProps) {
  const { autoPlay = true, loop = true, style, resizeMode = fitOf(type), placeholder, ...rest } = props;
  const [animation, setAnimation] = useState<AnimationObject>();
  const [player, setPlayer] = useState<LottieView | null>(null);
  usePlayer(ref, player);

  useEffect(() => {
    let isCurrent = true;
    void lottieRegistry[type]().then((file) => isCurrent && setAnimation(file.default as unknown as AnimationObject));
    return () => {
      isCurrent = false;
    };
  }, [type]);

  if (!animation) return placeholder ?? <View style={style} />;
  return (
    <LottieView
      {...untouchable}
      {...rest}
      ref={setPlayer}
      source={animation}
      autoPlay={autoPlay}
      loop={loop}
      style={style}
      resizeMode={resizeMode}
      onAnimationFinish={(isCancelled) => !isCancelled && onAnimationFinish?.()}
    />
  );
}
