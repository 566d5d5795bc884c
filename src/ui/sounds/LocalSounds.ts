import type { AudioPlayer } from 'expo-audio';

type Player = Pick<AudioPlayer, 'loop' | 'volume' | 'play' | 'remove' | 'addListener'>;

/** A sound that plays; it may be released any number of times. */
export type LocalSound = { release: () => void };

/** The sounds that one screen has started and that have not ended yet. */
export class LocalSounds<Key> {
  private readonly playing = new Set<LocalSound>();
  private readonly createPlayer: (key: Key) => Player;
  private hasLeft = false;

  constructor(createPlayer: (key: Key) => Player) {
    this.createPlayer = createPlayer;
  }

  /** Starts a sound. Nothing comes back when it could not start: a lesson goes on without its sounds. */
  play = async (key: Key, isLooping = false, volume = 1): Promise<LocalSound | undefined> => {
    // An answer of the service can come after the screen has gone.
    if (this.hasLeft) return undefined;
    let sound: LocalSound | undefined;
    try {
      const player = this.createPlayer(key);
      sound = {
        release: () => {
          if (sound && this.playing.delete(sound)) player.remove();
        },
      };
      this.playing.add(sound);
      player.loop = isLooping;
      player.volume = volume;
      player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
        // A browser refuses to play before the learner's first tap and says so here.
        if ((didJustFinish && !isLooping) || error) sound?.release();
      });
      player.play();
      return sound;
    } catch (error) {
      sound?.release();
      console.warn('Sound not played:', key, error);
      return undefined;
    }
  };

  /** For a screen that appears. It returns what ends all its sounds, those still to come too. */
  enter = (): (() => void) => {
    this.hasLeft = false;
    return () => {
      this.hasLeft = true;
      this.playing.forEach((sound) => sound.release());
    };
  };
}
