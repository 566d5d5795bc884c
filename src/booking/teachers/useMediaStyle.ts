import { useWindowDimensions, type ViewStyle } from 'react-native';

/** The shape of a video. On a phone held sideways, room for the teacher's name remains. */
export function useMediaStyle(): ViewStyle {
  const { height } = useWindowDimensions();
  return { width: '100%', aspectRatio: 16 / 9, maxHeight: height / 2 };
}
