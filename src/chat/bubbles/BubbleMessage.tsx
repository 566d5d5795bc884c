import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Avatar, I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

import type { ChatViewMessage } from '../talk/ChatViewMessage';
import { BubbleMessageImage } from './BubbleMessageImage';
import { BubbleMessageText, LONGEST_LINE } from './BubbleMessageText';
import { pictureRows } from './pictureRows';
import { type PlaceInGroup, placeInGroup } from './placeInGroup';
import { TextStatus } from './TextStatus';
import { TextWithActions } from './TextWithActions';

interface BubbleMessageProps {
  currentMessage: ChatViewMessage;
  /** The older neighbour, drawn above it. */
  previousMessage?: ChatViewMessage;
  /** The newer neighbour, drawn below it. */
  nextMessage?: ChatViewMessage;
  /** The learner's own messages stand at the right. */
  position: 'left' | 'right';
  conversationId: string;
  /** Others' texts can be translated and kept. */
  isAction: boolean;
  onResendMessage: (message: ChatViewMessage) => void;
  /** Brings the message to the middle of the view. */
  onScrollToItem: (message: ChatViewMessage) => void;
  /** A web address in a text. */
  onOpenPage: (url: string) => void;
}

/** One message of a chat. */
export const BubbleMessage = ({ previousMessage, nextMessage, ...bubble }: BubbleMessageProps) => (
  <Bubble {...bubble} {...placeInGroup(bubble.currentMessage, previousMessage, nextMessage)} />
);

type BubbleProps = Omit<BubbleMessageProps, 'previousMessage' | 'nextMessage'> & PlaceInGroup;

const AVATAR = 32;
const ROUND = 16;
const JOINED = 4;

/** On the sender's side the corners show what hangs together. */
function bubbleCorners({ startsGroup, endsGroup }: PlaceInGroup, isOwn: boolean): ViewStyle {
  const top = startsGroup ? ROUND : JOINED;
  const bottom = endsGroup ? ROUND : JOINED;
  return {
    borderRadius: ROUND,
    ...(isOwn
      ? { borderTopEndRadius: top, borderBottomEndRadius: bottom }
      : { borderTopStartRadius: top, borderBottomStartRadius: bottom }),
  };
}

const Bubble = memo(function Bubble(props: BubbleProps) {
  const { currentMessage: message, position, conversationId, isAction, startsGroup, endsGroup } = props;
  const { onResendMessage, onScrollToItem, onOpenPage } = props;
  const { text, user, payload } = message;
  const isOwn = position === 'right';
  const hasActions = isAction && !isOwn && text !== '';
  const look = { message, isOwn, corners: bubbleCorners({ startsGroup, endsGroup }, isOwn), onOpenPage };
  return (
    <View style={[styles.row, isOwn && styles.ownRow, startsGroup && styles.first]}>
      {!isOwn && (endsGroup ? <Avatar uri={user.avatar} size={AVATAR} /> : <View style={styles.noAvatar} />)}
      <View style={[styles.column, isOwn ? styles.ownColumn : !hasActions && styles.othersColumn]}>
        <I18Text text={user.name} color={COLOR.transparent} style={styles.spoken} />
        {pictureRows(payload).length > 0 && <BubbleMessageImage {...look} />}
        {text !== '' &&
          (hasActions ? (
            <TextWithActions {...look} roomId={conversationId} onScrollToItem={onScrollToItem} />
          ) : (
            <BubbleMessageText {...look} />
          ))}
        {isOwn && <TextStatus message={message} endsGroup={endsGroup} onResendMessage={onResendMessage} />}
      </View>
    </View>
  );
}, isSame);

/** A change of the conversation brings new records of messages that say the same. */
function isSame({ currentMessage: before, ...others }: BubbleProps, now: BubbleProps): boolean {
  const names = Object.keys(others) as (keyof typeof others)[];
  if (names.some((name) => others[name] !== now[name])) return false;
  return before === now.currentMessage || JSON.stringify(before) === JSON.stringify(now.currentMessage);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingTop: 2, paddingHorizontal: 12 },
  ownRow: { justifyContent: 'flex-end' },
  first: { paddingTop: 12 },
  noAvatar: { width: AVATAR },
  column: { flex: 1, gap: 2 },
  ownColumn: { alignItems: 'flex-end', maxWidth: LONGEST_LINE, marginStart: 48 },
  othersColumn: { alignItems: 'flex-start', maxWidth: LONGEST_LINE, marginEnd: 28 },
  /** Only screen readers need to be told who speaks. */
  spoken: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
