import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { Image, Video, videoIdOf } from '@/ui';

interface TeacherMediaProps {
  teacher: Pick<ModeratorSummary, 'name' | 'avatar' | 'intro_video'>;
  style?: StyleProp<ViewStyle>;
}

/** The top of a teacher's card: the introduction video, or a large picture. */
export function TeacherMedia({ teacher: { name, avatar, intro_video }, style }: TeacherMediaProps) {
  const video = videoIdOf(intro_video);
  if (video) return <Video id={video} label={`Video: ${name}`} style={[styles.media, style]} />;
  return <Image source={avatar} style={StyleSheet.flatten([styles.media, style]) as object} />;
}

const styles = StyleSheet.create({
  media: { width: '100%', aspectRatio: 16 / 9 },
});
