import type { Ref } from 'react';

export interface ModalBrowserInChatRef {
  open: (url: string) => void;
  close: () => void;
}

/** Under construction: web pages that messages lead to. */
export const ModalBrowserInChat = (_props: { ref?: Ref<ModalBrowserInChatRef> }): null => null;
