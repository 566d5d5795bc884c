/*
 * Lays out whatever state `choice` is in: placeholders until there are days, a message if there is
 * no day to show, a failure with a retry, or the days with the times of the picked one. It holds
 * no choice itself; picks go back through `choice`, and the button hands the chosen time to
 * `onConfirm`. Both the booking view and the trial view use it, each with its own `choice`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FailureView, KeyboardScrollView, MainButton, MessageView } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsLow } from '@/ui/layout/useIsLow';
import { COLOR } from '@/ui/theme';

import { dayLabel, DayStrip } from './DayStrip';
import { DayTimes } from './DayTimes';
import { LoadingTimes } from './LoadingTimes';
import { RefundNotice } from './RefundNotice';
import type { TimeChoice } from './useTimeChoice';

interface TimePickerProps {
  choice: TimeChoice;
  isBusy?: boolean;
  /** There is nothing more to confirm. */
  isDone?: boolean;
  onConfirm: (time: number) => void;
  /** Stands above the button. */
  children?: ReactNode;
}

/** A teacher's free times as a calendar, and the button that confirms one. */
export function TimePicker({ choice, isBusy, isDone = false, onConfirm, children }: TimePickerProps) {
  // `days` undefined means not loaded yet, while `days` without a `day` means there is nothing to
  // pick. The empty message also requires that there is no `error`, so a failure isn't presented
  // as a full calendar.
  const { days, day, time, error, pickDay, pickTime, retry } = choice;
  // Where little of the times would be left, the notice scrolls with them.
  const isLow = useIsLow();
  // The two places for the notice exclude each other: on a low screen with a day it stands in the
  // scroller, otherwise on top. The scroller's key is the day's start, so another day mounts a new
  // one and its scroll position begins at zero.
  return (
    <>
      {!(isLow && day) && <RefundNotice />}
      {!days && <LoadingTimes />}
      {days && !day && !error && <MessageView icon="tavoSorry" tx="mod.timeshiftEmpty" />}
      {error !== undefined && <FailureView isQuiet error={error} onRetry={retry} />}
      {days && day && (
        <>
          <DayStrip days={days} day={day} onPick={pickDay} />
          {/* Another day begins at its top. */}
          <KeyboardScrollView key={day.start} style={styles.scroller} contentContainerStyle={styles.times}>
            {isLow && <RefundNotice />}
            <DayTimes label={dayLabel(day)} parts={day.parts} time={time} onPick={pickTime} />
          </KeyboardScrollView>
        </>
      )}
      <View style={styles.foot}>
        {children}
        <MainButton
          tx="common.action_schedule"
          disabled={time === undefined || isDone}
          isLoading={isBusy}
          onPress={() => time !== undefined && onConfirm(time)}
        />
      </View>
    </>
  );
}

/**
 * Only the scroller grows, so the foot with the button stays below it and in view however many
 * times there are.
 */
const styles = StyleSheet.create({
  scroller: { flex: 1 },
  times: { gap: SPACE.blocks, paddingTop: 4, paddingBottom: 24 },
  foot: {
    gap: 12,
    paddingHorizontal: SPACE.page,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: COLOR.gray[150],
    backgroundColor: COLOR.white,
  },
});
