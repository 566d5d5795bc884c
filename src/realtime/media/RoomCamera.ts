import { State } from '@/core/State';
import { type MediaEngine, REMOTE_VIDEO_STATE, VIDEO_PUBLISH_STATE } from '@/platform/media/types';

function note(list: State<readonly number[]>, uid: number, isIn: boolean): void {
  const before = list.get();
  if (before.includes(uid) === isIn) return;
  list.set(isIn ? [...before, uid] : before.filter((id) => id !== uid));
}

/** Who is in the joined channel, who is to be seen there, and who is not to be heard. */
export class RoomCamera {
  /** 0 stands for the learner's own camera. */
  readonly userIdsEnabledCamera = new State<readonly number[]>([]);
  /** The others in the channel. */
  readonly userIds = new State<readonly number[]>([]);
  /** Those of them whose microphone is closed. */
  readonly userIdsMuted = new State<readonly number[]>([]);
  private engine: Pick<MediaEngine, 'on'>;
  private removals: (() => void)[] = [];

  constructor(engine: Pick<MediaEngine, 'on'>) {
    this.engine = engine;
  }

  startSubscribeCamera(): void {
    this.stop();
    this.removals = [
      this.engine.on('onRemoteVideoStateChanged', ({ uid, state }) => {
        const isOn = state !== REMOTE_VIDEO_STATE.STOPPED && state !== REMOTE_VIDEO_STATE.FAILED;
        note(this.userIdsEnabledCamera, uid, isOn);
      }),
      this.engine.on('onVideoPublishStateChanged', ({ state }) =>
        note(this.userIdsEnabledCamera, 0, state !== VIDEO_PUBLISH_STATE.NO_PUBLISHED),
      ),
      this.engine.on('onUserMuteAudio', ({ uid, muted }) => {
        if (uid === 0) return;
        note(this.userIdsMuted, uid, muted);
        note(this.userIds, uid, true);
      }),
      this.engine.on('onUserOffline', ({ uid }) => {
        note(this.userIdsMuted, uid, false);
        note(this.userIds, uid, false);
      }),
    ];
  }

  reset(): void {
    this.stop();
    const lists = [this.userIdsEnabledCamera, this.userIds, this.userIdsMuted];
    for (const list of lists) if (list.get().length > 0) list.set([]);
  }

  private stop(): void {
    for (const remove of this.removals) remove();
    this.removals = [];
  }
}
