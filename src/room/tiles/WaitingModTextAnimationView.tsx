/*
 * Tells the learner that the teacher is awaited, with dots that change at each tick of a shared
 * timer.
 */
import { useEffect, useState } from 'react';

import { useTimer1s } from '@/shell/timer/timer1s';
import { I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

/**
 * Tick 0 shows three dots, 1 one, 2 two, and 3 begins again.
 */
const DOTS = ['...', '.', '..'];

/** The same in every language. */
export function WaitingModTextAnimationView() {
  const timer = useTimer1s();
  const [seconds, setSeconds] = useState(0);
  useEffect(() => timer.on(() => setSeconds((before) => before + 1)), [timer]);
  const text = `Đang chờ Giáo viên phản hồi${DOTS[seconds % DOTS.length]}`;
  return <I18Text text={text} size="xs" color={COLOR.white} />;
}
