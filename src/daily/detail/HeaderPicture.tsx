/*
 * Shows a topic's cover at 16:9, or a grey box of the same shape while there is no address for it,
 * so nothing below moves when the picture comes.
 */
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';

import type { TopicDetail } from '@/core/model/topicRecords';
import { useParams } from '@/shell/router';
import { ImageSharedElement } from '@/ui';
import { COLOR } from '@/ui/theme';

import { pictureOf } from '../openTopic';

interface HeaderPictureProps {
  topic?: TopicDetail;
  style?: StyleProp<ImageStyle>;
}

/** Most openers hand the picture over, so that it is there before the topic. */
export function HeaderPicture({ topic, style }: HeaderPictureProps) {
  const { preloadTopicImage } = useParams('TopicDetailScreen');
  // The picture handed over keeps precedence after the topic has loaded, so the source doesn't
  // change under the reader.
  const uri = preloadTopicImage || (topic && pictureOf(topic, 512));
  if (uri === undefined) return <View style={[styles.picture, style]} />;
  return <ImageSharedElement source={{ uri }} style={[styles.picture, style]} />;
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 16 / 9, backgroundColor: COLOR.gray[100] },
});
