import type { AudioPlayer } from 'expo-audio';

import { State } from '@/core/State';

type Player = Pick<AudioPlayer, 'play' | 'seekTo' | 'remove' | 'addListener'>;

/** Plays recordings from the service, one at a time: the one asked for last is heard. */
export class Speaker {
  /** The address of the recording that is heard, or on its way. */
  readonly current = new State<string | undefined>(undefined);
  /** Kept after its end, to be heard again at once. */
  private recording?: { uri: string; player: Player };
  private readonly createPlayer: (uri: string) => Player;
  private readonly tellFailure: () => void;

  constructor(createPlayer: (uri: string) => Player, tellFailure: () => void) {
    this.createPlayer = createPlayer;
    this.tellFailure = tellFailure;
  }

  play = async (uri: string): Promise<void> => {
    if (uri === this.current.get()) return;
    this.current.set(uri);
    try {
      if (uri !== this.recording?.uri) return this.begin(uri);
      const { player } = this.recording;
      await player.seekTo(0);
      if (player === this.recording?.player) player.play();
    } catch {
      if (uri === this.current.get()) this.fail();
    }
  };

  private begin(uri: string): void {
    this.forget();
    const player = this.createPlayer(uri);
    this.recording = { uri, player };
    player.addListener('playbackStatusUpdate', ({ error, playing, currentTime }) => {
      if (player !== this.recording?.player) return;
      if (error) this.fail();
      // Before its first moment it doesn't play yet, but is about to.
      else if (currentTime > 0) this.current.set(playing ? uri : undefined);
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
