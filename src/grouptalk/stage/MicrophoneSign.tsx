import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { $groupMedia } from '@/platform/groupMedia';
import { useIsTalking } from '@/room';
import { Icon, LottieAnimationView } from '@/ui';
import type { AnimationHandle } from '@/ui/animations';
import { COLOR } from '@/ui/theme';

interface MicrophoneSignProps {
  /** As the channel knows them; 0 is the learner. */
  uid: number;
  isMuted: boolean;
}

/** Whether somebody's microphone is open, and whether they talk. */
export function MicrophoneSign({ uid, isMuted }: MicrophoneSignProps) {
  const wave = useRef<AnimationHandle>(null);
  const isTalking = useIsTalking($groupMedia, uid, isMuted);
  useEffect(() => {
    if (isTalking) wave.current?.play();
    else wave.current?.reset();
  }, [isTalking]);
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
