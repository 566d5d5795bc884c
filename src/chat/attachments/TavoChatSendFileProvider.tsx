import { createContext, type ReactNode, useContext, useState } from 'react';

import { usePicturePicker } from '@/ui';

import type { ChatAttachment } from '../talk/ChatViewMessage';
import { useUploads } from './useUploads';

interface SendFile {
  /** From 0 to 1 while a picture is stored. */
  uploadProgress?: number;
  /** Addresses of the pictures that the next message takes along, and their records in the same order. */
  images: readonly string[];
  attachments: readonly ChatAttachment[];
  /** Those still on their way included. */
  pictureCount: number;
  setImage: (images: readonly string[]) => void;
  setAttachments: (attachments: readonly ChatAttachment[]) => void;
  handleRemoveImage: (index: number) => void;
  chooseImage: () => Promise<void>;
  chooseCamera: () => Promise<void>;
}

const Context = createContext<SendFile>({
  images: [],
  attachments: [],
  pictureCount: 0,
  setImage: () => undefined,
  setAttachments: () => undefined,
  handleRemoveImage: () => undefined,
  chooseImage: async () => undefined,
  chooseCamera: async () => undefined,
});

/** The pictures for the next message. They are stored as soon as they are picked, and go with the chat's view. */
export function TavoChatSendFileProvider({ children }: { children: ReactNode }) {
  const [images, setImage] = useState<readonly string[]>([]);
  const [attachments, setAttachments] = useState<readonly ChatAttachment[]>([]);
  const { upload, count, progress } = useUploads((picture) => {
    setImage((all) => [...all, picture.url]);
    setAttachments((all) => [...all, picture]);
  });
  const picker = usePicturePicker((picture) => void upload(picture));
  const handleRemoveImage = (index: number) => {
    setImage((all) => all.toSpliced(index, 1));
    setAttachments((all) => all.toSpliced(index, 1));
  };
  const value = {
    ...picker,
    images,
    attachments,
    setImage,
    setAttachments,
    handleRemoveImage,
    uploadProgress: progress,
    pictureCount: images.length + count,
  };
  return <Context value={value}>{children}</Context>;
}

export const useTavoChatSendFile = (): SendFile => useContext(Context);
