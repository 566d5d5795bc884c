import { Listeners } from '../Listeners';
import type { MediaEvents } from './types';

/** The listeners of an engine, one list for each event. */
export class EngineEvents {
  private lists: { [Name in keyof MediaEvents]: Listeners<MediaEvents[Name]> } = {
    onRemoteVideoStateChanged: new Listeners(),
    onVideoPublishStateChanged: new Listeners(),
    onAudioVolumeIndication: new Listeners(),
    onUserMuteAudio: new Listeners(),
    onNetworkQuality: new Listeners(),
    onConnectionFailed: new Listeners(),
  };

  on = <Name extends keyof MediaEvents>(event: Name, listener: (event: MediaEvents[Name]) => void): (() => void) =>
    this.lists[event].add(listener);

  tell<Name extends keyof MediaEvents>(event: Name, value: MediaEvents[Name]): void {
    this.lists[event].tell(value);
  }
}
