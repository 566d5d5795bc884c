import type { Signal } from '../Signal';

/** A browser can have the app open in several tabs; a lesson has its place in one of them. */
export interface LessonPlace {
  /** The lesson is here from now on. */
  take(): void;
  /** The lesson is over here, and no other tab takes it up. */
  release(): void;
  /** Another tab has it. */
  isElsewhere(): Promise<boolean>;
  /** The tab that had the lesson is gone, and this one has its place now. */
  readonly inherited: Signal;
}
