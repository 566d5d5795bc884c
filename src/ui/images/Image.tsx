import { type ReactNode, useContext, useEffect, useState } from 'react';
import {
  type ImageStyle,
  Image as LocalImage,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { network } from '@/platform/network';

import { Motion } from '../motion';
import { COLOR } from '../theme';
import { Touch } from '../touch/Touch';
import { drawsPlaceholder, Picture } from './Picture';
import { PicturesWait } from './PicturesWait';
import { ShimmerLinearGradient } from './ShimmerLinearGradient';
import { addressOf, type PictureProps, type PictureSource } from './types';

export interface ImageProps extends Omit<ViewProps, 'style' | 'children'> {
  source: PictureSource;
  style?: StyleProp<ImageStyle>;
  resizeMode?: PictureProps['fit'];
  /** Wins over `resizeMode`. */
  contentFit?: PictureProps['fit'];
  /** How far it is blurred, in points. An iPhone does that to pictures, not to views with a filter. */
  blur?: number;
  /** A local picture in place of one that is missing or can't be loaded. Phones show it while they wait, too. */
  defaultSource?: PictureSource;
  /** The same as a view. */
  fallback?: ReactNode;
  onPress?: () => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
}

/** A picture that arrives sooner never flashes a placeholder. */
const PLACEHOLDER_AFTER_MS = 100;

/** A remote or local picture. */
export function Image(props: ImageProps) {
  const { source, resizeMode = 'cover', blur, style, accessibilityLabel, onPress } = props;
  if (typeof source !== 'number') return <RemoteImage {...props} />;
  const label = onPress ? undefined : accessibilityLabel;
  const picture = (
    <LocalImage source={source} resizeMode={resizeMode} blurRadius={blur} style={style} accessibilityLabel={label} />
  );
  if (!onPress) return picture;
  return (
    <Touch role="button" aria-label={accessibilityLabel} onPress={onPress}>
      {picture}
    </Touch>
  );
}

type LoadState = 'new' | 'slow' | 'loaded' | 'failed';

/** Every address starts afresh, also in a row that a list uses again. */
function RemoteImage({
  source,
  style,
  resizeMode = 'cover',
  contentFit = resizeMode,
  blur,
  defaultSource,
  fallback,
  onPress,
  onLoadStart,
  onLoadEnd,
  accessibilityLabel,
  ...rest
}: ImageProps) {
  const uri = addressOf(source);
  const waits = useContext(PicturesWait);
  const [known, setKnown] = useState<{ uri: string; state: LoadState }>({ uri, state: 'new' });
  const state = uri ? (known.uri === uri ? known.state : 'new') : 'failed';
  const setState = (next: LoadState) => setKnown({ uri, state: next });

  useEffect(() => {
    if (!uri) return;
    onLoadStart?.();
    const wait = () => setKnown((now) => (now.uri !== uri || now.state === 'new' ? { uri, state: 'slow' } : now));
    const timer = setTimeout(wait, PLACEHOLDER_AFTER_MS);
    return () => clearTimeout(timer);
    // Only another address is another beginning.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [uri]);

  useEffect(() => {
    if (state !== 'failed' || !uri || !network.isOffline()) return;
    return network.onReturn(() => setKnown({ uri, state: 'new' }));
  }, [state, uri]);

  const fail = () => {
    setState('failed');
    console.warn('[IMAGE] could not load', uri);
  };
  const load = () => {
    setState('loaded');
    onLoadEnd?.();
  };

  // Hundreds may wait out of sight: no light runs over them.
  const isEmpty = state === 'failed' ? !defaultSource : state === 'slow' && waits;
  const isLit = state === 'slow' && !isEmpty && !(drawsPlaceholder && defaultSource);
  const look = [styles.box, style as StyleProp<ViewStyle>, isEmpty && styles.empty];
  const substitute = defaultSource ? (
    <Image source={defaultSource} resizeMode={contentFit} blur={blur} style={StyleSheet.absoluteFill} />
  ) : (
    fallback
  );
  const content = (
    <>
      {state === 'failed' ? (
        substitute
      ) : (
        <Picture
          source={{ ...(typeof source === 'object' && source), uri }}
          fit={contentFit}
          placeholder={defaultSource}
          blur={blur}
          label={onPress ? undefined : accessibilityLabel}
          waits={waits}
          onLoad={load}
          onError={fail}
        />
      )}
      <Motion isShown={isLit} style={StyleSheet.absoluteFill}>
        <ShimmerLinearGradient style={StyleSheet.absoluteFill} />
      </Motion>
    </>
  );
  if (!onPress) {
    return (
      <View {...rest} style={look}>
        {content}
      </View>
    );
  }
  return (
    <Touch {...rest} role="button" aria-label={accessibilityLabel} onPress={onPress} style={look}>
      {content}
    </Touch>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  empty: { backgroundColor: COLOR.gray[100] },
});
