import type { ImageStyle } from 'react-native';

import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { Image, Video, videoIdOf } from '@/ui';
import { COLOR } from '@/ui/theme';

import { useMediaStyle } from './useMediaStyle';

interface TeacherMediaProps {
  teacher: Pick<ModeratorSummary, 'name' | 'avatar' | 'intro_video'>;
  /** Shows the whole picture where it has another shape. */
  isWhole?: boolean;
}

/** The top of a teacher's card: the introduction video, or a large picture. */
export function TeacherMedia({ teacher: { name, avatar, intro_video }, isWhole }: TeacherMediaProps) {
  const style = useMediaStyle();
  const video = videoIdOf(intro_video);
  if (video) return <Video id={video} label={`Video: ${name}`} style={style} />;
  const look = { ...style, backgroundColor: COLOR.gray[100] } as ImageStyle;
  return <Image source={avatar} resizeMode={isWhole ? 'contain' : 'cover'} style={look} />;
}
