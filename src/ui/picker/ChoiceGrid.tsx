import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance, Platform, StyleSheet, View } from 'react-native';

import { inRows } from '@/core/inRows';

import { I18Text } from '../text/I18Text';
import { COLOR, INK, paint } from '../theme';
import { choosesAtOnce } from '../touch/choosesAtOnce';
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

/** Short choices side by side, one of which is true. */
export function ChoiceGrid({ label, choices, columns, rowHeight, takesFocus, onPick }: ChoiceGridProps) {
  const entry = useRef<HostInstance>(null);
  const marks = ['isChosen', 'isNow', 'text'] as const;
  const entries = marks.map((mark) => choices.findIndex((choice) => choice && !choice.disabled && choice[mark]));
  /** Where the focus goes. */
  const first = entries.find((place) => place >= 0) ?? 0;

  useEffect(() => {
    if (!takesFocus || !entry.current) return;
    if (Platform.OS === 'web') entry.current.focus();
    else AccessibilityInfo.sendAccessibilityEvent(entry.current, 'focus');
    // Only when it comes.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return (
    <View role="radiogroup" {...choosesAtOnce} aria-label={label}>
      {inRows(choices, columns).map((row, line) => (
        <View key={line} style={[styles.row, { height: rowHeight }]}>
          {Array.from({ length: columns }, (_, column) => {
            const choice = row[column];
            if (!choice) return <View key={column} style={styles.choice} />;
            const { day, text, detail, name, isChosen, isNow, disabled } = choice;
            const place = line * columns + column;
            const fill = isChosen ? COLOR.primary[500] : COLOR.transparent;
            const look = paint(fill, disabled ? COLOR.gray[400] : isNow ? INK.orange : undefined);
            return (
              <Touch
                key={column}
                ref={place === first ? entry : undefined}
                role="radio"
                aria-checked={isChosen}
                aria-label={name}
                disabled={disabled}
                onPress={() => onPick(day)}
                style={styles.choice}
              >
                <View style={[styles.pill, { backgroundColor: look.backgroundColor }]}>
                  <I18Text
                    text={text}
                    weight={isChosen || isNow ? 'medium' : 'normal'}
                    color={look.color}
                    numberOfLines={1}
                    style={Boolean(detail) && styles.detailed}
                  />
                  {detail ? <I18Text text={detail} size="xxs" color={look.color} style={styles.detail} /> : null}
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
  detailed: { lineHeight: 18 },
  detail: { lineHeight: 13 },
});
