import type { Ref } from 'react';

import { getUrlRoleGroupTalk } from '@/core/config';
import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, EmbeddedPage, SheetHeader, useSheet } from '@/ui';

/** The rules of the group rooms. */
export function ModalRole({ ref }: { ref: Ref<BottomSheetRef> }) {
  const { t, language } = useTranslation();
  const sheet = useSheet(ref);
  return (
    <BottomSheet ref={sheet} height={0.8} pulledBy="handle">
      <SheetHeader tx="roomTalk.rule" onClose={() => sheet.current?.dismiss()} />
      <EmbeddedPage url={getUrlRoleGroupTalk(language)} label={t('roomTalk.rule')} />
    </BottomSheet>
  );
}
