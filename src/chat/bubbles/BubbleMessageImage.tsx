import { StyleSheet, View, type ViewStyle } from 'react-native';

import { dateFormat } from '@/core/dates/labels';
import { I18Text } from '@/ui';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR } from '@/ui/theme';

import type { ChatViewMessage } from '../talk/ChatViewMessage';
import { ImageMessage } from './ImageMessage';

const WIDEST = 300;

interface BubbleMessageImageProps {
  message: ChatViewMessage;
  isOwn: boolean;
  corners: ViewStyle;
}

/** A message's pictures in one frame, with their time. */
export function BubbleMessageImage({ message, isOwn, corners }: BubbleMessageImageProps) {
  const { width } = useScreenSize();
  const { payload, user, createdAt } = message;
  return (
    <View style={[styles.frame, corners, { width: Math.min(width * 0.8, WIDEST) }]}>
      <ImageMessage payload={payload} sender={user.name} />
      <View style={[styles.time, isOwn ? styles.atEnd : styles.atStart]}>
        <I18Text text={dateFormat(createdAt, 'HH:mm')} size="xxs" color={COLOR.white} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Without its edge a white picture, as a screenshot often is, would dissolve in the chat. */
  frame: { maxWidth: '100%', overflow: 'hidden', borderWidth: 1, borderColor: COLOR.gray[200] },
  time: {
    position: 'absolute',
    bottom: 8,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: 'rgba(17, 24, 39, 0.7)',
    pointerEvents: 'none',
  },
  atStart: { start: 8 },
  atEnd: { end: 8 },
});
