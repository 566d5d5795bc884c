import type { AxiosError } from 'axios';

import { type Envelope, v1 } from '../http';
import { appendFile } from './appendFile';

export interface StoredFile {
  id: number;
  url: string;
}

interface LocalFile {
  /** Its address on the device. */
  file: string;
  mime: string;
}

/** From 0 to 100. */
type OnProgress = (percent: number) => void;

const TIMEOUT = 60_000;

/** A refusal comes back like a success, without `data`; nothing comes back when there was no reply. */
async function send(
  url: string,
  type: string,
  name: string,
  { file, mime }: LocalFile,
  onProgress?: OnProgress,
): Promise<Envelope<StoredFile | undefined> | undefined> {
  try {
    const form = new FormData();
    form.append('type', type);
    await appendFile(form, file, mime, name);
    const reply = await v1.instance.post<Envelope<StoredFile>>(url, form, {
      headers: { 'Content-Type': 'multipart/form-data' },
      timeout: TIMEOUT,
      onUploadProgress: ({ progress }) => progress !== undefined && onProgress?.(progress * 100),
    });
    return reply.data;
  } catch (error) {
    return (error as AxiosError<Envelope<undefined>>).response?.data;
  }
}

export const upload = {
  single: (name: string, file: string, onProgress?: OnProgress) =>
    send('/upload/single', 'avatars', name, { file, mime: 'image/jpeg' }, onProgress),
  singleGuest: (type: string, file: LocalFile, onProgress?: OnProgress) =>
    send('/upload/single/guest', type, type, file, onProgress),
};
