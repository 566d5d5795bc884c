/*
 * Puts the home together from a top bar, a row of tabs and a pager with one page for each tab.
 * usePlace holds which tab is open and whether the first one shows all levels or the learner's own
 * course. The tab row and the pager both take their index from that place and both report back
 * through turn, so they can't drift apart. Whether there is a third tab depends on the course data
 * from useHome.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';

import { useChild } from '@/core/store/accessors';
import { Pager, Screen, ScreenBGView } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { tabId, TabRow } from '@/ui/pager/TabRow';
import { BlockTopicRegistrationView } from '@/unreached/booking/booked/BlockTopicRegistrationView';

import { useHome } from './data/useHome';
import { useHomeLoads } from './data/useHomeLoads';
import { LevelHeader } from './layout/LevelHeader';
import { LevelsPage } from './layout/LevelsPage';
import { TopBarView } from './layout/TopBarView';
import { usePlace } from './layout/usePlace';
import { ListCambridgeView } from './pages/ListCambridgeView';
import { ListRoadmapDetailView } from './pages/ListRoadmapDetailView';
import { ListTopicView } from './pages/ListTopicView';

/**
 * These keys serve three ends: they are the topicType values of usePlace, the keys of the pages
 * below, and what ties a page to its tab. A new tab needs its key in all of them.
 */
const ROADMAP = { key: 'roadmap', tx: 'common.tabRoadmap' } as const;
const TOPIC = { key: 'topic', tx: 'tabbar.daily' } as const;
const COURSE = { key: 'course', tx: 'common.tabCambridge' } as const;

const Booked = () => <BlockTopicRegistrationView style={styles.booked} />;

/**
 * The same element heads all the pages, and each page that shows it mounts a Booked of its own.
 */
const booked = <Booked />;
// Made once: turning from one to another draws none of them anew.
const levels = <LevelsPage header={booked} />;
const topics = <ListTopicView header={booked} />;
const cambridgeTopics = <ListCambridgeView topView={booked} />;

/** The learner's booked lessons, and below them the way through the levels, the topics of the day, or a course. */
export default function HomeScreen() {
  useHomeLoads();
  const id = useId();
  // The own course is undefined until it has come and null if there is none. Undefined keeps the
  // detail page up with its loading cells; null leads to the levels.
  const { cambridge, roadmapDetailConfig: own } = useHome();
  const level = useChild()?.level ?? 0;
  const [{ topicType, roadmapUIType }, go] = usePlace(cambridge !== undefined);

  const tabs = cambridge ? [ROADMAP, TOPIC, COURSE] : [ROADMAP, TOPIC];
  // Found even when the course goes away: usePlace then sets the place to topic while rendering,
  // and React renders again before it draws. With two tabs left, topic gives 1.
  const index = tabs.findIndex(({ key }) => key === topicType);
  const turn = (place: number) => go({ topicType: tabs[place]?.key });

  // Whoever turns out to have no course finds the levels.
  const isInCourse = roadmapUIType === 'detail' && (own === undefined || Boolean(own?.roadmap_id));

  // Going back changes only what the first tab shows; the tab stays the same.
  const ownCourse = (
    <>
      {booked}
      <LevelHeader onBack={() => go({ roadmapUIType: 'level' })} />
    </>
  );
  const pages = {
    roadmap: isInCourse ? <ListRoadmapDetailView header={ownCourse} isShown={topicType === 'roadmap'} /> : levels,
    topic: topics,
    course: cambridgeTopics,
  };
  return (
    <Screen safeAreaEdges={['top']}>
      <ScreenBGView />
      <TopBarView />
      {level > 0 && (
        <View style={styles.tabs}>
          <TabRow id={id} tabs={tabs} index={index} onPick={turn} look="buttons" />
        </View>
      )}
      <Pager index={index} onTurn={turn} isEager>
        {tabs.map((tab) => (
          <View key={tab.key} role="tabpanel" aria-labelledby={tabId(id, tab)} style={styles.page}>
            {pages[tab.key]}
          </View>
        ))}
      </Pager>
    </Screen>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', paddingBottom: 8 },
  page: { flex: 1 },
  booked: { marginHorizontal: SPACE.page, marginBottom: 24 },
});
