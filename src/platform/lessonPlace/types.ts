/** A browser can have the app open in several tabs; a lesson has its place in one of them. */
export interface LessonPlace {
  /** The lesson is here from now on. */
  take(): void;
  release(): void;
  /** Another tab has it. */
  isElsewhere(): Promise<boolean>;
}
