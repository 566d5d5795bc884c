import { Signal } from '../Signal';
import type { MediaEvents } from './types';

/** The listeners of an engine, one list for each event. */
export class EngineEvents {
  private lists: { [Name in keyof MediaEvents]: Signal<MediaEvents[Name]> } = {
    onRemoteVideoStateChanged: new Signal(),
    onVideoPublishStateChanged: new Signal(),
    onAudioVolumeIndication: new Signal(),
    onUserMuteAudio: new Signal(),
    onUserOffline: new Signal(),
    onNetworkQuality: new Signal(),
    onInterruption: new Signal(),
    onConnectionFailed: new Signal(),
  };

  on = <Name extends keyof MediaEvents>(event: Name, listener: (event: MediaEvents[Name]) => void): (() => void) =>
    this.lists[event].listen(listener);

  tell<Name extends keyof MediaEvents>(event: Name, value: MediaEvents[Name]): void {
    this.lists[event].emit(value);
  }
}
