import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showPlans } from '@/shell/router/showPlans';
import { BottomSheet, type BottomSheetRef, I18Text, Icon, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

export interface SessionLimitRef {
  /** With the service's words: it knows with which teachers no session is left. */
  present: (title: string) => void;
}

/** The learner's sessions are used up: more of them are a press away. */
export function SessionLimitModal({ ref }: { ref: Ref<SessionLimitRef> }) {
  const sheet = useRef<BottomSheetRef>(null);
  const [title, setTitle] = useState('');
  const isLeaving = useRef(false);
  useImperativeHandle(ref, () => ({
    present(message) {
      setTitle(message);
      isLeaving.current = false;
      sheet.current?.present();
    },
  }));
  const upgrade = () => {
    isLeaving.current = true;
    sheet.current?.dismiss();
  };
  return (
    <BottomSheet ref={sheet} onDismiss={() => isLeaving.current && showPlans()} label={title}>
      <View style={styles.content}>
        <Icon icon="tavocry" size={140} />
        <I18Text text={title} role="heading" size="md" weight="medium" align="center" />
        <I18Text tx="payment.sessionExpiredSubtitle" align="center" color={COLOR.gray[700]} />
        <MainButton tx="payment.upgrade_course_now" onPress={upgrade} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACE.blocks, padding: SPACE.dialog, paddingTop: 8 },
});
