import { StyleSheet, View } from 'react-native';

import { pictureOf } from '@/daily';
import { ImageSharedElement } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR } from '@/ui/theme';

import type { TopicRow } from '../detail/rowsOf';
import { BookedLessons } from './BookedLessons';
import { LessonLabel } from './LessonLabel';
import { TopicTitle } from './TopicTitle';

/** Of the screen's height: on a phone held sideways the whole lesson is in view. */
const HIGHEST = 0.45;

const { 1000: slate } = COLOR.gray;

/** The title stands in the picture, which is higher than usual if it has to be. */
export const CurrentTopicContentMobile = ({ row }: { row: TopicRow }) => (
  <>
    <LessonLabel index={row.index} />
    <View style={styles.picture}>
      <ImageSharedElement source={{ uri: pictureOf(row.topic, 512) }} style={StyleSheet.absoluteFill} />
      <View style={[styles.usual, { maxHeight: HIGHEST * useScreenSize().height }]} />
      <View style={styles.foot}>
        <TopicTitle title={row.topic.title} size="lg" color={COLOR.white} />
      </View>
    </View>
    <BookedLessons row={row} />
  </>
);

const styles = StyleSheet.create({
  picture: { flexDirection: 'row', alignItems: 'flex-end', borderRadius: 16, overflow: 'hidden' },
  /**
   * Both are as wide as the picture, one over the other: the higher one decides. On a phone held sideways the picture
   * would be higher than the screen.
   */
  usual: { width: '100%', aspectRatio: 16 / 9, maxHeight: 240 },
  /** It gets dark softly, and is dark enough for white letters where they begin. */
  foot: {
    width: '100%',
    marginStart: '-100%',
    padding: SPACE.card,
    paddingTop: 64,
    backgroundImage: `linear-gradient(${slate}00, ${slate}1A 16px, ${slate}66 40px, ${slate}A8 64px, ${slate}D9)`,
  },
});
