import { isSameMonth } from 'date-fns/isSameMonth';
import { startOfDay } from 'date-fns/startOfDay';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { dateFormat } from '@/core/dates/labels';

import { Icon } from '../icons';
import { KeyboardScrollView } from '../keyboard/KeyboardScrollView';
import { I18Text } from '../text/I18Text';
import { INK } from '../theme';
import { Touch } from '../touch/Touch';
import { ChoiceGrid, ROW } from './ChoiceGrid';
import { days, months, turned, weekdays, years } from './dateChoices';

const MONTH = 'LLLL yyyy';

interface CalendarProps {
  /** As long as there is none, the year is asked for first. */
  value?: Date;
  onChange: (day: Date) => void;
}

/** The days up to today. A press on the month leads to the years: from there it is three presses to any day. */
export function Calendar({ value, onChange }: CalendarProps) {
  const [today] = useState(() => startOfDay(new Date()));
  const [day, setDay] = useState(value ?? today);
  const [step, setStep] = useState<'year' | 'month' | 'day'>(value ? 'day' : 'year');
  const [hasStepped, setStepped] = useState(false);
  const shown = { day, today, isChosen: value !== undefined };
  const title = dateFormat(day, MONTH);

  /** What is chosen goes along: it is always what is seen. */
  const turn = (to: Date) => {
    setDay(to);
    if (value) onChange(to);
  };
  const leadTo = (next: typeof step) => (to: Date) => {
    turn(to);
    setStepped(true);
    setStep(next);
  };
  const grid = { label: title, takesFocus: hasStepped };
  const arrow = (icon: 'caretLeft' | 'caretRight', way: number) => {
    const isOff = way > 0 && isSameMonth(day, today);
    return (
      <Icon
        icon={icon}
        size={20}
        accessibilityLabel={dateFormat(turned(shown, way), MONTH)}
        disabled={isOff}
        onPress={() => turn(turned(shown, way))}
        containerStyle={[styles.arrow, isOff && styles.off]}
      />
    );
  };

  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        <Touch
          role="button"
          aria-expanded={step !== 'day'}
          onPress={() => setStep(step === 'day' ? 'year' : 'day')}
          style={styles.title}
        >
          <I18Text text={title} weight="medium" />
          <Icon icon={step === 'day' ? 'chevrondown' : 'chevronup'} size={18} />
        </Touch>
        {step === 'day' && arrow('caretLeft', -1)}
        {step === 'day' && arrow('caretRight', 1)}
      </View>
      {step === 'year' && (
        <KeyboardScrollView style={styles.body}>
          <ChoiceGrid key="year" {...grid} choices={years(shown)} columns={5} onPick={leadTo('month')} />
        </KeyboardScrollView>
      )}
      {step === 'month' && (
        <View style={[styles.body, styles.months]}>
          <ChoiceGrid key="month" {...grid} choices={months(shown)} columns={3} onPick={leadTo('day')} />
        </View>
      )}
      {step === 'day' && (
        <View style={styles.body}>
          <View style={styles.weekdays} aria-hidden>
            {weekdays().map((name) => (
              <I18Text key={name} text={name} size="xs" color={INK.gray} align="center" style={styles.weekday} />
            ))}
          </View>
          <ChoiceGrid
            key="day"
            {...grid}
            choices={days(shown)}
            columns={7}
            onPick={(picked) => {
              setDay(picked);
              onChange(picked);
            }}
          />
        </View>
      )}
    </View>
  );
}

const WEEKDAYS = 28;

const styles = StyleSheet.create({
  calendar: { width: '100%', maxWidth: 420, alignSelf: 'center', paddingHorizontal: 12 },
  head: { flexDirection: 'row', alignItems: 'center', height: 52 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 44, paddingHorizontal: 12, borderRadius: 22 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.3 },
  /** Six weeks: nothing moves from one month to the next. */
  body: { height: WEEKDAYS + 6 * ROW },
  months: { justifyContent: 'center' },
  weekdays: { flexDirection: 'row', height: WEEKDAYS },
  weekday: { flex: 1 },
});
