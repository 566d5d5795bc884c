import { type Ref, useImperativeHandle, useRef } from 'react';

import { getUrlRoleGroupTalk } from '@/core/config';
import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, EmbeddedPage, SheetHeader } from '@/ui';

export interface ModalRoleRef {
  open: () => void;
  close: () => void;
}

/** The rules of the group rooms. */
export function ModalRole({ ref }: { ref: Ref<ModalRoleRef> }) {
  const { t, language } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const close = () => sheet.current?.dismiss();
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.present(), close }), []);
  return (
    <BottomSheet ref={sheet} height={0.8} pulledBy="handle">
      <SheetHeader tx="roomTalk.rule" onClose={close} />
      <EmbeddedPage url={getUrlRoleGroupTalk(language)} label={t('roomTalk.rule')} />
    </BottomSheet>
  );
}
