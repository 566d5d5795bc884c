/*
 * Shows one person's microphone: a wave driven by their voice, or a crossed sign in its place once
 * it is closed. The mute state is read from two shared sources, one for the learner and one for
 * the others, and is handed to the wave as well.
 */
import { StyleSheet, View } from 'react-native';

import { useStateOf } from '@/core/State';
import { $agora } from '@/platform/media';
import { camera, media } from '@/realtime/services';
import { Icon, LottieAnimationView } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { COLOR } from '@/ui/theme';

import { useWave } from './useWave';

// A microphone can be closed without a connection, too.
fetchIcons('microOff');

/** A wave that moves while somebody talks; 0 is the learner. */
export function AudioIndicatorView({ uid }: { uid: number }) {
  const isOwnMuted = useStateOf(media.isMuted);
  const mutedOthers = useStateOf(camera.userIdsMuted);
  // The learner goes by 0 here, so the list of the others' ids is not searched for them.
  const isMuted = uid === 0 ? isOwnMuted : mutedOthers.includes(uid);
  const { wave } = useWave($agora, uid, isMuted);
  // The wave turns clear instead of being unmounted, so its ref stays attached, and the absolute
  // sign lies over it without widening the box.
  return (
    <View style={styles.box}>
      <LottieAnimationView
        ref={wave}
        type="userWave"
        autoPlay={false}
        style={[styles.wave, isMuted && styles.hidden]}
      />
      {isMuted && <Icon icon="microOff" size={20} color={COLOR.white} containerStyle={styles.muted} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 20, height: 20 },
  wave: { width: 20, height: 20 },
  hidden: { opacity: 0 },
  muted: { position: 'absolute' },
});
