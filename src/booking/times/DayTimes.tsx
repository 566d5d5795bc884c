/*
 * Lists the times of one day under a heading for each part of the day, as one group of radio
 * buttons. The chosen time belongs to the parent: a press only reports the time, and the mark
 * moves when `time` comes back changed. Parts and times appear in the order in which they are
 * given.
 */
import { StyleSheet, View } from 'react-native';

import { lessonHours } from '@/core/dates/labels';
import type { TranslationKey } from '@/i18n';
import { I18Text, Icon, type IconName, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK } from '@/ui/theme';

import type { DayPart, PartOfDay } from './daysOf';

/**
 * The `Record` type demands an entry for each `PartOfDay`, so a new part fails to compile until it
 * has an icon and a title here.
 */
const PARTS: Record<PartOfDay, { icon: IconName; tx: TranslationKey }> = {
  morning: { icon: 'iconMorning', tx: 'common.morning' },
  afternoon: { icon: 'iconAfternoon', tx: 'common.afternoon' },
  evening: { icon: 'iconEvening', tx: 'common.evening' },
};

interface DayTimesProps {
  /** The day. */
  label: string;
  parts: readonly DayPart[];
  /**
   * Undefined while nothing is chosen, and then no button is checked. A time that isn't among this
   * day's times checks none either.
   */
  time?: number;
  onPick: (time: number) => void;
}

/** A day's times, one of which can be chosen. */
export const DayTimes = ({ label, parts, time: chosen, onPick }: DayTimesProps) => (
  <View role="radiogroup" aria-label={label} style={styles.parts}>
    {parts.map(({ name, times }) => (
      <View key={name} style={styles.part}>
        <View style={styles.header}>
          <Icon icon={PARTS[name].icon} size={24} />
          <I18Text tx={PARTS[name].tx} role="heading" weight="medium" />
        </View>
        {times.map((time) => {
          // Times are plain numbers, so equality by value is enough. The same number is the key,
          // so a time may stand only once in its part.
          const isChosen = time === chosen;
          return (
            <Touch
              key={time}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onPick(time)}
              style={[styles.time, isChosen && styles.chosen]}
            >
              <I18Text
                text={lessonHours(time)}
                weight={isChosen ? 'medium' : 'normal'}
                color={isChosen ? INK.orange : undefined}
              />
            </Touch>
          );
        })}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  parts: { gap: 24, paddingHorizontal: SPACE.page },
  part: { gap: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  time: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    borderWidth: 1,
    borderColor: COLOR.gray[200],
    borderRadius: 12,
  },
  chosen: { borderColor: COLOR.primary[500], backgroundColor: COLOR.primary[100] },
});
