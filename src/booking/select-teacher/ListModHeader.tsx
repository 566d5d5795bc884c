import { StyleSheet, View } from 'react-native';

import { UserLevel } from '@/core/model/enums';
import { useUserInfo } from '@/core/store/accessors';
import { I18Text, Icon, MessageView, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { INK } from '@/ui/theme';

import type { Entry } from './entries';

interface ListModHeaderProps {
  header: Extract<Entry, { type: 'header' }>;
  onPressFilterMod: () => void;
}

/** Begins a section of the list. */
export function ListModHeader({ header: { section, isEmpty }, onPressFilterMod }: ListModHeaderProps) {
  const learner = useUserInfo();
  // Whoever has yet to take the test of the level gets the teacher who is there.
  const hasFilter = section === 'other' && learner?.level !== UserLevel.TEST;
  return (
    <>
      <View style={styles.row}>
        <I18Text tx={`mod.${section}`} role="heading" weight="medium" size="md" style={styles.title} />
        {hasFilter && (
          <Touch role="button" onPress={onPressFilterMod} style={styles.filter}>
            <Icon icon="filterMod" size={20} color={INK.orange} />
            <I18Text tx="filterMod.title" weight="medium" color={INK.orange} />
          </Touch>
        )}
      </View>
      {isEmpty && <MessageView icon="zeriRevAtCorner" tx="mod.empty" />}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 8,
    minHeight: 48,
    paddingHorizontal: SPACE.gridCell,
  },
  title: { flexGrow: 1, flexShrink: 1 },
  filter: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 6, borderRadius: 16 },
});
