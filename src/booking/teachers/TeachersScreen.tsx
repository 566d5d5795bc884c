/*
 * Holds the place of the chosen tab and gives it to both the tab bar and the pager, so the two
 * can't disagree. Either one reports a change through `turn`, the one way to another list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { I18Text, Pager, Screen } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';
import { playingVideo } from '@/ui/video/playingVideo';

import { TabTeacher } from './TabTeacher';
import { TeacherList } from './TeacherList';
import { TeacherTab } from './TeacherTab';

/**
 * The place in this array is the `index`: 0 shows `NATIVE`, 1 shows `PHILIPPINES`.
 */
const TABS = [TeacherTab.NATIVE, TeacherTab.PHILIPPINES];

/** Everybody whom the learner could talk to, native speakers and Filipino teachers. */
export default function TeachersScreen() {
  const [index, setIndex] = useState(0);
  // Clears the playing video along with the change of page, so that one in the list being left
  // doesn't remain the current one.
  const turn = (to: number) => {
    playingVideo.set(undefined);
    setIndex(to);
  };
  return (
    <Screen safeAreaEdges={['top']} backgroundColor={COLOR.background[500]}>
      <I18Text tx="common.teacher" role="heading" aria-level={1} size={24} weight="medium" style={styles.title} />
      <TabTeacher index={index} onPick={turn} />
      <Pager index={index} onTurn={turn} isEager hasMouse={false}>
        {TABS.map((type) => (
          <TeacherList key={type} type={type} />
        ))}
      </Pager>
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: SPACE.page, paddingTop: 16 },
});
