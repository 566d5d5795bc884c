import { StyleSheet, View } from 'react-native';

import { $groupMedia } from '@/platform/groupMedia';
import { useWave } from '@/room';
import { Icon, LottieAnimationView } from '@/ui';
import { COLOR } from '@/ui/theme';

interface MicrophoneSignProps {
  /** The user id, or 0 for the learner: so the voice channel knows them. */
  uid: number;
  isMuted: boolean;
}

/** Whether somebody's microphone is open, and whether they talk. */
export function MicrophoneSign({ uid, isMuted }: MicrophoneSignProps) {
  const { wave, isTalking } = useWave($groupMedia, uid, isMuted);
  if (isMuted) return <Icon icon="microOff" size={SIZE} color={COLOR.gray[400]} />;
  return (
    <View style={styles.box}>
      <LottieAnimationView
        ref={wave}
        type="speak"
        speed={0.5}
        autoPlay={false}
        style={[styles.box, !isTalking && styles.hidden]}
      />
      {!isTalking && <Icon icon="more" size={SIZE} color={COLOR.primary[500]} containerStyle={styles.silent} />}
    </View>
  );
}

const SIZE = 18;

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE },
  hidden: { opacity: 0 },
  silent: { position: 'absolute' },
});
