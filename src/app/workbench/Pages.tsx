import { useTask } from '@/core/useTask';
import { Opener } from '@/ui/gallery/Opener';
import { Section } from '@/ui/gallery/Section';

import { openRoute } from './openWorkbench';

const PAGES = {
  'New learners': ['GlobalAfterScheduleTopicView', 'SetUpTrialLesson', 'PaySchedule', 'UpdatePhone'],
  'Home and levels': ['HomeScreen', 'ListLevelRoadmapScreen', 'RoadmapLevelCard', 'BlockTutorialComponent'],
  'Older pages': ['Menu', 'Feedback', 'ChildListRoomHistoryScreen', 'Vocabulary'],
};

/** Pages to which nothing in the app leads, by the names of their routes. */
export function Pages() {
  const { run } = useTask(openRoute);
  return Object.entries(PAGES).map(([title, names]) => (
    <Section key={title} title={title}>
      {names.map((name) => (
        <Opener key={name} label={name} onPress={() => void run(name)} />
      ))}
    </Section>
  ));
}
