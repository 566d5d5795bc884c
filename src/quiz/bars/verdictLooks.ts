import { COLOR } from '@/ui/theme';

/** Letters that can be read on the pale fill of their banner. */
export const VERDICT = {
  correct: { icon: 'qcheck', tx: 'quiz.correct', color: '#276749', fill: '#E4F3DC' },
  wrong: { icon: 'qwrong', tx: 'quiz.wrong', color: COLOR.red[700], fill: '#FDE5E3' },
} as const;
