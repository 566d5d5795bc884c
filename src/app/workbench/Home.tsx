import { useTask } from '@/core/useTask';
import { Opener } from '@/ui/gallery/Opener';
import { Section } from '@/ui/gallery/Section';

import { openRoute } from './openWorkbench';

const PAGES = ['HomeScreen', 'ListLevelRoadmapScreen', 'RoadmapLevelCard', 'BlockTutorialComponent'];

/** A home with the road of levels, to which no tab leads. */
export function Home() {
  const { run } = useTask(openRoute);
  return (
    <Section title="Home and levels">
      {PAGES.map((name) => (
        <Opener key={name} label={name} onPress={() => void run(name)} />
      ))}
    </Section>
  );
}
