import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { column } from '../layout/column';
import { COLOR } from '../theme';
import { Touch } from '../touch/Touch';

interface PictureRowProps extends Pick<ViewProps, 'aria-label'> {
  picture: ReactNode;
  /** The lines beside the picture. */
  children: ReactNode;
  /** Stands at the row's end. */
  end?: ReactNode;
  /** "group" if the row holds buttons of its own. */
  role?: 'button' | 'group';
  onPress?: () => void;
}

/** A row of a list of people, or of what they did. */
export function PictureRow({ picture, children, end, onPress, ...props }: PictureRowProps) {
  const content = (
    <>
      {picture}
      <View style={rowStyles.texts}>{children}</View>
      {end}
    </>
  );
  return onPress ? (
    <Touch role="button" {...props} onPress={onPress} style={rowStyles.row}>
      {content}
    </Touch>
  ) : (
    <View {...props} style={rowStyles.row}>
      {content}
    </View>
  );
}

export const rowStyles = StyleSheet.create({
  row: {
    ...column,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: COLOR.gray[150],
  },
  texts: { flex: 1, gap: 4 },
});
