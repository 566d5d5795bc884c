import { State } from '@/core/State';
import { type MediaEngine, REMOTE_VIDEO_STATE, VIDEO_PUBLISH_STATE } from '@/platform/media/types';

/** Whose video is on in the joined channel; 0 stands for the learner's own camera. */
export class RoomCamera {
  readonly userIdsEnabledCamera = new State<readonly number[]>([]);
  private engine: Pick<MediaEngine, 'on'>;
  private removals: (() => void)[] = [];

  constructor(engine: Pick<MediaEngine, 'on'>) {
    this.engine = engine;
  }

  startSubscribeCamera(): void {
    this.stop();
    this.removals = [
      this.engine.on('onRemoteVideoStateChanged', ({ uid, state }) =>
        this.note(uid, state !== REMOTE_VIDEO_STATE.STOPPED && state !== REMOTE_VIDEO_STATE.FAILED),
      ),
      this.engine.on('onVideoPublishStateChanged', ({ state }) =>
        this.note(0, state !== VIDEO_PUBLISH_STATE.NO_PUBLISHED),
      ),
    ];
  }

  reset(): void {
    this.stop();
    if (this.userIdsEnabledCamera.get().length > 0) this.userIdsEnabledCamera.set([]);
  }

  private note(uid: number, isOn: boolean): void {
    const before = this.userIdsEnabledCamera.get();
    if (before.includes(uid) === isOn) return;
    this.userIdsEnabledCamera.set(isOn ? [...before, uid] : before.filter((id) => id !== uid));
  }

  private stop(): void {
    for (const remove of this.removals) remove();
    this.removals = [];
  }
}
