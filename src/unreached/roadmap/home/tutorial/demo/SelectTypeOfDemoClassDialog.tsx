/*
 * Lists the levels that fit the learner's audience in a bottom sheet, with a button to watch a
 * class at each. The parent opens it through the ref and says which teachers are meant; that
 * choice is kept here and handed to the button of every row. Pressing such a button or the one in
 * the header closes the sheet.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, I18Text, SheetHeader } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { levelsFor } from './levelsFor';
import { WatchDemoButton } from './WatchDemoButton';

export interface SelectTypeOfDemoClassRef {
  onPresent: (isNative: boolean) => void;
  onDismiss: () => void;
}

const QUESTION = 'common.atWhichLevelDoYouWantToSeeASampleClass';

/** Asks at which level the learner wants to see a class. */
export function SelectTypeOfDemoClassDialog({ ref }: { ref: Ref<SelectTypeOfDemoClassRef> }) {
  const { t } = useTranslation();
  // Undefined as long as there is no user info, and handed to levelsFor like that.
  const audience = useUserInfo()?.audience_type;
  const sheet = useRef<BottomSheetRef>(null);
  // State and not a ref, because the rows have to render again when it changes. It is part of the
  // buttons' key as well, so other teachers get new buttons that carry nothing over.
  const [isNative, setNative] = useState(false);
  const close = () => sheet.current?.dismiss();
  // Built again on each render, as no dependencies are given; its functions only use the sheet's
  // ref and the setter, which stay the same.
  useImperativeHandle(ref, () => ({
    onPresent(withNative) {
      setNative(withNative);
      sheet.current?.present();
    },
    onDismiss: close,
  }));
  return (
    <BottomSheet ref={sheet} dim={0.8} label={t(QUESTION)}>
      <SheetHeader tx={QUESTION} onClose={close} />
      {levelsFor(audience).map(({ level, name, subtitle }) => (
        <View key={level} role="group" aria-label={name} style={styles.row}>
          <View style={styles.texts}>
            <I18Text text={name} weight="bold" />
            <I18Text tx={subtitle} size="xs" color={COLOR.gray[700]} />
          </View>
          {/* A sheet can be opened for the other teachers while it still closes. */}
          <WatchDemoButton key={String(isNative)} type={level} isNative={isNative} onPress={close} />
        </View>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: SPACE.page, paddingVertical: 14 },
  texts: { flex: 1, gap: 2 },
});
