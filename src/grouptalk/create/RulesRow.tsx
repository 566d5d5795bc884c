import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { type BottomSheetRef, I18Text, Icon, Touch } from '@/ui';
import { INK } from '@/ui/theme';

import { ModalRole } from './ModalRole';

export function RulesRow() {
  const rules = useRef<BottomSheetRef>(null);
  return (
    <>
      <Touch role="button" onPress={() => rules.current?.present()} style={styles.row}>
        <I18Text tx="roomTalk.rule" weight="medium" style={styles.text} />
        <Icon icon="chevronright" size={20} color={INK.gray} />
      </Touch>
      <ModalRole ref={rules} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, borderRadius: 8 },
  text: { flex: 1 },
});
