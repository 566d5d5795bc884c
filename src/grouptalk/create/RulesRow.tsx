import { type Ref, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { getUrlRoleGroupTalk } from '@/core/config';
import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, EmbeddedPage, I18Text, Icon, SheetHeader, Touch, useSheet } from '@/ui';
import { INK } from '@/ui/theme';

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

/** The rules of the group rooms. */
function ModalRole({ ref }: { ref: Ref<BottomSheetRef> }) {
  const { t, language } = useTranslation();
  const sheet = useSheet(ref);
  return (
    <BottomSheet ref={sheet} height={0.8} pulledBy="handle">
      <SheetHeader tx="roomTalk.rule" onClose={() => sheet.current?.dismiss()} />
      <EmbeddedPage url={getUrlRoleGroupTalk(language)} label={t('roomTalk.rule')} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, borderRadius: 8 },
  text: { flex: 1 },
});
