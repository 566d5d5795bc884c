import { State } from '@/core/State';
import type { MediaEngine } from '@/platform/media/types';

interface CameraNeighbours {
  engine: Pick<MediaEngine, 'enableLocalVideo' | 'muteLocalVideoStream'>;
  /** Whether the learner has refused the camera for good. */
  isRefused: () => Promise<boolean>;
  /** Asks for the camera; a refusal is explained. */
  checkPermission: () => Promise<boolean>;
}

interface Lesson {
  hasTeacher: boolean;
  /** The channel stands, and the teacher lets the learner be seen in it. */
  isAllowed: boolean;
  /** No dialog or sheet lies over the lesson. */
  isInFront: boolean;
}

/** First comes the teacher's voice: a camera that opens at the same time would hold it up. */
const ASKS_AFTER_MS = 1000;

/** The learner's camera in a lesson. Nobody else sees anything before the learner has seen it and agreed. */
export class OwnCamera {
  readonly state = new State<'off' | 'preview' | 'on'>('off');
  private neighbours: CameraNeighbours;
  private lesson: Lesson = { hasTeacher: false, isAllowed: false, isInFront: false };
  private hasOffered = false;
  private question: ReturnType<typeof setTimeout> | undefined;

  constructor(neighbours: CameraNeighbours) {
    this.neighbours = neighbours;
  }

  /** The teacher's coming brings the question by itself, once, and as soon as the learner can attend to it. */
  follow(lesson: Lesson): void {
    const hadTeacher = this.lesson.hasTeacher;
    this.lesson = lesson;
    clearTimeout(this.question);
    if (!lesson.isAllowed || (hadTeacher && !lesson.hasTeacher)) this.turnOff();
    else if (lesson.hasTeacher && lesson.isInFront && !this.hasOffered)
      this.question = setTimeout(() => void this.offerUnasked(), ASKS_AFTER_MS);
  }

  /** Shows the learner what the others would see. */
  offer = async (): Promise<void> => {
    const { engine, checkPermission } = this.neighbours;
    this.hasOffered = true;
    if (!this.isFree || !(await checkPermission()) || !this.isFree) return;
    engine.muteLocalVideoStream(true);
    engine.enableLocalVideo(true);
    this.state.set('preview');
  };

  accept = (): void => {
    if (this.state.get() !== 'preview') return;
    this.neighbours.engine.muteLocalVideoStream(false);
    this.state.set('on');
  };

  /** Also when it is only being tried. */
  turnOff = (): void => {
    clearTimeout(this.question);
    if (this.state.get() === 'off') return;
    this.neighbours.engine.enableLocalVideo(false);
    this.state.set('off');
  };

  private get isFree(): boolean {
    return this.lesson.isAllowed && this.state.get() === 'off';
  }

  /** Who has refused the camera for good is asked by a press of their own only. */
  private async offerUnasked(): Promise<void> {
    this.hasOffered = true;
    if (!(await this.neighbours.isRefused())) await this.offer();
  }
}
