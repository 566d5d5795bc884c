import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dateFormat } from '@/core/dates/labels';
import type { InboxNotification } from '@/core/model/socialRecords';
import { I18Text, iconRegistry, Image, Touch } from '@/ui';
import { column } from '@/ui/layout/column';
import { COLOR, weightStyle } from '@/ui/theme';

import { highlightTexts } from '../counters/noticeText';

interface NotificationItemProps {
  notification: InboxNotification;
  onPress: (notification: InboxNotification) => void;
}

export const NotificationItem = memo(function NotificationItem({ notification, onPress }: NotificationItemProps) {
  const { image, content, received_at, read_at } = notification;
  return (
    <Touch role="button" style={[styles.row, read_at === null && styles.unread]} onPress={() => onPress(notification)}>
      <Image source={{ uri: image }} defaultSource={iconRegistry.notificationDefault} style={styles.picture} />
      <View style={styles.texts}>
        <I18Text size={16} style={styles.text}>
          {highlightTexts(content).map(({ text, isBold }, index) => (
            <Text key={index} style={weightStyle(isBold ? 'medium' : 'normal', text)}>
              {text}
            </Text>
          ))}
        </I18Text>
        <I18Text text={dateFormat(received_at * 1000, 'HH:mm dd/MM/yyyy')} size="xs" color={COLOR.gray[700]} />
      </View>
    </Touch>
  );
});

const styles = StyleSheet.create({
  row: {
    ...column,
    flexDirection: 'row',
    gap: 12,
    // Several new ones must not melt into one.
    marginBottom: 8,
    padding: 12,
    borderRadius: 16,
    backgroundColor: COLOR.white,
  },
  unread: { backgroundColor: COLOR.primary[100] },
  picture: { width: 60, height: 60, borderRadius: 30 },
  texts: { flex: 1, justifyContent: 'center', gap: 4 },
  text: { lineHeight: 22 },
});
