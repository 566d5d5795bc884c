import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RoomTalk } from '@/chat';
import { useTranslation } from '@/i18n';
import { useAgora, useRoom } from '@/realtime';
import { Divider, Drawer, I18Text } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { useKeyboardHeight } from '@/ui/keyboard/useKeyboardHeight';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useLast } from '@/ui/motion';
import { outOfReach } from '@/ui/motion/outOfReach';

import { TranslateTab } from '../translate/TranslateTab';
import { EmojiTab } from './EmojiTab';
import type { RoomExtensionTab } from './RoomExtensionTab';

// A lesson outlives a lost connection, and its panel may be opened first then.
fetchIcons('rCloseTab', 'arrowdown', 'switch', 'close');

interface RoomFeatureContainerProps {
  /** None while the panel is closed. */
  currentTab?: RoomExtensionTab;
  onClose: () => void;
}

/** The chat stands as long as the lesson's page does, also when the room is over. */
function ChatTab() {
  const roomId = useLast(useRoom().room?.id);
  return roomId ? <RoomTalk roomId={roomId} /> : null;
}

/** Chat, stickers and translator, at the side or from below. What has been opened once stays as the learner left it. */
export function RoomFeatureContainer({ currentTab, onClose }: RoomFeatureContainerProps) {
  const { t } = useTranslation();
  const isWide = useIsWide();
  const { isJoined } = useAgora();
  // Above its keyboard a phone that lies has no room for more than the page itself.
  const hasTitle = useKeyboardHeight() === 0 || isTablet;
  const [opened, setOpened] = useState<readonly RoomExtensionTab[]>([]);
  if (currentTab && !opened.includes(currentTab)) setOpened([...opened, currentTab]);
  // The chat's code, too, but not before the teacher can be heard.
  useEffect(() => {
    if (isJoined) void RoomTalk.fetch();
  }, [isJoined]);
  // On its way out the panel shows what it did.
  const shown = useLast(currentTab);

  const pages: Record<RoomExtensionTab, ReactNode> = {
    chat: <ChatTab />,
    emoji: <EmojiTab onSent={onClose} />,
    translate: <TranslateTab />,
  };
  return (
    <Drawer
      isShown={currentTab !== undefined}
      side={isWide ? 'end' : 'bottom'}
      label={shown ? t(`room.tab.${shown}`) : ''}
      onClose={onClose}
    >
      {isWide && hasTitle && shown && (
        <View>
          <I18Text tx={`room.tab.${shown}`} role="heading" weight="medium" size="md" style={styles.title} />
          <Divider />
        </View>
      )}
      <View style={styles.pages}>
        {opened.map((tab) => (
          <View key={tab} {...outOfReach(tab !== shown)} style={[styles.page, tab !== shown && styles.hidden]}>
            {pages[tab]}
          </View>
        ))}
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: SPACE.page, paddingVertical: 12 },
  pages: { flex: 1, minHeight: 0 },
  page: { ...StyleSheet.absoluteFill },
  // It keeps its size, and with it the place that was scrolled to.
  hidden: { opacity: 0, pointerEvents: 'none' },
});
