import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance, type KeyDownEvent, Platform, StyleSheet, View } from 'react-native';

import { inRows } from '@/core/inRows';
import { isRTL } from '@/i18n';

import { I18Text } from '../text/I18Text';
import { COLOR, INK, paint } from '../theme';
import { Touch } from '../touch/Touch';
import type { DateChoice } from './dateChoices';

interface ChoiceGridProps {
  label: string;
  /** A place can be empty. */
  choices: readonly (DateChoice | undefined)[];
  columns: number;
  rowHeight: number;
  /** It comes in place of another one, in which something was pressed. */
  takesFocus: boolean;
  onPick: (day: Date) => void;
}

const FORTH = isRTL ? -1 : 1;

/** Short choices side by side, one of which is true. The arrow keys go from one to the next. */
export function ChoiceGrid({ label, choices, columns, rowHeight, takesFocus, onPick }: ChoiceGridProps) {
  const buttons = useRef<(HostInstance | null)[]>([]);
  const marks = ['isChosen', 'isNow', 'text'] as const;
  const entries = marks.map((mark) => choices.findIndex((choice) => choice && !choice.disabled && choice[mark]));
  /** Where keys enter. */
  const first = entries.find((place) => place >= 0) ?? 0;

  useEffect(() => {
    const button = buttons.current[first];
    if (!takesFocus || !button) return;
    if (Platform.OS === 'web') button.focus();
    else AccessibilityInfo.sendAccessibilityEvent(button, 'focus');
    // Only when it comes.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const step = (place: number, event: KeyDownEvent) => {
    const { key } = event.nativeEvent;
    const way = { ArrowLeft: -FORTH, ArrowRight: FORTH, ArrowUp: -columns, ArrowDown: columns }[key];
    if (way === undefined) return;
    // The sheet would scroll, too.
    event.preventDefault();
    buttons.current[place + way]?.focus();
  };

  return (
    <View role="radiogroup" aria-label={label}>
      {inRows(choices, columns).map((row, line) => (
        <View key={line} style={[styles.row, { height: rowHeight }]}>
          {Array.from({ length: columns }, (_, column) => {
            const choice = row[column];
            if (!choice) return <View key={column} style={styles.choice} />;
            const { day, text, name, isChosen, isNow, disabled } = choice;
            const place = line * columns + column;
            const fill = isChosen ? COLOR.primary[500] : COLOR.transparent;
            const look = paint(fill, disabled ? COLOR.gray[400] : isNow ? INK.orange : undefined);
            return (
              <Touch
                key={column}
                ref={(button) => {
                  buttons.current[place] = disabled ? null : button;
                }}
                role="radio"
                aria-checked={isChosen}
                aria-label={name}
                disabled={disabled}
                tabIndex={place === first ? 0 : -1}
                onPress={() => onPick(day)}
                onKeyDown={(event) => step(place, event)}
                style={styles.choice}
              >
                <View style={[styles.pill, { backgroundColor: look.backgroundColor }]}>
                  <I18Text
                    text={text}
                    weight={isChosen || isNow ? 'medium' : 'normal'}
                    color={look.color}
                    numberOfLines={1}
                  />
                </View>
              </Touch>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  choice: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  pill: {
    minWidth: 40,
    maxWidth: '100%',
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    paddingHorizontal: 10,
  },
});
