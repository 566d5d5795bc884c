import type { api } from '@/core/api';
import { expectData } from '@/core/http';
import type { Id } from '@/core/model/Id';
import type { QuizQuestion, UserQuiz, UserQuizResult } from '@/core/model/quizRecords';
import { State } from '@/core/State';
import { wait } from '@/core/wait';
import { write } from '@/core/write';

/** What the learner has chosen, and what the service says to it. */
export interface UserAnswer {
  questionId: Id;
  answer: Id;
  /** Absent until the service has judged. */
  isCorrect?: boolean;
  answerCorrect?: readonly Id[];
}

export interface QuizState {
  /** Absent until it arrives. */
  quiz?: UserQuiz;
  currentIndex: number;
  /** By the ids of their questions. */
  userAnswers: ReadonlyMap<Id, UserAnswer>;
  /** The seconds that are left. */
  timeCount: number;
  result?: UserQuizResult;
  /** Why the score could not be had. */
  resultError?: unknown;
}

type Requests = Pick<typeof api.quiz, 'submit' | 'result'>;

/** So long the score waits for an answer that is on its way. */
const WAITS_FOR_MS = 5000;

/** One try at a quiz, from the first question to the score. The service judges each answer. */
export class QuizAttempt {
  readonly state = new State<QuizState>({
    currentIndex: 0,
    userAnswers: new Map(),
    timeCount: 1000,
  });
  private readonly requests: Requests;
  private readonly hear: (isCorrect: boolean) => void;
  private readonly judging = new Set<Id>();
  private lastVerdict: Promise<unknown> = Promise.resolve();
  private clock?: ReturnType<typeof setInterval>;

  /** `hear` is told each verdict as it comes. */
  constructor(requests: Requests, hear: (isCorrect: boolean) => void) {
    this.requests = requests;
    this.hear = hear;
  }

  /** Takes the questions in and starts the clock. */
  begin(quiz: UserQuiz): void {
    const start = Date.now();
    this.set({ quiz, timeCount: quiz.duration });
    clearInterval(this.clock);
    this.clock = setInterval(() => {
      // A page in the background is woken too seldom to count by itself.
      const timeCount = Math.max(0, quiz.duration - Math.round((Date.now() - start) / 1000));
      this.set({ timeCount });
      if (timeCount === 0) this.stop();
    }, 1000);
  }

  stop = (): void => clearInterval(this.clock);

  setAnswer = (questionId: Id, answer: Id): void => this.put({ questionId, answer });

  /** Has the question on show judged. Fails without a word: the answer stays chosen, for another try. */
  onSubmitAnswer = async (): Promise<void> => {
    const { quiz, currentIndex, userAnswers } = this.state.get();
    const questionId = quiz?.questions[currentIndex]?.question_id;
    const given = questionId === undefined ? undefined : userAnswers.get(questionId);
    if (!quiz || !given || given.isCorrect !== undefined || this.judging.has(given.questionId)) return;
    this.judging.add(given.questionId);
    try {
      const submit = write(this.requests.submit, 'tell');
      const verdict = submit({
        question_id: given.questionId,
        user_quiz_id: quiz.id,
        user_answers: [given.answer],
      });
      this.lastVerdict = verdict.catch(() => undefined);
      const { data } = await verdict;
      const isCorrect = data?.is_correct ?? false;
      this.hear(isCorrect);
      // Another one may have been tapped meanwhile.
      this.put({ ...given, isCorrect, answerCorrect: data?.answers_correct });
    } catch (error) {
      console.warn('[QUIZ]', error);
    } finally {
      this.judging.delete(given.questionId);
    }
  };

  onPrevious = (): void => this.goTo(this.state.get().currentIndex - 1);
  onNext = (): void => this.goTo(this.state.get().currentIndex + 1);

  /** Fetches the score, which ends the countdown. */
  onResult = async (): Promise<void> => {
    const { quiz } = this.state.get();
    if (!quiz) return;
    this.set({ resultError: undefined });
    // Once the score has been asked for, the service takes no answer any more.
    await Promise.race([this.lastVerdict, wait(WAITS_FOR_MS)]);
    try {
      const result = expectData(await this.requests.result(quiz.id));
      this.stop();
      this.set({ result, resultError: undefined });
    } catch (error) {
      console.warn('[QUIZ]', error);
      // It can have been asked for twice, and the other answer be there.
      if (!this.state.get().result) this.set({ resultError: error });
    }
  };

  private goTo(index: number): void {
    if (this.state.get().quiz?.questions[index]) this.set({ currentIndex: index });
  }

  private put(answer: UserAnswer): void {
    this.set({ userAnswers: new Map(this.state.get().userAnswers).set(answer.questionId, answer) });
  }

  private set(fields: Partial<QuizState>): void {
    this.state.set({ ...this.state.get(), ...fields });
  }
}

export const questionOf = ({ quiz, currentIndex }: QuizState): QuizQuestion | undefined =>
  quiz?.questions[currentIndex];

export const answerOf = (state: QuizState): UserAnswer | undefined =>
  state.userAnswers.get(questionOf(state)?.question_id ?? '');

export const isJudged = (answer: UserAnswer | undefined): boolean => answer?.isCorrect !== undefined;

/** Every question has its verdict, or the score is there. */
export function isCompleted({ quiz, userAnswers, result }: QuizState): boolean {
  const judged = [...userAnswers.values()].filter(isJudged).length;
  return Boolean(result) || (judged > 0 && judged === quiz?.questions.length);
}
