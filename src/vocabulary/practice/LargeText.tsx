import { useWindowDimensions } from 'react-native';

import { I18Text } from '@/ui';

import { wordSize } from './wordSize';

interface LargeTextProps {
  text: string;
  /** In points: as wide it can be. */
  room: number;
}

/** The word or the question that a page is about, in letters that break no word of it. */
export function LargeText({ text, room }: LargeTextProps) {
  const { fontScale } = useWindowDimensions();
  return <I18Text text={text} size={wordSize(text, room / fontScale)} weight="medium" align="center" />;
}
