import { createContext, type ReactNode, useContext, useState } from 'react';

import type { ChatAttachment } from '../talk/ChatViewMessage';

interface SendFile {
  /** From 0 to 1 while a picture is stored. */
  uploadProgress?: number;
  /** Addresses of the pictures that the next message takes along, and their records in the same order. */
  images: readonly string[];
  attachments: readonly ChatAttachment[];
  setImage: (images: readonly string[]) => void;
  setAttachments: (attachments: readonly ChatAttachment[]) => void;
  handleRemoveImage: (index: number) => void;
  chooseImage: () => Promise<void>;
  chooseCamera: () => Promise<void>;
}

const NOTHING: SendFile = {
  images: [],
  attachments: [],
  setImage: () => undefined,
  setAttachments: () => undefined,
  handleRemoveImage: () => undefined,
  chooseImage: async () => undefined,
  chooseCamera: async () => undefined,
};

const Context = createContext(NOTHING);

/** Under construction: the pictures for the next message. */
export function TavoChatSendFileProvider({ children }: { children: ReactNode }) {
  const [images, setImage] = useState<readonly string[]>([]);
  const [attachments, setAttachments] = useState<readonly ChatAttachment[]>([]);
  return <Context value={{ ...NOTHING, images, attachments, setImage, setAttachments }}>{children}</Context>;
}

export const useTavoChatSendFile = (): SendFile => useContext(Context);
