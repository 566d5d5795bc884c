import { StyleSheet, View, type ViewProps } from 'react-native';

import { Chip, I18Text } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useIsLow } from '@/ui/layout/useIsLow';
import { COLOR } from '@/ui/theme';

import { useGroupTalkSelectors } from '../roles';
import { useLevelLabel } from '../useLevelLabel';
import { GLASS } from './glass';
import { GUTTER } from './spacing';

/** What the room talks about, and for whom it is. In a low window that takes one line. */
export function RoomTitle({ onLayout }: Pick<ViewProps, 'onLayout'>) {
  const { currentRoom } = useGroupTalkSelectors();
  const level = useLevelLabel(currentRoom?.recommendLevel);
  const isLow = useIsLow();
  return (
    <View onLayout={onLayout} style={[styles.title, isLow && styles.line]}>
      {level !== '' && <Chip text={level} fill={GLASS} ink={COLOR.white} style={styles.level} />}
      <I18Text
        text={currentRoom?.topicTitle}
        role="heading"
        aria-level={1}
        size={isTablet ? 'xxl' : isLow ? 'lg' : 'xl'}
        weight="bold"
        align="center"
        color={COLOR.white}
        numberOfLines={isLow ? 1 : 3}
        style={styles.text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { alignItems: 'center', gap: 8, paddingHorizontal: SPACE.page, paddingBottom: SPACE.dialog - GUTTER },
  line: { flexDirection: 'row', justifyContent: 'center', paddingBottom: 8 },
  level: { alignSelf: 'center' },
  text: { flexShrink: 1 },
});
