import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { COLOR, INK } from '../theme';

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
  /** As other controls that keys have come to. Around the frame, so that nothing in it moves. */
  inUse: { borderColor: INK.blue, outlineWidth: 2, outlineStyle: 'solid', outlineColor: INK.blue },
  wrong: { borderColor: COLOR.red[600], outlineColor: COLOR.red[600] },
});
