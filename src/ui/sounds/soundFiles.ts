/** The short sounds that ship with the app, by the names under which screens play them. */
export const soundFiles = {
  correct: require('../../../assets/audio/correct-answer.wav'),
  incorrectAnswer: require('../../../assets/audio/incorrect-answer.wav'),
  done: require('../../../assets/audio/done.wav'),
  nextQuestion: require('../../../assets/audio/next-question.wav'),
  previousQuestion: require('../../../assets/audio/previous-question.wav'),
  selectItem: require('../../../assets/audio/select-item.wav'),
  timeout: require('../../../assets/audio/timeout.wav'),
  start: require('../../../assets/audio/start.wav'),
  atmosphere: require('../../../assets/audio/atmosphere.wav'),
  qQuit: require('../../../assets/audio/quiz-quit.wav'),
  flipCard: require('../../../assets/audio/flipcard.wav'),
  remembered: require('../../../assets/audio/remembered.wav'),
  next: require('../../../assets/audio/next.wav'),
  correctVocab: require('../../../assets/audio/correct.wav'),
  wrongVocab: require('../../../assets/audio/wrong.wav'),
  result: require('../../../assets/audio/vocab_result.wav'),
} as const;

export type LocalSoundKey = keyof typeof soundFiles;
