/*
 * Shows the home as a list of cards, or a failure, or placeholders until the rows are loaded. Rows
 * and the picked hashtag come from the home passed in, and this component sees to when they are
 * asked for anew: on focus, on a uiBlockChanged message, on a pull and on a retry. The tour gets
 * the same list ref and rows, so that it can work with the list on screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { MQTTTopic, topicSchedule, useMQTT } from '@/realtime';
import { FailureView, LongList, MessageView, RefreshControl } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import type { LongListRef } from '@/ui/list';

import { ComingCard, HomeCard } from './HomeCard';
import { refreshHome } from './homeQueries';
import type { HomeRow } from './rowsOf';
import type { useHome } from './useHome';
import { useTour } from './useTour';

const keyOf = ({ key }: HomeRow) => key;

/** Rows of cards leave a gap by themselves, and the last card's meadow ends with the page. */
const WITHOUT_GAP = new Set<HomeRow['kind']>(['topics', 'group', 'latest', 'footer']);

/**
 * Cards and topic schedule are renewed together. Neither is waited for, so this can serve directly
 * as a handler.
 */
function refresh(): void {
  void refreshHome();
  void topicSchedule.sync();
}

const Skeleton = () => (
  <View style={styles.coming}>
    <ComingCard />
    <ComingCard />
    <ComingCard />
  </View>
);

interface ChooseTopicProps {
  home: ReturnType<typeof useHome>;
  /** Whoever is new may be shown now where to begin. */
  hasTour: boolean;
}

/** The home's cards in the service's order. */
export function ChooseTopic({ home, hasTour }: ChooseTopicProps) {
  const { rows, isLoaded, error, hashtag, pickHashtag } = home;
  const events = useMQTT();
  const list = useRef<LongListRef>(null);
  // Stands above the early returns, as hooks must run in the same order at each render, and the
  // ref is still null while a failure or the placeholders show.
  useTour(list, rows, hasTour);
  // What events.on returns is the cleanup, so messages are heard only while the screen has focus.
  // The refresh on focus makes up for those missed meanwhile. Without useCallback the effect would
  // run again at each render.
  useFocusEffect(
    useCallback(() => {
      refresh();
      return events.on(MQTTTopic.uiBlockChanged, refresh);
    }, [events]),
  );

  // An error goes before rows: even cards already loaded give way to it.
  if (error) return <FailureView error={error} onRetry={refresh} />;
  if (!isLoaded) return <Skeleton />;
  // The picked hashtag is not part of the rows' list prop, so extraData tells the list to draw its
  // items again when it changes.
  return (
    <LongList
      ref={list}
      data={rows}
      extraData={hashtag}
      keyExtractor={keyOf}
      renderItem={({ item }) => (
        <View style={WITHOUT_GAP.has(item.kind) ? undefined : styles.card}>
          <HomeCard row={item} hashtag={hashtag} onHashtag={pickHashtag} />
        </View>
      )}
      // The cards stay while they are asked for anew.
      refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
      ListEmptyComponent={<MessageView icon="zeriRevAtCorner" tx="global.noDataTopic" />}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  coming: { gap: SPACE.blocks, paddingVertical: 16 },
  list: { flexGrow: 1, paddingTop: 16 },
  card: { paddingBottom: 16 },
});
