import { type ImageStyle, StyleSheet, View } from 'react-native';

import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { Image, Video, videoIdOf } from '@/ui';
import { COLOR } from '@/ui/theme';

import { mediaShape } from './mediaShape';

interface TeacherMediaProps {
  teacher: Pick<ModeratorSummary, 'name' | 'avatar' | 'intro_video'>;
  /** Shows the whole portrait, not a strip of it. */
  isWhole?: boolean;
}

/** The top of a teacher's card: the introduction video, or a large picture. */
export function TeacherMedia({ teacher: { name, avatar, intro_video }, isWhole }: TeacherMediaProps) {
  const video = videoIdOf(intro_video);
  if (video) return <Video id={video} label={`Video: ${name}`} style={mediaShape} />;
  if (!isWhole) return <Image source={avatar} style={mediaShape as ImageStyle} />;
  return (
    <View style={[mediaShape, styles.ground]}>
      <Image source={avatar} style={styles.portrait} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLOR.gray[100] },
  portrait: { height: '84%', aspectRatio: 1, borderRadius: 999 },
});
