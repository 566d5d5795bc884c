import { useEffect, useId } from 'react';

import { useStateOf } from '@/core/State';
import { createPlayer, Speaker } from '@/ui/sounds';

import { useQuiz } from '../attempt/QuizProvider';

/** One for all questions and answers: only one of them is heard. */
const speaker = new Speaker(createPlayer, () => console.warn('[QUIZ] a recording could not be played'));

/** The recording of a question or of an answer. It falls silent as soon as the learner goes on. */
export function useQuestionSound(sound: string | undefined) {
  const id = useId();
  const isPlaying = useStateOf(speaker.current) === id;
  const { currentIndex } = useQuiz();
  useEffect(() => () => speaker.stop(id), [id, currentIndex]);
  const onPlay = async () => {
    if (isPlaying) speaker.stop(id);
    else if (sound) await speaker.play(sound, id);
  };
  return { showSound: sound !== undefined, onPlay, isPlaying };
}
