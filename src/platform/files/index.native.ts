import { File, Paths } from 'expo-file-system';

import type { Files } from './types';

export type { Files } from './types';

const fileOf = (name: string): File => new File(Paths.document, name);

export const files: Files = {
  has: async (name) => fileOf(name).exists,
  async download(address, name, tell) {
    // A download that is cut off leaves its half behind.
    const part = fileOf(`${name}.part`);
    await File.downloadFileAsync(address, part, {
      idempotent: true,
      onProgress: ({ bytesWritten, totalBytes }) => totalBytes > 0 && tell(bytesWritten / totalBytes),
    });
    await part.move(fileOf(name), { overwrite: true });
  },
  async addressOf(name) {
    const file = fileOf(name);
    if (!file.exists) throw new Error(`There is no file ${name}`);
    return file.uri;
  },
};
