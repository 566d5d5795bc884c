import { fetchIcons } from '@/ui/icons';
import { COLOR } from '@/ui/theme';

// They appear with the answer of the service, and have to be there at once.
fetchIcons('qcheck', 'qwrong');

/** How right and wrong look. The letters can be read on the pale fill. */
export const verdictLooks = {
  correct: { icon: 'qcheck', tx: 'quiz.correct', color: '#276749', fill: '#E4F3DC' },
  wrong: { icon: 'qwrong', tx: 'quiz.wrong', color: COLOR.red[700], fill: '#FDE5E3' },
} as const;
