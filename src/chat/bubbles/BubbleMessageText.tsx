import type { ReactNode } from 'react';
import { type GestureResponderEvent, Platform, Pressable, StyleSheet, type ViewStyle } from 'react-native';

import { dateFormat } from '@/core/dates/labels';
import { $t } from '@/i18n';
import { copyText } from '@/shell/share';
import { I18Text, useActionSheet } from '@/ui';
import { COLOR } from '@/ui/theme';
import { passedOver } from '@/ui/touch/types';

import type { ChatViewMessage } from '../talk/ChatViewMessage';
import { MessageText } from './MessageText';

export interface BubbleMessageTextProps {
  message: ChatViewMessage;
  isOwn: boolean;
  corners: ViewStyle;
  onOpenPage: (url: string) => void;
  /** Stands between the text and its time. */
  children?: ReactNode;
}

/** Longer lines are hard to read. */
export const LONGEST_LINE = 480;

const EDGE = 12;

/** A mouse marks the text, a finger that stays on it wants to copy all. */
const isMarkable = Platform.OS === 'web' && matchMedia('(hover: hover)').matches;

/** Its lines end at the left, and the last one leaves its room for the time there, in whatever language the app is. */
const READS_LEFT = /^[\W\d_]*[\u0590-\u08ff]/;

/** Offers to copy a text. */
function useCopy(text: string): () => void {
  const { showActionSheetWithOptions } = useActionSheet();
  return () =>
    showActionSheetWithOptions(
      {
        options: [$t('profile.purchasehistory.action_copy'), $t('common.cancel')],
        cancelButtonIndex: 1,
        destructiveButtonIndex: -1,
      },
      (index) => index === 0 && void copyText(text),
    );
}

/** What a held finger has opened may lie under it. In a browser its release would count as a press there. */
function leaveUnpressed({ nativeEvent }: GestureResponderEvent): void {
  const { type } = nativeEvent as { type?: string };
  if (Platform.OS !== 'web' || type !== 'touchstart') return;
  const release = (event: TouchEvent) => event.preventDefault();
  document.addEventListener('touchend', release, { once: true, capture: true, passive: false });
}

/** A message's text, with its time in the last corner. */
export function BubbleMessageText({ message, isOwn, corners, onOpenPage, children }: BubbleMessageTextProps) {
  const { text, createdAt } = message;
  const copy = useCopy(text);
  const side = children ? 'end' : READS_LEFT.test(text) ? 'left' : 'right';
  return (
    <Pressable
      {...passedOver}
      onLongPress={(event) => {
        leaveUnpressed(event);
        copy();
      }}
      style={[styles.bubble, corners, isOwn && styles.own, isMarkable ? styles.markable : styles.held]}
    >
      <MessageText text={text} onOpenPage={onOpenPage} onLongPress={copy} />
      {children}
      <I18Text
        text={dateFormat(createdAt, 'HH:mm')}
        size="xxs"
        color={COLOR.gray[700]}
        style={[styles.time, { [side]: EDGE }]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bubble: { maxWidth: '100%', paddingHorizontal: EDGE, paddingVertical: 8, backgroundColor: COLOR.gray[100] },
  own: { backgroundColor: COLOR.primary[100] },
  markable: { cursor: 'auto' },
  held: { userSelect: 'none', WebkitTouchCallout: 'none' } as ViewStyle,
  time: { position: 'absolute', bottom: 7 },
});
