import type { api } from '@/core/api';
import { expectData, expectSuccess } from '@/core/http';
import type { Id } from '@/core/model/Id';
import type { WordExam, WordVerdict } from '@/core/model/wordPracticeRecords';
import { State } from '@/core/State';
import { write } from '@/core/write';

export interface ExamState {
  /** Absent until the exam is there. */
  id?: Id;
  questions: WordExam['questions'];
  currentIndex: number;
  /** The option that the learner has chosen for the question on show. */
  chosen?: Id;
  /** What the service says to it. */
  verdict?: WordVerdict;
  isLoading: boolean;
  /** Why there is no exam. */
  error?: unknown;
}

type Requests = Pick<typeof api.vocabulary, 'getVocabQuestions' | 'postAnswerForQuestion'>;

/** A practice of the learner's words. The service puts it together, judges each answer and says when it is over. */
export class Exam {
  readonly state = new State<ExamState>({ questions: [], currentIndex: 0, isLoading: true });
  private readonly requests: Requests;
  private readonly onFinish: (examID: Id) => void;
  private isAsking = false;

  constructor(requests: Requests, onFinish: (examID: Id) => void) {
    this.requests = requests;
    this.onFinish = onFinish;
  }

  /** Asks for a new exam, unless one is on its way: it would replace the questions in the middle. */
  begin = async (): Promise<void> => {
    if (this.isAsking || this.state.get().questions.length > 0) return;
    this.isAsking = true;
    this.set({ isLoading: true, error: undefined });
    try {
      const { data } = expectSuccess(await this.requests.getVocabQuestions());
      this.set({ id: data?.exam_id, questions: data?.questions ?? [], isLoading: false });
    } catch (error) {
      this.set({ error, isLoading: false });
    } finally {
      this.isAsking = false;
    }
  };

  /** Sends the chosen option. When that fails, the question is as if nothing had been chosen. */
  fetchQuestionResult = async (chosen: Id): Promise<void> => {
    const { id = '', chosen: earlier } = this.state.get();
    const question = questionOf(this.state.get());
    if (!question || earlier !== undefined) return;
    this.set({ chosen });
    try {
      const answer = write(this.requests.postAnswerForQuestion, 'tell');
      // Without a verdict the last question would never end.
      const verdict = expectData(await answer(id, question.id, chosen));
      this.set({ id: verdict.exam_id || id, verdict });
    } catch (error) {
      this.set({ chosen: undefined });
      throw error;
    }
  };

  /** On to the next question, or to the result. */
  onContinue = (): void => {
    const { id = '', verdict, currentIndex, questions } = this.state.get();
    if (verdict?.is_finished) this.onFinish(id);
    else if (verdict && questions[currentIndex + 1]) {
      this.set({ currentIndex: currentIndex + 1, chosen: undefined, verdict: undefined });
    }
  };

  private set(fields: Partial<ExamState>): void {
    this.state.set({ ...this.state.get(), ...fields });
  }
}

export const questionOf = ({ questions, currentIndex }: ExamState) => questions[currentIndex];

/** Undefined while there is no verdict, and when it doesn't name the right option. */
export const isRight = ({ chosen, verdict }: ExamState): boolean | undefined =>
  verdict?.correct_answer ? verdict.correct_answer === chosen : undefined;

export type OptionLook = 'plain' | 'chosen' | 'right' | 'wrong';

/** How an option looks, before and after the verdict. */
export function lookOf(option: Id, { chosen, verdict }: Pick<ExamState, 'chosen' | 'verdict'>): OptionLook {
  const right = verdict?.correct_answer;
  if (right && option === right) return 'right';
  if (option !== chosen) return 'plain';
  return right ? 'wrong' : 'chosen';
}
