/*
 * Puts the home's list, the walkthrough and the notice about used up lessons on one screen, all
 * fed by a single useHome. The notice goes first: while it shows, the tour is held back.
 */
import { useEffect, useState } from 'react';

import { Screen } from '@/ui';
import { COLOR } from '@/ui/theme';
import { WalkthroughOverlay } from '@/ui/walkthrough/WalkthroughOverlay';

import { ChooseTopic } from './ChooseTopic';
import { NoAnyLessonModal } from './NoAnyLessonModal';
import { useHome } from './useHome';

/** The home of new learners from abroad. */
export default function GlobalAfterScheduleTopicView() {
  const home = useHome();
  const isOut = home.isUpToDate && home.isOutOfLessons;
  const [isTold, setTold] = useState(false);
  // Once there are lessons again the notice is armed anew, so running out a second time tells it a
  // second time. While isOut holds, closing it lasts.
  useEffect(() => {
    if (!isOut) setTold(false);
  }, [isOut]);
  const isTelling = isOut && !isTold;
  return (
    <Screen backgroundColor={COLOR.background[500]}>
      <ChooseTopic home={home} hasTour={home.isUpToDate && !isTelling} />
      <WalkthroughOverlay />
      <NoAnyLessonModal isVisible={isTelling} onClose={() => setTold(true)} />
    </Screen>
  );
}
