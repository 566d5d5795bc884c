import { useEventListener } from 'expo';
import { VideoView } from 'expo-video';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text, Icon, PillButton } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';
import { useRecording } from '@/ui/video/useRecording';

/** The recorded room, with another try if it can't be loaded. */
export function DemoVideo({ url }: { url: string }) {
  const [attempt, setAttempt] = useState(1);
  const [failed, setFailed] = useState(0);
  return (
    <View style={styles.frame}>
      {failed === attempt ? (
        <View style={styles.failure}>
          <Icon icon="tavoSorry" size={72} />
          <I18Text tx="internet.unknown-error" align="center" color={COLOR.white} />
          <PillButton tx="vocabulary.action_retry" look="tinted" onPress={() => setAttempt(attempt + 1)} />
        </View>
      ) : (
        <Recording key={attempt} url={url} onFail={() => setFailed(attempt)} />
      )}
    </View>
  );
}

/** Plays by itself once there is something to see. Some browsers want to be touched first. */
function Recording({ url, onFail }: { url: string; onFail: () => void }) {
  const { t } = useTranslation();
  const player = useRecording(url);
  const play = () => player.play();
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onFail();
  });
  return (
    <View onPointerDown={play} style={StyleSheet.absoluteFill}>
      <VideoView
        player={player}
        contentFit="contain"
        nativeControls={false}
        playsInline
        accessibilityLabel={t('groupTalkTab.demoRoom')}
        onFirstFrameRender={play}
        style={styles.video}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: isTablet ? '40%' : '100%',
    aspectRatio: 16 / 9,
    overflow: 'hidden',
    borderRadius: isTablet ? 16 : 0,
    backgroundColor: COLOR.gray[800],
  },
  video: { width: '100%', height: '100%' },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: SPACE.page },
});
