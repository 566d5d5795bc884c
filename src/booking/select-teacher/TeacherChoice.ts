import type { api } from '@/core/api';
import { errorCodeOf, expectSuccess } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { State } from '@/core/State';
import { write } from '@/core/write';
import type { UseRoom } from '@/realtime';

import { type Lesson, roomRequest } from './lesson';

interface ChoiceNeighbours {
  room: Pick<UseRoom, 'onRequestJoin' | 'onCancelSearch'>;
  bookings: Pick<(typeof api)['topicRegistration'], 'checkBookingCondition' | 'resetPlanLessonTrial'>;
  /** The teachers may no longer be as free as they are shown. */
  refresh: () => void;
  tell: (error: unknown) => void;
  /** The learner has no session left; the service says with whom. */
  offerUpgrade: (message: string) => void;
  leave: () => void;
}

interface ChoiceState {
  /** The teacher with whom a lesson is to begin at once. */
  starting?: number;
  /** The teacher of whom the service is asked whether the learner may book. */
  checking?: number;
  /** The teacher whose times are shown, and a new number for each opening: the last one may still be on its way out. */
  booking?: { teacher: ModeratorSummary; opening: number };
}

const NO_SESSIONS: unknown[] = [ERROR_CODE.ROOM_USER_JOINING_OVER_TIME, ERROR_CODE.ROOM_USER_JOINING_NATIVE_OVER_TIME];

/** What the learner does with the teachers of a list: begin a lesson, or book one. Of each only one at a time. */
export class TeacherChoice {
  readonly state = new State<ChoiceState>({});
  private lesson: Lesson;
  private neighbours: ChoiceNeighbours;
  private openings = 0;

  constructor(lesson: Lesson, neighbours: ChoiceNeighbours) {
    this.lesson = lesson;
    this.neighbours = neighbours;
  }

  start = async ({ id }: ModeratorSummary): Promise<void> => {
    if (this.state.get().starting !== undefined) return;
    this.set({ starting: id });
    try {
      await this.neighbours.room.onRequestJoin(...roomRequest(this.lesson, id));
    } catch (error) {
      if (!this.refuse(error)) this.neighbours.refresh();
    }
    this.set({ starting: undefined });
  };

  book = async (teacher: ModeratorSummary): Promise<void> => {
    if (this.state.get().checking !== undefined) return;
    this.set({ checking: teacher.id });
    const { bookings, leave } = this.neighbours;
    const { trialPlanId } = this.lesson;
    try {
      if (trialPlanId) {
        // The first lesson is set up anew, from the start.
        const reset = write(bookings.resetPlanLessonTrial, { gone: ERROR_CODE.PLAN_NOT_FOUND });
        await reset({ user_plan_id: trialPlanId });
        leave();
      } else {
        expectSuccess(await bookings.checkBookingCondition({ moderator_id: teacher.id, talking_type: 1 }));
        this.set({ booking: { teacher, opening: ++this.openings } });
      }
    } catch (error) {
      this.refuse(error);
    }
    this.set({ checking: undefined });
  };

  closeTimes = (): void => this.set({ booking: undefined });

  /** Whoever leaves the page no longer waits for a teacher. */
  end = (): void => {
    if (this.state.get().starting !== undefined) this.neighbours.room.onCancelSearch();
  };

  /** Returns whether an upgrade helps. */
  private refuse(error: unknown): boolean {
    const isOver = NO_SESSIONS.includes(errorCodeOf(error));
    if (isOver) this.neighbours.offerUpgrade((error as Error).message);
    else this.neighbours.tell(error);
    return isOver;
  }

  private set(change: Partial<ChoiceState>): void {
    this.state.set({ ...this.state.get(), ...change });
  }
}
