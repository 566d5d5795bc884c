import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Screen } from '../screen/Screen';
import { AllIcons } from './AllIcons';
import { Buttons } from './Buttons';
import { Choices } from './Choices';
import { Colours } from './Colours';
import { Drawers } from './Drawers';
import { Form } from './Form';
import { Frames } from './Frames';
import { LongList } from './LongList';
import { Notices } from './Notices';
import { Opener } from './Opener';
import { Overlays } from './Overlays';
import { PagedPages } from './PagedPages';
import { Pictures } from './Pictures';
import { Section } from './Section';
import { Sheets } from './Sheets';
import { Signs } from './Signs';
import { Texts } from './Texts';

/** Every shared component in its states, for those who build and look after them; at the end, what others add. */
export default function Gallery({ children }: { children?: ReactNode }) {
  const [page, setPage] = useState<'icons' | 'list' | 'pages' | 'form'>();
  const leave = () => setPage(undefined);
  if (page === 'icons') return <AllIcons />;
  if (page === 'list') return <LongList />;
  if (page === 'pages') return <PagedPages onLeave={leave} />;
  if (page === 'form') return <Form onDone={leave} />;
  return (
    <Screen preset="scroll" safeAreaEdges={['bottom']} contentContainerStyle={styles.page}>
      <Notices />
      <Overlays />
      <Sheets />
      <Drawers />
      <Choices />
      <Section title="Pages">
        <Opener label="2,000 rows" onPress={() => setPage('list')} />
        <Opener label="Lists under tabs" onPress={() => setPage('pages')} />
        <Opener label="Four fields" onPress={() => setPage('form')} />
        <Opener label="All icons" onPress={() => setPage('icons')} />
      </Section>
      <Buttons />
      <Signs />
      <Texts />
      <Colours />
      <Pictures />
      <Frames />
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
});
