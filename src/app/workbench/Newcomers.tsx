import { useTask } from '@/core/useTask';
import { Opener } from '@/ui/gallery/Opener';
import { Section } from '@/ui/gallery/Section';

import { openRoute } from './openWorkbench';

const PAGES = {
  GlobalAfterScheduleTopicView: 'Home of new learners',
  SetUpTrialLesson: 'First lesson',
  PaySchedule: 'Confirm and pay',
  UpdatePhone: 'Phone number',
};

/** Pages for new learners, to which nothing in the app leads yet. */
export function Newcomers() {
  const { run } = useTask(openRoute);
  return (
    <Section title={Object.keys(PAGES).join(', ')}>
      {Object.entries(PAGES).map(([name, label]) => (
        <Opener key={name} label={label} onPress={() => void run(name)} />
      ))}
    </Section>
  );
}
