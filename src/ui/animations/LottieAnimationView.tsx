import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { View } from 'react-native';

import { fitOf, lottieRegistry } from './lottieRegistry';
import { recolored } from './recolored';
import type { AnimationHandle, LottieAnimationViewProps } from './types';
import { usePlayer } from './usePlayer';

type Loaded = { item: AnimationItem; handle: AnimationHandle };

function handleOf(item: AnimationItem): AnimationHandle {
  return {
    play(startFrame, endFrame) {
      if (startFrame !== undefined && endFrame !== undefined) return item.playSegments([startFrame, endFrame], true);
      item.resetSegments(true);
      item.goToAndPlay(startFrame ?? 0, true);
    },
    reset() {
      item.resetSegments(true);
      item.goToAndStop(0, true);
    },
  };
}

/** Plays one of the app's animations by name. The player itself is loaded with the first of them. */
export function LottieAnimationView(props: LottieAnimationViewProps) {
  const { type, autoPlay = true, loop = true, speed = 1, colorFilters = [], onAnimationFinish, ref, ...view } = props;
  const { resizeMode = fitOf(type), placeholder, ...rest } = view;
  const frame = useRef<ComponentRef<typeof View>>(null);
  const finished = useRef(onAnimationFinish);
  const [loaded, setLoaded] = useState<Loaded | null>(null);
  usePlayer(ref, loaded?.handle ?? null);
  const colors = JSON.stringify(colorFilters);

  useEffect(() => {
    finished.current = onAnimationFinish;
  }, [onAnimationFinish]);

  useEffect(() => {
    let item: AnimationItem | undefined;
    let isCurrent = true;
    Promise.all([import('lottie-web/build/player/lottie_light'), lottieRegistry[type]()])
      .then(([player, file]) => {
        if (!isCurrent) return;
        item = player.default.loadAnimation({
          container: frame.current as unknown as HTMLElement,
          renderer: 'svg',
          loop,
          autoplay: autoPlay,
          animationData: recolored(file.default, JSON.parse(colors)),
          rendererSettings: { preserveAspectRatio: `xMidYMid ${resizeMode === 'cover' ? 'slice' : 'meet'}` },
        });
        item.addEventListener('complete', () => finished.current?.());
        setLoaded({ item, handle: handleOf(item) });
      })
      .catch((error: unknown) => console.warn('[UI] could not fetch an animation', error));
    return () => {
      isCurrent = false;
      item?.destroy();
      setLoaded(null);
    };
    // `loop` and `speed` act on the loaded player below; `autoPlay` counts when the view first shows.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [type, colors, resizeMode]);

  useEffect(() => {
    loaded?.item.setSpeed(speed);
    // A slow animation moves smoothly with its own frames: drawing more between them would only cost time.
    loaded?.item.setSubframe(speed >= 1);
    if (loaded) loaded.item.loop = loop;
  }, [loaded, speed, loop]);

  return (
    <>
      {!loaded && placeholder}
      <View pointerEvents="none" aria-hidden {...rest} ref={frame} />
    </>
  );
}
