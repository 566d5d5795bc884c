import { SharedObject } from 'expo';
import { useVideoPlayer, type VideoPlayer } from 'expo-video';

/** A browser's player is built on `SharedObject`, which is there only once somebody has asked for it. */
export function useRecording(address: string): VideoPlayer {
  void SharedObject;
  return useVideoPlayer(address);
}
