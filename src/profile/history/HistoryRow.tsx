import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { dayFormatDaily, hoursOf } from '@/core/dates/labels';
import { I18Text, ImageSharedElement, PictureRow } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR } from '@/ui/theme';

interface HistoryRowProps {
  picture: string;
  size: number;
  title: string;
  /** Stands below the title. */
  teacher?: ReactNode;
  /** Unix seconds. */
  start_at: number;
  end_at: number;
  /** Stands below the time. */
  children?: ReactNode;
}

/** A lesson that was held or booked: its topic, its time, and what the learner can still do with it. */
export function HistoryRow({ picture, size, title, teacher, children, ...time }: HistoryRowProps) {
  const side = useIsZoomed() ? size / 2 : size;
  return (
    <PictureRow
      role="group"
      aria-label={title}
      picture={<ImageSharedElement source={picture} style={[styles.picture, { width: side, height: side }]} />}
    >
      <View style={[styles.lines, { minHeight: side }]}>
        <I18Text text={title} size="md" weight="medium" />
        {teacher}
        <I18Text text={`${hoursOf(time)} ${dayFormatDaily(time.start_at * 1000)}`} size="xs" color={COLOR.gray[700]} />
        {children}
      </View>
    </PictureRow>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'flex-start', borderRadius: 12 },
  /** All begin at the picture's top, however many there are. */
  lines: { gap: 2 },
});
