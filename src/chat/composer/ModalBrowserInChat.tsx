import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import { hostOf } from '@/platform/links';
import { BottomSheet, type BottomSheetRef, BrowserScreen, SheetHeader } from '@/ui';

export interface ModalBrowserInChatRef {
  open: (url: string) => void;
  close: () => void;
}

/** The web pages that messages lead to, over the chat. */
export function ModalBrowserInChat({ ref }: { ref?: Ref<ModalBrowserInChatRef> }) {
  const sheet = useRef<BottomSheetRef>(null);
  const [url, setUrl] = useState('');
  const close = () => sheet.current?.dismiss();
  const open = (address: string) => {
    setUrl(address);
    sheet.current?.present();
  };
  useImperativeHandle(ref, () => ({ open, close }));
  return (
    <BottomSheet ref={sheet} height={0.9} pulledBy="handle" label={hostOf(url)}>
      <SheetHeader text={hostOf(url)} onClose={close} />
      <BrowserScreen key={url} url={url} />
    </BottomSheet>
  );
}
