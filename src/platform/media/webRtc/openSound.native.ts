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

/** Android closes the sound in its own time, and what opens it sooner does nothing: voices would be hardly heard. */
const CLOSED_AFTER_MS = 500;

let talks = 0;
let isOpen = false;
/** Changes run one after the other, and each does what is wanted by then. */
let steps = Promise.resolve();

async function follow(): Promise<void> {
  if (isOpen === talks > 0) return;
  isOpen = !isOpen;
  if (isOpen) {
    void AudioSession.configureAudio(AUDIO);
    void AudioSession.startAudioSession();
  } else {
    void AudioSession.stopAudioSession();
    await new Promise((resolve) => setTimeout(resolve, CLOSED_AFTER_MS));
  }
}

function count(change: 1 | -1): void {
  talks += change;
  steps = steps.then(follow);
}

/**
 * Takes the phone's sound for a talk, and returns what gives it back: once the last talk is over, as the next may begin
 * while one ends. On iOS LiveKit does both by itself.
 */
export function openSound(): () => void {
  if (Platform.OS !== 'android') return () => undefined;
  count(1);
  let isTalking = true;
  return () => {
    if (isTalking) count(-1);
    isTalking = false;
  };
}
