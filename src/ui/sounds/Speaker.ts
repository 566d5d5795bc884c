import type { AudioPlayer } from 'expo-audio';

import { State } from '@/core/State';

type Player = Pick<AudioPlayer, 'play' | 'seekTo' | 'remove' | 'addListener'>;

/** Plays recordings from the service, one at a time: the one asked for last is heard. */
export class Speaker {
  /** Who asked for the recording that is heard, or on its way: its address, unless another name was given. */
  readonly current = new State<string | undefined>(undefined);
  /** Kept after its end, to be heard again at once. */
  private recording?: { uri: string; asker: string; player: Player };
  private readonly createPlayer: (uri: string) => Player;
  private readonly tellFailure: () => void;

  constructor(createPlayer: (uri: string) => Player, tellFailure: () => void) {
    this.createPlayer = createPlayer;
    this.tellFailure = tellFailure;
  }

  /** Where a question and its answer may have the same recording, `asker` tells them apart. */
  play = async (uri: string, asker = uri): Promise<void> => {
    if (asker === this.current.get()) return;
    this.current.set(asker);
    try {
      if (uri !== this.recording?.uri) return this.begin(uri, asker);
      this.recording.asker = asker;
      const { player } = this.recording;
      await player.seekTo(0);
      if (player === this.recording?.player) player.play();
    } catch {
      if (asker === this.current.get()) this.fail();
    }
  };

  /** Silences what this one asked for, also if it is still on its way. */
  stop = (asker: string): void => {
    if (asker !== this.recording?.asker) return;
    this.forget();
    this.current.set(undefined);
  };

  private begin(uri: string, asker: string): void {
    this.forget();
    const player = this.createPlayer(uri);
    const recording = { uri, asker, player };
    this.recording = recording;
    player.addListener('playbackStatusUpdate', ({ error, playing, currentTime }) => {
      if (recording !== this.recording) return;
      if (error) this.fail();
      // Before its first moment it doesn't play yet, but is about to.
      else if (currentTime > 0) this.current.set(playing ? recording.asker : undefined);
    });
    player.play();
  }

  private fail(): void {
    this.forget();
    this.current.set(undefined);
    this.tellFailure();
  }

  private forget(): void {
    this.recording?.player.remove();
    this.recording = undefined;
  }
}
