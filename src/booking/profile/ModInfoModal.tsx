import { type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ModeratorSummary } from '@/core/model/moderatorRecords';
import { useIsTrialLesson } from '@/core/store/trialLessonContext';
import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, Icon, SheetHeader } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { ModInfoView } from './ModInfoView';

/** Some places know no more of a teacher than the id. */
type KnownTeacher = Pick<ModeratorSummary, 'id'> & Partial<ModeratorSummary>;

export interface ModInfoRef {
  onShow: (mod: KnownTeacher) => void;
  onDismiss: () => void;
}

/** For a screen that shows teachers: it draws one `ModInfoModal` and opens it for any of them. */
export const useModInfoRef = (): RefObject<ModInfoRef | null> => useRef<ModInfoRef>(null);

/** A teacher's profile. While the first lesson is being set up it fills the screen. */
export function ModInfoModal({ ref }: { ref: Ref<ModInfoRef> }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  const [mod, setMod] = useState<ModeratorSummary>();
  const { isTrialLesson } = useIsTrialLesson();
  const close = () => sheet.current?.dismiss();
  useImperativeHandle(ref, () => ({
    onShow(teacher) {
      setMod({ ...ModeratorSummary, intro_video: undefined, ...teacher });
      sheet.current?.present();
    },
    onDismiss: close,
  }));
  return (
    <BottomSheet
      ref={sheet}
      height={isTrialLesson ? 1 : 0.8}
      hasHandle={!isTrialLesson}
      isDetached
      label={t('modInfo.info')}
      onDismiss={() => setMod(undefined)}
    >
      {isTrialLesson ? (
        <View style={[styles.back, { paddingTop: top + 8 }]}>
          <Icon icon="back" accessibilityLabel={t('common.back')} onPress={close} />
        </View>
      ) : (
        <SheetHeader tx="modInfo.info" onClose={close} />
      )}
      {mod && <ModInfoView key={mod.id} mod={mod} />}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  back: { alignItems: 'flex-start', paddingHorizontal: SPACE.page, paddingBottom: 8 },
});
