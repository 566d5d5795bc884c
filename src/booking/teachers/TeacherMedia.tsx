import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { Image, Video, videoIdOf } from '@/ui';
import { COLOR } from '@/ui/theme';

interface TeacherMediaProps {
  teacher: Pick<ModeratorSummary, 'name' | 'avatar' | 'intro_video'>;
  /** Shows the whole picture where it has another shape. */
  isWhole?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The top of a teacher's card: the introduction video, or a large picture. */
export function TeacherMedia({ teacher: { name, avatar, intro_video }, isWhole, style }: TeacherMediaProps) {
  const video = videoIdOf(intro_video);
  if (video) return <Video id={video} label={`Video: ${name}`} style={[styles.media, style]} />;
  const fit = isWhole ? 'contain' : 'cover';
  return <Image source={avatar} resizeMode={fit} style={StyleSheet.flatten([styles.media, style]) as object} />;
}

const styles = StyleSheet.create({
  media: { width: '100%', aspectRatio: 16 / 9, backgroundColor: COLOR.gray[100] },
});
