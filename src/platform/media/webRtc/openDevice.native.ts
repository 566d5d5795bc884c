import { Platform } from 'react-native';

import { appState } from '../../appState';
import { hasMicrophone } from '../hasMicrophone';

/** Android takes the camera from an app that is out of sight, and doesn't give it back: the picture would stand still. */
function reopenInFront(camera: MediaStreamTrack): void {
  let wasAway = false;
  const stop = appState.listen((isActive) => {
    if (camera.readyState === 'ended') return stop();
    if (isActive && wasAway) {
      camera.enabled = false;
      camera.enabled = true;
    }
    wasAway = !isActive;
  });
}

export async function openDevice(constraints: MediaStreamConstraints): Promise<MediaStream> {
  if (constraints.audio && !(await hasMicrophone())) throw new Error('The microphone is refused.');
  const stream = await navigator.mediaDevices.getUserMedia(constraints);
  const [camera] = stream.getVideoTracks();
  if (camera && Platform.OS === 'android') reopenInFront(camera);
  return stream;
}
