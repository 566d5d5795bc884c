import { StyleSheet, Text, View } from 'react-native';

import { $alert } from '@/core/notices';
import { isWebAddress, openLink } from '@/platform/links';
import { isOwnAddress, openAddress } from '@/shell/links';
import { I18Text } from '@/ui';
import { INK, weightStyle } from '@/ui/theme';
import { textTouch } from '@/ui/touch/textTouch';

import { textParts } from './textParts';

interface MessageTextProps {
  text: string;
  onOpenPage: (url: string) => void;
  /** On a phone a link would keep it to itself. */
  onLongPress: () => void;
}

/** What somebody wrote. Addresses and phone numbers in it can be pressed. */
export function MessageText({ text, onOpenPage, onLongPress }: MessageTextProps) {
  const open = async (address: string) => {
    if (isOwnAddress(address)) return openAddress(address);
    if (isWebAddress(address)) return onOpenPage(address);
    const isOpen = await openLink(address);
    if (!isOpen) $alert.show(address.startsWith('tel:') ? 'Phone number not supported' : 'Email not supported');
  };
  return (
    <I18Text size={16} style={[weightStyle('normal', text), styles.text]}>
      {textParts(text).map(({ text: words, address }, index) =>
        address ? (
          <Text
            key={index}
            {...textTouch}
            // In a browser it can be copied, and opened elsewhere.
            {...{ href: address }}
            role="link"
            allowFontScaling={false}
            onPress={(event) => {
              event.preventDefault();
              void open(address);
            }}
            onLongPress={onLongPress}
            style={styles.link}
          >
            {words}
          </Text>
        ) : (
          words
        ),
      )}
      <View style={styles.end} />
    </I18Text>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 21 },
  /** Leaves room for the time: on the last line, or on one more. */
  end: { width: 38, height: 1 },
  link: { color: INK.link, textDecorationLine: 'underline' },
});
