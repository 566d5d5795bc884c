import { session } from '@/core/session/session';
import { State } from '@/core/State';
import type { Files } from '@/platform/files';
import { Signal } from '@/platform/Signal';

interface DemoClassState {
  action: 'needDownload' | 'downloading' | 'readyToPlay';
  /** How much of both recordings has come, from 0 to 1. */
  progress: number;
}

/** A connection can die without a word. */
const WAITS_FOR_MS = 20_000;

const NOTHING_YET: DemoClassState = { action: 'needDownload', progress: 0 };
const READY: DemoClassState = { action: 'readyToPlay', progress: 1 };

/** The recordings of one demo class. A download goes on for whoever comes back to it. */
export class DemoClass {
  readonly state = new State(NOTHING_YET);
  /** A download has failed: whoever sees it going on wants to know, not only who began it. */
  readonly failed = new Signal();
  private files: Files;
  private folder: string;
  private names: readonly string[];
  private running?: Promise<boolean>;
  private ending?: AbortController;

  /** `folder` is the address below which the recordings lie by their names. */
  constructor(files: Files, folder: string, names: readonly string[]) {
    this.files = files;
    this.folder = folder;
    this.names = names;
  }

  checkReadyFiles = async (): Promise<void> => {
    const isThere = await this.isThere();
    if (!this.running) this.state.set(isThere ? READY : NOTHING_YET);
  };

  /** Tells whether both are there in the end. Nothing comes twice: they may be there already. */
  download = (): Promise<boolean> => (this.running ??= this.bring().finally(() => (this.running = undefined)));

  /** Whoever asked for them has gone. */
  stop = (): void => this.ending?.abort();

  private async isThere(): Promise<boolean> {
    try {
      return (await Promise.all(this.names.map(this.files.has))).every(Boolean);
    } catch (error) {
      console.warn('[DEMO] could not look for the recordings', error);
      return false;
    }
  }

  private async bring(): Promise<boolean> {
    const { number } = session;
    try {
      if (!(await this.isThere())) await this.load();
      this.state.set(READY);
      return true;
    } catch (error) {
      console.warn('[DEMO]', error);
      this.state.set(NOTHING_YET);
      if (session.number === number) this.failed.emit();
      return false;
    }
  }

  /** If one fails it waits for the other: two downloads must never write the same file. */
  private async load(): Promise<void> {
    const { signal } = (this.ending = new AbortController());
    let patience = setTimeout(this.stop, WAITS_FOR_MS);
    const shares = this.names.map(() => 0);
    const follow = (at: number) => (share: number) => {
      clearTimeout(patience);
      patience = setTimeout(this.stop, WAITS_FOR_MS);
      shares[at] = share;
      const progress = shares.reduce((sum, each) => sum + each, 0) / shares.length;
      this.state.set({ ...this.state.get(), progress });
    };
    this.state.set({ action: 'downloading', progress: 0 });
    const ends = await Promise.allSettled(
      this.names.map((name, at) => this.files.download(`${this.folder}/${name}`, name, follow(at), signal)),
    );
    clearTimeout(patience);
    const failure = ends.find((end) => end.status === 'rejected');
    if (failure) throw failure.reason;
  }
}
