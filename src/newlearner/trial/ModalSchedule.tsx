import { useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TrialTimeView } from '@/booking';
import { isLoadingShown } from '@/core/notices';
import { useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { TrackingService } from '@/shell/tracking';
import { Overlay } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR } from '@/ui/theme';

/** The times of the chosen teacher. A time is chosen only as long as this is open. */
export function ModalSchedule() {
  const { teacherSelected, setSelectedTime, fetchPackageMod, refModalSchedule } = useSetUpTrialLesson();
  const { bottom } = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(false);
  const show = (isNowOpen: boolean) => {
    setSelectedTime(undefined);
    setOpen(isNowOpen);
  };
  useImperativeHandle(refModalSchedule, () => ({
    open() {
      show(true);
      void TrackingService.logMKT('View_Choose_Time_Test');
    },
    close: () => show(false),
  }));
  /** While the lesson is being booked there is no way back from it. */
  const close = () => isLoadingShown.get() || show(false);
  return (
    <Overlay
      isShown={isOpen}
      onClose={close}
      position={isTablet ? 'center' : 'bottom'}
      from="bottom"
      label="Choose Time"
      style={[styles.panel, isTablet ? styles.dialog : { paddingBottom: bottom }]}
    >
      {teacherSelected && (
        <TrialTimeView
          mod={teacherSelected}
          onBack={close}
          onConfirm={(time) => void fetchPackageMod(teacherSelected.id, time)}
        />
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    height: '90%',
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
    backgroundColor: COLOR.white,
    overflow: 'hidden',
  },
  dialog: { width: '70%', borderRadius: 20 },
});
