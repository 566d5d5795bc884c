import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { pictureOf } from '@/daily';
import { type TranslationKey, useTranslation } from '@/i18n';
import { Icon, type IconName, ImageSharedElement } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import type { TextSize } from '@/ui/text/I18Text';
import { COLOR } from '@/ui/theme';

import type { TopicRow } from '../detail/rowsOf';
import { LessonLabel } from './LessonLabel';
import { TopicTitle } from './TopicTitle';

interface TopicSummaryProps {
  row: TopicRow;
  size?: TextSize;
  /** At the picture's corner. */
  badge?: { icon: IconName; color: string; tx: TranslationKey };
  /** Below the title. */
  children?: ReactNode;
}

/** A topic's number and title beside its picture. */
export function TopicSummary({ row: { index, topic }, size = 'md', badge, children }: TopicSummaryProps) {
  const { t } = useTranslation();
  const picture = isTablet ? pictureOf(topic, 512) : topic.square_image || pictureOf(topic, 256);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <LessonLabel index={index} />
        <TopicTitle title={topic.title} size={size} />
        {children}
      </View>
      <View>
        <ImageSharedElement source={{ uri: picture }} style={styles.picture} />
        {badge && (
          <View style={[styles.badge, { backgroundColor: badge.color }]}>
            <Icon icon={badge.icon} size={16} color={COLOR.white} accessibilityLabel={t(badge.tx)} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** On a narrow screen the picture stands below. */
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 120, justifyContent: 'center', gap: 6 },
  picture: isTablet ? { width: 203, height: 114, borderRadius: 16 } : { width: 90, height: 90, borderRadius: 16 },
  badge: {
    position: 'absolute',
    top: -6,
    end: -6,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: COLOR.white,
    borderRadius: 14,
  },
});
