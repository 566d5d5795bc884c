import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Image, useImageViewer } from '@/ui';
import { COLOR } from '@/ui/theme';

import type { MessagePayload } from '../talk/ChatViewMessage';
import { pictureRows } from './pictureRows';

interface ImageMessageProps {
  payload?: MessagePayload;
  sender: string;
}

/** A message's pictures; a press shows them one by one over the whole screen. */
export function ImageMessage({ payload, sender }: ImageMessageProps) {
  const { t } = useTranslation();
  const rows = pictureRows(payload);
  const { open, viewer } = useImageViewer(
    rows.flatMap(({ urls }) => urls),
    sender,
  );
  return (
    <View style={styles.rows}>
      {rows.map(({ urls, first, ratio }) => (
        <View key={first} style={styles.row}>
          {urls.map((url, column) => (
            <Image
              key={column}
              source={url}
              accessibilityLabel={t('chat.photo', { number: first + column + 1 })}
              onPress={() => open(first + column)}
              style={[styles.picture, { aspectRatio: ratio }]}
            />
          ))}
        </View>
      ))}
      {viewer}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 2 },
  row: { flexDirection: 'row', gap: 2 },
  picture: { flex: 1, backgroundColor: COLOR.gray[200] },
});
