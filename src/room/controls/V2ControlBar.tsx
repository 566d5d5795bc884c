import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { useAgora } from '@/realtime';
import { RoundButton } from '@/ui';
import { COLOR } from '@/ui/theme';

import type { RoomExtensionTab } from '../panel/RoomExtensionTab';

interface V2ControlBarProps {
  currentTab?: RoomExtensionTab;
  /** The slides make themselves heard. */
  isMediaPlaying: boolean;
  onPress: (tab: RoomExtensionTab) => void;
}

/** Under construction: the microphone, the network, and the buttons of the panel. */
export function V2ControlBar(_props: V2ControlBarProps) {
  const { t } = useTranslation();
  const { isMuted, isJoined, setMicroEnabled } = useAgora();
  return (
    <View style={styles.bar}>
      <RoundButton
        icon={isMuted ? 'microMuted' : 'microTalking'}
        accessibilityLabel={t(isMuted ? 'room.openMicro' : 'room.closeMicro')}
        disabled={!isJoined}
        onPress={() => setMicroEnabled(isMuted)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { padding: 12, backgroundColor: COLOR.white },
});
