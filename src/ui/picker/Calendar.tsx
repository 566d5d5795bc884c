import { startOfDay } from 'date-fns/startOfDay';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '../icons';
import { I18Text } from '../text/I18Text';
import { INK } from '../theme';
import { Touch } from '../touch/Touch';
import { ChoiceGrid } from './ChoiceGrid';
import { datePages, turned, weekdays } from './dateChoices';

type Step = keyof typeof datePages;

/** Where a press on a choice leads, and one on the title. */
const NEXT: Record<Step, Step> = { year: 'month', month: 'day', day: 'day' };
const ABOVE: Record<Step, Step> = { year: 'day', month: 'year', day: 'year' };

interface CalendarProps {
  /** As long as there is none, the year is asked for first. */
  value?: Date;
  onChange: (day: Date) => void;
}

/** The days up to today. A press on the month leads to the years: from there it is three presses to any day. */
export function Calendar({ value, onChange }: CalendarProps) {
  const [today] = useState(() => startOfDay(new Date()));
  const [day, setDay] = useState(value ?? today);
  const [step, setStep] = useState<Step>(value ? 'day' : 'year');
  const [hasStepped, setStepped] = useState(false);
  const shown = { day, today, isChosen: value !== undefined };
  const page = datePages[step];
  const choices = page.choices(shown);
  const isLast = choices.some((choice) => choice?.isNow);

  /** What is chosen goes along: it is always what is seen. */
  const turn = (to: Date, isChosen = shown.isChosen) => {
    setDay(to);
    if (isChosen) onChange(to);
  };
  const pick = (picked: Date) => {
    turn(picked, shown.isChosen || step === 'day');
    setStepped(true);
    setStep(NEXT[step]);
  };
  const arrow = (icon: 'caretLeft' | 'caretRight', months: number, isOff = false) => {
    const to = turned(shown, months);
    return (
      <Icon
        icon={icon}
        size={20}
        accessibilityLabel={page.title({ ...shown, day: to })}
        disabled={isOff}
        onPress={() => turn(to)}
        containerStyle={[styles.arrow, isOff && styles.off]}
      />
    );
  };

  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        <Touch role="button" aria-expanded={step !== 'day'} onPress={() => setStep(ABOVE[step])} style={styles.title}>
          <I18Text text={page.title(shown)} weight="medium" />
          <Icon icon={step === 'day' ? 'chevrondown' : 'chevronup'} size={18} />
        </Touch>
        <View style={styles.arrows}>
          {arrow('caretLeft', -page.months)}
          {arrow('caretRight', page.months, isLast)}
        </View>
      </View>
      <View style={styles.page}>
        {step === 'day' && (
          <View style={styles.weekdays} aria-hidden>
            {weekdays().map((name) => (
              <I18Text key={name} text={name} size="xs" color={INK.gray} align="center" style={styles.weekday} />
            ))}
          </View>
        )}
        <ChoiceGrid
          key={step}
          label={page.title(shown)}
          choices={choices}
          columns={page.columns}
          rowHeight={ROW_HEIGHTS[step]}
          takesFocus={hasStepped}
          onPick={pick}
        />
      </View>
    </View>
  );
}

const WEEKDAYS = 28;
const WEEK = 44;
/** Six weeks: nothing moves from one page to the next. */
const PAGE = WEEKDAYS + 6 * WEEK;
const ROW_HEIGHTS: Record<Step, number> = { year: PAGE / 6, month: PAGE / 4, day: WEEK };

const styles = StyleSheet.create({
  calendar: { width: '100%', maxWidth: 420, alignSelf: 'center', paddingHorizontal: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 52 },
  /** Its words stand under those of the sheet's title. */
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 44,
    marginStart: -8,
    borderRadius: 22,
    paddingHorizontal: 12,
  },
  arrows: { flexDirection: 'row' },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.3 },
  page: { height: PAGE },
  weekdays: { flexDirection: 'row', height: WEEKDAYS },
  weekday: { flex: 1 },
});
