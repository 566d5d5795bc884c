import { useId } from 'react';
import { View } from 'react-native';
import { Defs, FeColorMatrix, Filter, Image, Svg } from 'react-native-svg';

import { GREY, type ImageGrayScaleProps, INSET } from './types';

export function ImageGrayScale({ url, style }: ImageGrayScaleProps) {
  const id = useId();
  return (
    <View style={[style, INSET]}>
      <Svg width="100%" height="100%">
        <Defs>
          <Filter id={id}>
            <FeColorMatrix values={GREY} />
          </Filter>
        </Defs>
        <Image href={{ uri: url }} width="100%" height="100%" filter={`url(#${id})`} />
      </Svg>
    </View>
  );
}
