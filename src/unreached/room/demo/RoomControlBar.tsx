import { useRef } from 'react';
import { type HostInstance, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RoomChatModal } from '@/chat';
import { useTranslation } from '@/i18n';
import { useChatToast } from '@/room/controls/chat/useChatToast';
import { MicroButton } from '@/room/controls/microphone/MicroButton';
import { CountBadge, Icon } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';
import { COLOR } from '@/ui/theme';

import { useRoomControlBar } from './useRoomControlBar';

const TOPIC_TABS = {
  outline: { icon: 'roomOutline', label: 'Outline' },
  vocab: { icon: 'roomVocab', label: 'Vocab' },
} as const;

/**
 * The older controls of a lesson, with the chat in a sheet: below it, or beside it from the lower end up. Only the
 * workbench shows them.
 */
export function RoomControlBar() {
  const { t } = useTranslation();
  const isWide = useIsWide();
  const { top, bottom } = useSafeAreaInsets();
  const bar = useRoomControlBar();
  const button = useRef<HostInstance>(null);
  const openChat = () => bar.setShowChat(true);
  useChatToast(bar.newMessage, button, openChat);

  const chat = t('room.tab.chat');
  const count = bar.messageCountBadge;
  const line = <View style={isWide ? styles.lying : styles.upright} />;
  const place = isWide ? [styles.column, { paddingTop: top + 12 }] : styles.row;
  return (
    <View style={[styles.bar, place, { paddingBottom: bottom + 8 }]}>
      <MicroButton
        ref={button}
        microphone={bar.microphone}
        icon={bar.microIcon}
        isOpen={bar.isMicroOpen}
        disabled={!bar.canTalk}
      />
      {isWide && line}
      {!isWide &&
        bar.topicTabs.map((tab) => (
          <Icon
            key={tab}
            icon={TOPIC_TABS[tab].icon}
            size={28}
            color={tab === bar.selectedTab ? COLOR.primary[500] : COLOR.dark}
            accessibilityLabel={TOPIC_TABS[tab].label}
            aria-pressed={tab === bar.selectedTab}
            onPress={() => bar.setSelectedTab(tab)}
          />
        ))}
      <View style={styles.gap} />
      <Icon icon="sticker" size={36} accessibilityLabel={t('room.tab.emoji')} onPress={bar.stickerManager.onShow} />
      {isWide && bar.willRenderTranscriptButton && <Icon icon="transcript" size={36} />}
      {!isWide && line}
      <View>
        <Icon
          icon="roomChat"
          size={36}
          accessibilityLabel={count > 0 ? `${chat} (${count})` : chat}
          onPress={openChat}
        />
        {count > 0 && (
          <View style={styles.badge} pointerEvents="none">
            <CountBadge count={count} />
          </View>
        )}
      </View>
      <RoomChatModal visible={bar.showChat} onDismiss={() => bar.setShowChat(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  /** A finger that rests on a button marks no text. */
  bar: { alignItems: 'center', gap: SPACE.blocks, backgroundColor: COLOR.white, userSelect: 'none' } as ViewStyle,
  row: {
    flexDirection: 'row',
    paddingTop: 8,
    paddingHorizontal: SPACE.page,
    borderTopWidth: 1,
    borderTopColor: COLOR.gray[200],
  },
  column: { flexDirection: 'column-reverse', width: 72 },
  gap: { flex: 1 },
  lying: { width: 40, height: 1, backgroundColor: COLOR.gray[300] },
  upright: { width: 1, height: 24, backgroundColor: COLOR.gray[300] },
  badge: { ...StyleSheet.absoluteFill },
});
