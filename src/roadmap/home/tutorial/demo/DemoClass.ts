import { State } from '@/core/State';
import type { Files } from '@/platform/files';

interface DemoClassState {
  action: 'needDownload' | 'downloading' | 'readyToPlay';
  /** How much of both recordings has come, from 0 to 1. */
  progress: number;
}

const NOTHING_YET: DemoClassState = { action: 'needDownload', progress: 0 };

/** The recordings of one demo class. A download goes on for whoever comes back to it. */
export class DemoClass {
  readonly state = new State(NOTHING_YET);
  private files: Files;
  private folder: string;
  private names: readonly string[];
  private running?: Promise<void>;

  /** `folder` is the address below which the recordings lie by their names. */
  constructor(files: Files, folder: string, names: readonly string[]) {
    this.files = files;
    this.folder = folder;
    this.names = names;
  }

  checkReadyFiles = async (): Promise<void> => {
    try {
      const found = await Promise.all(this.names.map(this.files.has));
      if (!this.running) this.state.set(found.every(Boolean) ? { action: 'readyToPlay', progress: 1 } : NOTHING_YET);
    } catch (error) {
      console.warn('[DEMO] could not look for the recordings', error);
    }
  };

  /** Ends when both have come. If one fails it waits for the other: two downloads must never write the same file. */
  download = (): Promise<void> => (this.running ??= this.load().finally(() => (this.running = undefined)));

  private async load(): Promise<void> {
    const shares = this.names.map(() => 0);
    const follow = (at: number) => (share: number) => {
      shares[at] = share;
      const progress = shares.reduce((sum, each) => sum + each, 0) / shares.length;
      this.state.set({ ...this.state.get(), progress });
    };
    this.state.set({ action: 'downloading', progress: 0 });
    const ends = await Promise.allSettled(
      this.names.map((name, at) => this.files.download(`${this.folder}/${name}`, name, follow(at))),
    );
    const failure = ends.find((end) => end.status === 'rejected');
    this.state.set(failure ? NOTHING_YET : { action: 'readyToPlay', progress: 1 });
    if (failure) throw failure.reason;
  }
}
