/*
 * Shows the topics of today and tomorrow as one list, under the booked lessons and the hashtags.
 * Each day is turned into a title row and rows of as many topics as the device has columns, so one
 * list can hold both kinds. The daily blocks decide first whether the learner may see topics at
 * all; if not, a notice takes the place of the whole page, header included.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { inRows } from '@/core/inRows';
import type { ScheduledTopic } from '@/core/model/topicRecords';
import { openScheduledTopic } from '@/daily';
import { FailureView, LongList } from '@/ui';
import { NUM_OF_COLS } from '@/ui/layout/deviceLayout';
import { GridRow } from '@/ui/list/GridRow';

import { home, useHome } from '../data/useHome';
import { column } from '../layout/column';
import { BlockHashtagComponent } from './BlockHashtagComponent';
import { CannotLearningTopicComponent } from './CannotLearningTopicComponent';
import { LoadingCell } from './LoadingCell';
import { SectionTitle } from './SectionTitle';
import { TopicCell } from './TopicCell';

/**
 * Also the last part of the translation key for the title, and the start of the row keys.
 */
type Day = 'todayTopic' | 'tomorrowTopic';

/** The title of a day, or some of its topics side by side. */
interface Row {
  key: string;
  day: Day;
  /**
   * Missing in a title row; that is how drawRow tells the two kinds apart.
   */
  topics?: readonly ScheduledTopic[];
}

/**
 * With 2 columns and 3 topics, today gives the keys todayTopic, todayTopic 0 and todayTopic 1. The
 * day in each key keeps the rows of today and tomorrow apart.
 */
const rowsOf = (day: Day, topics: readonly ScheduledTopic[]): Row[] => [
  { key: day, day },
  ...inRows(topics, NUM_OF_COLS).map((side, index) => ({ key: `${day} ${index}`, day, topics: side })),
];

const keyOf = ({ key }: Row) => key;

const Title = ({ day }: Pick<Row, 'day'>) => (
  <View style={styles.title}>
    <SectionTitle icon="calendarSun" tx={`common.${day}`} />
  </View>
);

/**
 * One entry for each column, such as 1 and 2 for two columns. The numbers only fill the row; the
 * loading cells don't read them.
 */
const SIDE = Array.from({ length: NUM_OF_COLS }, (_, place) => place + 1);

/**
 * Built from the same column, title and grid as the real rows, so little moves when the topics
 * arrive.
 */
const Coming = () => (
  <View style={column}>
    <Title day="todayTopic" />
    {[0, 1, 2, 3].map((row) => (
      <GridRow key={row} items={SIDE} columns={NUM_OF_COLS}>
        {() => <LoadingCell />}
      </GridRow>
    ))}
  </View>
);

/**
 * The day travels with each row because a topic of tomorrow is opened with a different flag from
 * one of today.
 */
function drawRow({ item: { day, topics } }: { item: Row }) {
  return (
    <View style={column}>
      {topics ? (
        <GridRow items={topics} columns={NUM_OF_COLS}>
          {(topic) => <TopicCell topic={topic} onPress={() => openScheduledTopic(topic, day === 'tomorrowTopic')} />}
        </GridRow>
      ) : (
        <Title day={day} />
      )}
    </View>
  );
}

/** The topics of today and tomorrow, and those of all hashtags; or why the learner can't take them yet. */
export function ListTopicView({ header }: { header: ReactElement }) {
  const { uiBlockDaily: blocks, topicTodays, topicTomorrow, errors } = useHome();
  // Only blocks that have come can lock the page. While they are on their way or have failed, the
  // list below shows loading or the failure instead.
  if (blocks && !blocks.some(({ type }) => type === 'hash_tag')) {
    const alerts = blocks.find(({ type }) => type === 'alert')?.alert_config?.alerts;
    return <CannotLearningTopicComponent textAlert={alerts?.[0]?.description ?? ''} />;
  }
  // All three must be there. An empty array counts as loaded, so a day without topics still gets
  // its title.
  const isLoaded = blocks && topicTodays && topicTomorrow;
  // Loaded data has at least the two title rows, so the empty component appears only before that:
  // as a failure if there is an error, else as loading cells. The hashtags stand in the header and
  // so don't wait for the topics.
  return (
    <LongList
      data={isLoaded ? [...rowsOf('todayTopic', topicTodays), ...rowsOf('tomorrowTopic', topicTomorrow)] : []}
      keyExtractor={keyOf}
      renderItem={drawRow}
      ListHeaderComponent={
        <>
          {header}
          <View style={column}>
            <BlockHashtagComponent hashtags={home.hashtags} />
          </View>
        </>
      }
      ListEmptyComponent={errors.topics ? <FailureView isQuiet error={errors.topics} onRetry={home.refresh} /> : Coming}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 16, paddingBottom: 24 },
  title: { paddingTop: 8, paddingBottom: 16 },
});
