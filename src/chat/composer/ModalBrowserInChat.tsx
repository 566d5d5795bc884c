import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import { BottomSheet, type BottomSheetRef, BrowserScreen } from '@/ui';

export interface ModalBrowserInChatRef {
  open: (url: string) => void;
  close: () => void;
}

/** The web pages that messages lead to, over the chat. */
export function ModalBrowserInChat({ ref }: { ref?: Ref<ModalBrowserInChatRef> }) {
  const sheet = useRef<BottomSheetRef>(null);
  const [url, setUrl] = useState('');
  useImperativeHandle(ref, () => ({
    open(address) {
      setUrl(address);
      sheet.current?.present();
    },
    close: () => sheet.current?.dismiss(),
  }), []);
  return (
    <BottomSheet ref={sheet} height={0.9} pulledBy="handle" label={url}>
      <BrowserScreen key={url} url={url} />
    </BottomSheet>
  );
}
