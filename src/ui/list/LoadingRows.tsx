import type { DimensionValue } from 'react-native';
import { View } from 'react-native';

import { ShimmerPlaceholder } from '../images';
import { rowStyles } from './PictureRow';

interface LoadingRowsProps {
  /** The pictures' size. */
  picture: number;
  isSquare?: boolean;
  /** How long the lines beside them are. */
  lines?: readonly DimensionValue[];
  /** A button stands at their end. */
  hasButton?: boolean;
}

const ROWS = [0, 1, 2, 3, 4, 5];
/** Pictures of lessons stand beside the first line. */
const TOP = { alignSelf: 'flex-start' } as const;
/** Begins where the words will. */
const LINE = { marginHorizontal: 0 };
const BUTTON = { width: 88, height: 36, margin: 0 };

/** The shape of `PictureRow`s that are on their way. */
export const LoadingRows = ({ picture, isSquare = false, lines = ['60%', '40%'], hasButton }: LoadingRowsProps) => {
  const shape = { width: picture, height: picture, borderRadius: isSquare ? 12 : picture / 2, margin: 0 };
  return ROWS.map((row) => (
    <View key={row} style={rowStyles.row}>
      <ShimmerPlaceholder loading style={isSquare && TOP} shimmerStyle={shape} />
      <View style={rowStyles.texts}>
        {lines.map((width, line) => (
          <ShimmerPlaceholder key={line} loading width={width} shimmerStyle={LINE} />
        ))}
      </View>
      {hasButton && <ShimmerPlaceholder loading shimmerStyle={BUTTON} />}
    </View>
  ));
};
