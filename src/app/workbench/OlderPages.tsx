import { useTask } from '@/core/useTask';
import { Opener } from '@/ui/gallery/Opener';
import { Section } from '@/ui/gallery/Section';

import { openRoute } from './openWorkbench';

const PAGES = ['Menu', 'Feedback', 'ChildListRoomHistoryScreen', 'Vocabulary'];

/** Pages around the profile to which nothing in the app leads. */
export function OlderPages() {
  const { run } = useTask(openRoute);
  return (
    <Section title="Older pages">
      {PAGES.map((name) => (
        <Opener key={name} label={name} onPress={() => void run(name)} />
      ))}
    </Section>
  );
}
