import { expect, test } from 'vitest';

import { borderCrossed } from './lib/borders';

test.each([
  ['core/store/store.ts', '@/ui', 'lower'],
  ['quiz/QuizScreen.tsx', '@/app/routes/screens', 'lower'],
  ['quiz/QuizScreen.tsx', '../room/toggled', 'index.ts'],
  ['quiz/QuizScreen.tsx', '@/room/toggled', 'index.ts'],
  ['quiz/QuizScreen.tsx', '../core/wait', "'@/core/wait'"],
  ['app/routes/screens.ts', '@/unreached/daily/older/DailyMain', 'workbench'],
  ['quiz/QuizScreen.tsx', '@/room', undefined],
  ['realtime/calls/atLaunch.ts', '../room/types', undefined],
  ['ui/sounds/soundFiles.ts', '../../../assets/audio/done.wav', undefined],
  ['app/routes/screens.ts', '@/quiz/QuizScreen', undefined],
])('%s imports %s', (path, imported, fault) => {
  const found = borderCrossed(`${process.cwd()}/src/${path}`, imported);
  if (fault) expect(found).toContain(fault);
  else expect(found).toBeUndefined();
});
