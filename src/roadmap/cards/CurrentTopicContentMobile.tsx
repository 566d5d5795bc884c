import { StyleSheet, View } from 'react-native';

import { pictureOf, shade } from '@/daily';
import { I18Text, ImageSharedElement } from '@/ui';
import { COLOR } from '@/ui/theme';

import type { TopicRow } from '../detail/rowsOf';
import { LessonLabel } from './LessonLabel';

/** The title stands in the picture, which is higher than usual if it has to. */
export const CurrentTopicContentMobile = ({ row: { index, topic } }: { row: TopicRow }) => (
  <>
    <LessonLabel index={index} />
    <View style={styles.picture}>
      <ImageSharedElement source={{ uri: pictureOf(topic, 512) }} style={StyleSheet.absoluteFill} />
      <View style={styles.usual} />
      <View style={styles.foot}>
        <I18Text text={topic.title} size="lg" weight="medium" color={COLOR.white} />
      </View>
    </View>
  </>
);

const styles = StyleSheet.create({
  picture: { flexDirection: 'row', alignItems: 'flex-end', borderRadius: 16, overflow: 'hidden' },
  usual: { width: '100%', aspectRatio: 16 / 9 },
  /** Over the view beside it: the higher one of both decides. */
  foot: { width: '100%', marginStart: '-100%', padding: 16, paddingTop: 64, backgroundImage: shade(180, 0, 35) },
});
