import { SharedObject } from 'expo';
import { type AudioPlayer, type AudioSource, createAudioPlayer } from 'expo-audio';

/** A browser's player is built on `SharedObject`, which is there only once somebody has asked for it. */
export function createPlayer(source: AudioSource): AudioPlayer {
  void SharedObject;
  return createAudioPlayer(source);
}
