import { useEffect, useState } from 'react';

import { Screen } from '@/ui';
import { COLOR } from '@/ui/theme';

import { ChooseTopic } from './ChooseTopic';
import { NoAnyLessonModal } from './NoAnyLessonModal';
import { useHome } from './useHome';

/** The home of new learners from abroad. */
export default function GlobalAfterScheduleTopicView() {
  const home = useHome();
  const { isOutOfLessons } = home;
  const [isTold, setTold] = useState(true);
  useEffect(() => {
    if (isOutOfLessons) setTold(false);
  }, [isOutOfLessons]);
  return (
    <Screen backgroundColor={COLOR.background[500]}>
      <ChooseTopic home={home} />
      <NoAnyLessonModal isVisible={!isTold} onClose={() => setTold(true)} />
    </Screen>
  );
}
