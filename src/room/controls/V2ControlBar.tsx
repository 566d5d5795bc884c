import { type RefObject, useRef } from 'react';
import { type HostInstance, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n';
import { CountBadge } from '@/ui';
import { useIsWide } from '@/ui/layout/useIsWide';
import { COLOR } from '@/ui/theme';

import { RoomExtensionTab } from '../panel/RoomExtensionTab';
import { useChatToast } from './chat/useChatToast';
import { MediaHint } from './MediaHint';
import { MicroButton } from './microphone/MicroButton';
import { NetworkQualityIcon } from './NetworkQualityIcon';
import { TabItemButton } from './TabItemButton';
import { useRoomControlBar } from './useRoomControlBar';

const { CHAT, EMOJI, TRANSLATE } = RoomExtensionTab;

const TABS = [
  { tab: CHAT, icon: 'rChat', tx: 'room.tab.chat' },
  { tab: EMOJI, icon: 'rEmoji', tx: 'room.tab.emoji' },
  { tab: TRANSLATE, icon: 'rTranslate', tx: 'room.tab.translate' },
] as const;

interface V2ControlBarProps {
  currentTab?: RoomExtensionTab;
  /** The slides make themselves heard. */
  isMediaPlaying: boolean;
  /** Messages show over it. */
  card?: RefObject<HostInstance | null>;
  onPress: (tab: RoomExtensionTab) => void;
}

/**
 * The microphone, the network, and the buttons of the panel: below the lesson, or beside it, and in this order for keys
 * and screen readers, too. Only the microphone stays the same one: it may be held while the phone is turned.
 */
export function V2ControlBar({ currentTab, isMediaPlaying, card, onPress }: V2ControlBarProps) {
  const { t } = useTranslation();
  const isWide = useIsWide();
  const { top, bottom } = useSafeAreaInsets();
  const { microphone, microIcon, isMicroOpen, canTalk, messageCountBadge, newMessage } = useRoomControlBar(
    currentTab === CHAT,
  );
  const button = useRef<HostInstance>(null);
  useChatToast(newMessage, button, () => onPress(CHAT), card);

  const tabs = TABS.map(({ tab, icon, tx }) => {
    const count = tab === CHAT ? messageCountBadge : 0;
    return (
      <TabItemButton
        key={tab}
        icon={icon}
        text={t(tx)}
        accessibilityLabel={count > 0 ? `${t(tx)} (${count})` : undefined}
        isSelected={tab === currentTab}
        onPress={() => onPress(tab)}
      >
        {count > 0 && <CountBadge count={count} />}
      </TabItemButton>
    );
  });
  return (
    <View
      style={[
        styles.bar,
        isWide ? [styles.column, { paddingTop: top + GAP }] : styles.row,
        { paddingBottom: bottom + GAP },
      ]}
    >
      {isWide && tabs}
      {isWide && <View style={styles.gap} />}
      <View style={isWide ? styles.voiceBelow : styles.voice}>
        <View>
          <MicroButton ref={button} microphone={microphone} icon={microIcon} isOpen={isMicroOpen} disabled={!canTalk} />
          <MediaHint isShown={isMediaPlaying} isBeside={isWide} />
        </View>
        <NetworkQualityIcon />
      </View>
      {!isWide && <View style={styles.tabs}>{[...tabs].reverse()}</View>}
    </View>
  );
}

const GAP = 8;

const styles = StyleSheet.create({
  /** A finger that rests on a button marks no text. */
  bar: { alignItems: 'center', gap: GAP, backgroundColor: COLOR.white, userSelect: 'none' } as ViewStyle,
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, paddingTop: GAP, paddingHorizontal: 8 },
  tabs: { flexDirection: 'row', gap: 4, marginStart: 'auto' },
  column: { width: 72 },
  voice: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  voiceBelow: { flexDirection: 'column-reverse', alignItems: 'center', gap: GAP },
  gap: { flex: 1 },
});
