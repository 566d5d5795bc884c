/*
 * Shows a teacher's bookable times in a panel over the screen and books the one that is confirmed.
 * `useTimeChoice` supplies the days and times, TimePicker shows them, and its confirmation goes to
 * `book`. A success starts the confetti and a short countdown to the root screen; a failure goes
 * to the alert sheet or to the general notifier. Closing has two steps: `isOpen` turns false
 * first, and the parent hears of it when the panel has gone.
 */
import { getCalendars } from 'expo-localization';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { dateFormat } from '@/core/dates/labels';
import { errorCodeOf, serviceClock } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';
import type { Id } from '@/core/model/Id';
import { $notifier } from '@/core/notices';
import { useIsGlobalUser } from '@/core/store/segments';
import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { I18Text, I18TextMarkdown, Icon, LottieAnimationView, Overlay } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useIsInFront } from '@/ui/overlay/useIsInFront';
import { COLOR } from '@/ui/theme';

import type { BookableLesson } from './bookingOf';
import { SchedulingAlertModal, type SchedulingAlertRef } from './SchedulingAlertModal';
import { TimePicker } from './TimePicker';
import { useBooking } from './useBooking';
import { useTimeChoice } from './useTimeChoice';

const CELEBRATES_FOR_MS = 2000;

/**
 * Typed as `unknown[]` so that `includes` accepts whatever `errorCodeOf` returns. These two codes
 * get the sheet; other errors go to the notifier.
 */
const OUT_OF_ORDER: readonly unknown[] = [
  ERROR_CODE.CAN_NOT_BOOKING_BEFORE_PREVIOUS_SCHEDULE_TOPIC,
  ERROR_CODE.CAN_NOT_BOOKING_AFTER_NEXT_SCHEDULE_TOPIC,
];

/**
 * Without a calendar or a zone this is empty, and `filter(Boolean)` below drops it, leaving just
 * the time, such as "14:05".
 */
const getDeviceTimeZone = (): string | null | undefined => getCalendars()[0]?.timeZone;

/** The clock by which this device shows all times, as "Asia/Bangkok 14:05". */
const currentTimeInCurrentCountry = (): string =>
  [getDeviceTimeZone(), dateFormat(serviceClock.now(), 'HH:mm')].filter(Boolean).join(' ');

/**
 * What remains of the props after `timeShiftID` and `onBack` becomes `lesson`, which is what gets
 * booked. The time shift only goes into the choice of times.
 */
interface BookTimeViewProps extends BookableLesson {
  timeShiftID?: Id;
  /** Called when the view has gone: it closes by itself, also by the back key. */
  onBack: () => void;
}

/** The times at which a teacher can be booked, over the teachers. A booked lesson leads back to the tabs. */
export function BookTimeView({ timeShiftID, onBack, ...lesson }: BookTimeViewProps) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const alert = useRef<SchedulingAlertRef>(null);
  const [isOpen, setOpen] = useState(true);
  // True from the start but without effect until `isBooked`. The end of the animation sets it to
  // false, which takes the layer that covers the whole panel away again.
  const [hasConfetti, setConfetti] = useState(true);
  const isGlobal = useIsGlobalUser();
  const choice = useTimeChoice(lesson.mod.id, timeShiftID);
  // The ref is empty once this view is unmounted, and then even an error about the order goes to
  // the notifier, which doesn't need the view.
  const { isBusy, isBooked, book } = useBooking(lesson, (error) => {
    // The learner may have left before the answer.
    if (alert.current && OUT_OF_ORDER.includes(errorCodeOf(error))) alert.current.onShow(error);
    else $notifier.errorMessage(error);
  });

  const isInFront = useIsInFront();
  useEffect(() => {
    // A lesson or a page that has come meanwhile stays.
    if (!isBooked || !isOpen || !isInFront) return;
    // `isInRoom` is asked when the time is up, not when the countdown starts, so a learner who has
    // entered a room by then is left there.
    const timer = setTimeout(() => $router.isInRoom() || $router.popToRoot(), CELEBRATES_FOR_MS);
    // Runs when the view closes, unmounts or is no longer in front, and cancels the way back. If
    // it comes to the front again while still open, the full 2000 ms begin anew.
    return () => clearTimeout(timer);
  }, [isBooked, isOpen, isInFront]);

  // Only begins the closing. `onBack` must wait for `onGone`: a parent that unmounts the view in
  // answer to it would otherwise cut the panel's way out short.
  const close = () => setOpen(false);
  return (
    <>
      <Overlay
        isShown={isOpen}
        onClose={close}
        onGone={() => isOpen || onBack()}
        from="bottom"
        dim={isTablet ? 0.4 : 0}
        style={[styles.panel, isTablet ? styles.dialog : { paddingTop: top, paddingBottom: bottom }]}
      >
        <View style={styles.header}>
          <Icon icon="back" accessibilityLabel={t('common.back')} onPress={close} />
          <View role="heading" aria-level={2} style={styles.title}>
            <I18TextMarkdown
              tx="scheduleMod.registerWithMod"
              txOptions={{ mod: lesson.mod.name }}
              sizes={{ body: 'md' }}
            />
          </View>
        </View>
        <TimePicker choice={choice} isBusy={isBusy} isDone={isBooked} onConfirm={book}>
          {isGlobal && (
            <I18Text
              text={`The calendar is in your time zone ${currentTimeInCurrentCountry()}`}
              size="xs"
              align="center"
              color={COLOR.gray[700]}
            />
          )}
        </TimePicker>
        {isBooked && hasConfetti && (
          <LottieAnimationView
            type="confetti"
            loop={false}
            onAnimationFinish={() => setConfetti(false)}
            style={StyleSheet.absoluteFill}
          />
        )}
      </Overlay>
      <SchedulingAlertModal ref={alert} />
    </>
  );
}

/**
 * On a tablet `dialog` comes after `panel` in the style list and replaces the full size with 70%
 * by 90%. A phone keeps the full size and pads it by the safe area instead.
 */
const styles = StyleSheet.create({
  panel: { width: '100%', height: '100%', backgroundColor: COLOR.white, overflow: 'hidden' },
  dialog: { width: '70%', height: '90%', borderRadius: 20 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: SPACE.page },
  title: { flex: 1 },
});
