import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { COLOR } from '../theme';

interface InputFrameProps extends ViewProps {
  /** Something is wrong with what stands in it. */
  isWrong?: boolean;
}

/** Stands around one `Input` or several, and shows when one is in use. */
export function InputFrame({ isWrong = false, style, ...view }: InputFrameProps) {
  const [isInUse, setInUse] = useState(false);
  return (
    <View
      {...view}
      onFocus={() => setInUse(true)}
      onBlur={() => setInUse(false)}
      style={[styles.frame, style, isInUse && styles.inUse, isWrong && styles.wrong]}
    />
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderColor: COLOR.gray[300], backgroundColor: COLOR.white },
  inUse: { borderColor: COLOR.primary[500] },
  wrong: { borderColor: COLOR.red[600] },
});
