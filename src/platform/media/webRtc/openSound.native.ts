import { AudioSession } from '@livekit/react-native';
import { Platform } from 'react-native';

/** Other modes are for the system's own calls: with them headsets, volume keys and the echo would be as for music. */
const AUDIO = {
  android: {
    audioTypeOptions: {
      manageAudioFocus: true,
      audioMode: 'inCommunication',
      audioFocusMode: 'gainTransientExclusive',
    },
  },
} as const;

let talks = 0;

/**
 * Takes the phone's sound for a talk, and returns what gives it back: once the last talk is over, as the next may begin
 * while one ends. On iOS LiveKit does both by itself.
 */
export function openSound(): () => void {
  if (Platform.OS !== 'android') return () => undefined;
  if (talks++ === 0) {
    void AudioSession.configureAudio(AUDIO);
    void AudioSession.startAudioSession();
  }
  let isOpen = true;
  return () => {
    if (!isOpen) return;
    isOpen = false;
    if (--talks === 0) void AudioSession.stopAudioSession();
  };
}
