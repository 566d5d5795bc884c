import { useState } from 'react';

import { DefaultTab } from '@/core/model/enums';
import { useChild } from '@/core/store/accessors';

type TopicType = 'roadmap' | 'topic' | 'course';

export interface Place {
  topicType: TopicType;
  /** What the first tab shows: the road of all levels, or the lessons of the learner's own course. */
  roadmapUIType: 'level' | 'detail';
}

const START: Place = { topicType: 'roadmap', roadmapUIType: 'level' };

const PLACES: Partial<Record<DefaultTab, Partial<Place>>> = {
  [DefaultTab.MAIN]: { topicType: 'topic' },
  [DefaultTab.ROADMAP_LEVEL]: START,
  [DefaultTab.ROADMAP_DETAIL]: { topicType: 'roadmap', roadmapUIType: 'detail' },
};

/** Where the learner is in the home, and the way to another place. The service can send them to one, too. */
export function usePlace(hasCambridge: boolean): [place: Place, go: (to: Partial<Place>) => void] {
  const sentTo = useChild()?.default_tab;
  const [followed, setFollowed] = useState<DefaultTab>();
  const [place, setPlace] = useState(START);
  const go = (to: Partial<Place>) => setPlace((from) => ({ ...from, ...to }));
  if (sentTo !== followed) {
    setFollowed(sentTo);
    if (sentTo) go(PLACES[sentTo] ?? {});
  }
  // A course that is gone gives way to the page beside it. Should it come back, nobody is taken away from there.
  if (place.topicType === 'course' && !hasCambridge) go({ topicType: 'topic' });
  return [place, go];
}
