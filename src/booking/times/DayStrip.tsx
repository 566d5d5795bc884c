/*
 * Shows the days as a horizontal row of chips, one of them picked. It keeps no state: a press
 * reports the day's `start`, and the parent answers with a new `day`. The `start` also serves as
 * the key, so no two days may share one.
 */
import { StyleSheet, View } from 'react-native';

import { dayFormat } from '@/core/dates/labels';
import { $t } from '@/i18n';
import { I18Text, LongList, Touch } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import type { Day } from './daysOf';

interface DayStripProps {
  days: readonly Day[];
  /**
   * Must be the very object that stands in `days`: the chips compare by identity, so an equal copy
   * would leave none of them picked.
   */
  day?: Day;
  onPick: (start: number) => void;
}

/** "Tomorrow", or its date. */
export const dayLabel = ({ start }: Day): string => dayFormat(start, 'dd/MM');

/** The days on which there is a time. */
export const DayStrip = ({ days, day, onPick }: DayStripProps) => (
  <View role="tablist" aria-label={$t('filterMod.date')}>
    <LongList
      horizontal
      data={days}
      extraData={day}
      keyExtractor={({ start }) => String(start)}
      renderItem={({ item }) => {
        const isPicked = item === day;
        return (
          <Touch
            role="tab"
            aria-selected={isPicked}
            onPress={() => onPick(item.start)}
            style={[styles.chip, isPicked && styles.picked]}
          >
            <I18Text text={dayLabel(item)} weight="medium" color={isPicked ? INK.orange : COLOR.gray[700]} />
          </Touch>
        );
      }}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    />
  </View>
);

/**
 * The strip's 68 is the chip's 44 plus 12 of padding above and below. `flexGrow: 0` keeps the list
 * from taking height that the times below need.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: 68 },
  chips: { paddingHorizontal: 12, paddingVertical: 12 },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    minWidth: 64,
    marginHorizontal: 4,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: COLOR.gray[300],
    borderRadius: 22,
  },
  picked: { borderColor: COLOR.primary[500], backgroundColor: COLOR.primary[100] },
});
