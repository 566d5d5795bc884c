import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';

import { api } from '@/core/api';
import type { UserQuiz } from '@/core/model/quizRecords';
import { useStateOf } from '@/core/State';
import { useLocalSound } from '@/ui/sounds';

import { isCompleted, QuizAttempt } from './QuizAttempt';

const Context = createContext(new QuizAttempt(api.quiz, () => undefined));

interface QuizProviderProps {
  /** Absent while the service puts the quiz together. */
  quizInfo?: UserQuiz;
  children: ReactNode;
}

/** Holds the learner's try at a quiz for as long as the page stands. */
export function QuizProvider({ quizInfo, children }: QuizProviderProps) {
  const { play } = useLocalSound();
  const [attempt] = useState(
    () => new QuizAttempt(api.quiz, (isCorrect) => void play(isCorrect ? 'correct' : 'incorrectAnswer')),
  );
  useEffect(() => {
    if (quizInfo) attempt.begin(quizInfo);
    return attempt.stop;
  }, [attempt, quizInfo]);
  return <Context value={attempt}>{children}</Context>;
}

/** The quiz as it stands, and what the learner can do. */
export function useQuiz() {
  const { state, setAnswer, onSubmitAnswer, onPrevious, onNext, onResult } = useContext(Context);
  const now = useStateOf(state);
  return {
    ...now,
    totalQuestion: now.quiz?.questions.length ?? 0,
    isCompleted: isCompleted(now),
    setAnswer,
    onSubmitAnswer,
    onPrevious,
    onNext,
    onResult,
  };
}
