import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMachineTranslation } from '@/core/useMachineTranslation';
import { I18Text, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

import type { ChatViewMessage } from '../talk/ChatViewMessage';
import { BubbleMessageAction } from './BubbleMessageAction';
import { BubbleMessageText, type BubbleMessageTextProps, LONGEST_LINE } from './BubbleMessageText';

interface TextWithActionsProps extends Omit<BubbleMessageTextProps, 'children'> {
  roomId: string;
  onScrollToItem: (message: ChatViewMessage) => void;
}

/** A text of somebody else in a lesson: it can be translated, and kept. */
export function TextWithActions({ roomId, onScrollToItem, ...bubble }: TextWithActionsProps) {
  const { message } = bubble;
  const { translations, isBusy, translate } = useMachineTranslation([message.text]);
  const [isWanted, setWanted] = useState(false);
  // After a failure the next press tries again.
  const isTranslated = isWanted && (isBusy || translations !== undefined);
  const toggle = () => {
    setWanted(!isTranslated);
    if (!isTranslated && !translations) translate();
    onScrollToItem(message);
  };
  return (
    <View style={styles.line}>
      <View style={styles.text}>
        <BubbleMessageText {...bubble}>
          {isTranslated && translations && (
            <View style={styles.translation}>
              <I18Text text={translations[0]} color={COLOR.gray[700]} style={styles.translated} />
              <View style={styles.credit}>
                <I18Text text="Translated by" size="xs" color={COLOR.gray[700]} />
                <Icon icon="googleText" accessibilityLabel="Google" />
              </View>
            </View>
          )}
        </BubbleMessageText>
      </View>
      <BubbleMessageAction
        message={message}
        roomId={roomId}
        isTranslated={isTranslated}
        isTranslating={isBusy}
        onTranslate={toggle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  text: { flexShrink: 1, maxWidth: LONGEST_LINE, alignItems: 'flex-start' },
  translation: { gap: 2, paddingTop: 4 },
  translated: { paddingStart: 8, borderStartWidth: 2, borderColor: COLOR.gray[400] },
  /** Leaves room for the time. */
  credit: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 20, paddingEnd: 40 },
});
