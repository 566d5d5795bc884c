import { isSameMonth } from 'date-fns/isSameMonth';
import { startOfDay } from 'date-fns/startOfDay';
import { useEffect, useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { dateFormat } from '@/core/dates/labels';

import { Icon } from '../icons';
import { KeyboardScrollView } from '../keyboard/KeyboardScrollView';
import { I18Text } from '../text/I18Text';
import { INK } from '../theme';
import { Touch } from '../touch/Touch';
import { ChoiceGrid, ROW } from './ChoiceGrid';
import { days, months, turned, weekdays, years } from './dateChoices';

const MONTH = 'LLLL yyyy';
const YEARS_IN_ROW = 5;
const WEEKDAYS = 28;
/** Six weeks: nothing moves from one month to the next. */
const BODY = WEEKDAYS + 6 * ROW;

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
  const yearList = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    const row = Math.floor((today.getFullYear() - day.getFullYear()) / YEARS_IN_ROW);
    yearList.current?.scrollTo({ y: row * ROW - (BODY - ROW) / 2, animated: false });
    // The list begins at the year that is shown, in its middle.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [step]);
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
        {step === 'day' && (
          <View style={styles.arrows}>
            {arrow('caretLeft', -1)}
            {arrow('caretRight', 1)}
          </View>
        )}
      </View>
      {step === 'year' && (
        <KeyboardScrollView ref={yearList} style={styles.body}>
          <ChoiceGrid {...grid} choices={years(shown)} columns={YEARS_IN_ROW} onPick={leadTo('month')} />
        </KeyboardScrollView>
      )}
      {step === 'month' && (
        <View style={styles.body}>
          <ChoiceGrid
            {...grid}
            choices={months(shown)}
            columns={3}
            rowHeight={BODY / 4}
            onPick={leadTo('day')}
          />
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


const styles = StyleSheet.create({
  calendar: { width: '100%', maxWidth: 420, alignSelf: 'center', paddingHorizontal: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 52 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 44, paddingHorizontal: 12, borderRadius: 22 },
  arrows: { flexDirection: 'row' },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.3 },
  body: { height: BODY },
  weekdays: { flexDirection: 'row', height: WEEKDAYS },
  weekday: { flex: 1 },
});
