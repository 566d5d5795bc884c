import { useRef } from 'react';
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
  onPress: (tab: RoomExtensionTab) => void;
}

/**
 * The microphone, the network, and the buttons of the panel: below the lesson, or beside it. Both share one tree: a
 * button that is held while the phone is turned has to stay the same one.
 */
export function V2ControlBar({ currentTab, isMediaPlaying, onPress }: V2ControlBarProps) {
  const { t } = useTranslation();
  const isWide = useIsWide();
  const { top, bottom } = useSafeAreaInsets();
  const { microphone, microIcon, isMicroOpen, canTalk, messageCountBadge, newMessage } = useRoomControlBar(
    currentTab === CHAT,
  );
  const button = useRef<HostInstance>(null);
  useChatToast(newMessage, button, () => onPress(CHAT));

  return (
    <View
      style={[
        styles.bar,
        isWide ? [styles.column, { paddingTop: top + GAP }] : styles.row,
        { paddingBottom: bottom + GAP },
      ]}
    >
      {TABS.map(({ tab, icon, tx }) => {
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
      })}
      <View style={styles.gap} />
      <NetworkQualityIcon />
      <View>
        <MicroButton
          ref={button}
          microphone={microphone}
          icon={microIcon}
          isOpen={isMicroOpen}
          disabled={!canTalk}
        />
        <MediaHint isShown={isMediaPlaying} isBeside={isWide} />
      </View>
    </View>
  );
}

const GAP = 8;

const styles = StyleSheet.create({
  /** A finger that rests on a button marks no text. */
  bar: { alignItems: 'center', gap: GAP, backgroundColor: COLOR.white, userSelect: 'none' } as ViewStyle,
  row: { flexDirection: 'row-reverse', flexWrap: 'wrap', columnGap: 4, paddingTop: GAP, paddingHorizontal: 8 },
  column: { width: 72 },
  gap: { flex: 1 },
});
