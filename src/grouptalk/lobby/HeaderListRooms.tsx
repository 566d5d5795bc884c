import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { DemoCard } from './DemoCard';
import { TabByMe } from './TabByMe';

/** What the lobby is for, above its rooms. */
export const HeaderListRooms = memo(function HeaderListRooms() {
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <I18Text tx="groupTalkTab.groupTalk" role="heading" aria-level={1} size={24} weight="medium" />
        <I18Text tx="groupTalkTab.practicesSpeaking" color={COLOR.gray[700]} />
      </View>
      <TabByMe />
      <DemoCard />
    </View>
  );
});

const styles = StyleSheet.create({
  header: { gap: SPACE.blocks },
  texts: { gap: 4, paddingHorizontal: SPACE.page },
});
