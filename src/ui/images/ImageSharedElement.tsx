import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '../icons';
import { COLOR } from '../theme';
import { Picture } from './Picture';
import { ShimmerLinearGradient } from './ShimmerLinearGradient';
import type { PictureProps } from './types';

export interface ImageSharedElementProps {
  source: { uri?: string };
  style?: StyleProp<ViewStyle>;
  resizeMode?: PictureProps['fit'];
  accessibilityLabel?: string;
}

/** A topic's picture: a shimmer until it is there, a drawing when it can't be had. A new address gets a new try. */
export function ImageSharedElement(props: ImageSharedElementProps) {
  return <TopicPicture key={props.source.uri} {...props} />;
}

function TopicPicture({
  source: { uri = '' },
  style,
  resizeMode = 'cover',
  accessibilityLabel,
}: ImageSharedElementProps) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>(uri ? 'loading' : 'failed');
  if (state === 'failed') {
    return (
      <View style={[styles.missing, style]}>
        <Icon icon="imageDefault" size={60} accessibilityLabel={accessibilityLabel} />
      </View>
    );
  }
  return (
    <View style={[styles.box, style]}>
      <Picture
        source={{ uri }}
        fit={resizeMode}
        label={accessibilityLabel}
        onLoad={() => setState('loaded')}
        onError={() => setState('failed')}
      />
      {state === 'loading' && <ShimmerLinearGradient style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  missing: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLOR.gray[50], overflow: 'hidden' },
});
