import { StyleSheet, View } from 'react-native';

import { Icon } from '../icons';
import { Image, type ImageProps } from './Image';

export type ImageSharedElementProps = Pick<ImageProps, 'source' | 'style' | 'resizeMode' | 'accessibilityLabel'>;

/** A topic's picture, or a drawing when it can't be had. */
export const ImageSharedElement = (props: ImageSharedElementProps) => (
  <Image
    {...props}
    fallback={
      <View style={styles.missing}>
        <Icon icon="imageDefault" size={60} accessibilityLabel={props.accessibilityLabel} />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  missing: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
