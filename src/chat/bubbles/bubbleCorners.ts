import type { ViewStyle } from 'react-native';

import type { PlaceInGroup } from './placeInGroup';

const ROUND = 16;
const JOINED = 4;

/** On the sender's side the corners show what hangs together. */
export function bubbleCorners({ startsGroup, endsGroup }: PlaceInGroup, isOwn: boolean): ViewStyle {
  const top = startsGroup ? ROUND : JOINED;
  const bottom = endsGroup ? ROUND : JOINED;
  return {
    borderRadius: ROUND,
    ...(isOwn
      ? { borderTopEndRadius: top, borderBottomEndRadius: bottom }
      : { borderTopStartRadius: top, borderBottomStartRadius: bottom }),
  };
}
