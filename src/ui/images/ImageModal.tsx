import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';

import { useNaturalSize } from './AutoImage';
import { Image } from './Image';
import { addressOf, type PictureProps, type PictureSource } from './types';
import { useImageViewer } from './useImageViewer';

interface Look {
  source: PictureSource;
  style?: StyleProp<ImageStyle>;
  resizeMode?: PictureProps['fit'];
  imageBackgroundColor?: string;
}

/** A disabled one is a plain picture that opens nothing; any other is a button and needs a name. */
export type ImageModalProps = Look &
  ({ disabled: true; accessibilityLabel?: string } | { disabled?: false; accessibilityLabel: string });

const UNKNOWN = { width: 100, height: 100 };

/** A picture that opens full screen. One without a width takes its natural size. */
export function ImageModal({
  source,
  style,
  resizeMode = 'contain',
  imageBackgroundColor = 'transparent',
  disabled = false,
  accessibilityLabel,
}: ImageModalProps) {
  const { width, height, aspectRatio } = StyleSheet.flatten(style) ?? {};
  const uri = addressOf(source);
  const { open, viewer } = useImageViewer([uri], accessibilityLabel);
  const natural = useNaturalSize(width === undefined && height === undefined ? uri : '');
  const size = width === undefined && height === undefined ? (natural.width ? natural : UNKNOWN) : undefined;
  const square = width !== undefined && height === undefined && aspectRatio === undefined && { aspectRatio: 1 };
  return (
    <>
      <Image
        source={source}
        resizeMode={resizeMode}
        style={[{ backgroundColor: imageBackgroundColor }, size, square, style]}
        accessibilityLabel={accessibilityLabel}
        onPress={disabled ? undefined : () => open()}
      />
      {viewer}
    </>
  );
}
