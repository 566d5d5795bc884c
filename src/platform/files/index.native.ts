import { File, Paths } from 'expo-file-system';

import type { Files } from './types';

export type { Files } from './types';

const fileOf = (name: string): File => new File(Paths.document, name);

export const files: Files = {
  has: async (name) => fileOf(name).exists,
  async download(address, name, tell, signal) {
    const part = fileOf(`${name}.part`);
    try {
      await File.downloadFileAsync(address, part, {
        // One that ended with the app has left its half behind.
        idempotent: true,
        onProgress: ({ bytesWritten, totalBytes }) => tell(totalBytes > 0 ? bytesWritten / totalBytes : 0),
        signal,
      });
      if (part.size === 0) throw new Error(`${address} has sent nothing`);
      await part.move(fileOf(name), { overwrite: true });
    } catch (error) {
      // Half a file is of no use, and the device may be full.
      if (part.exists) part.delete();
      throw error;
    }
  },
  async addressOf(name) {
    const file = fileOf(name);
    if (!file.exists) throw new Error(`There is no file ${name}`);
    return file.uri;
  },
};
