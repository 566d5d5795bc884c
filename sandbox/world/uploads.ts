import { randomUUID } from 'node:crypto';

export interface Upload {
  type: string;
  bytes: Buffer;
}

const MOST = 200;

/** Pictures that learners sent, kept in memory; the oldest go when there are too many. */
export class Uploads {
  private readonly files = new Map<string, Upload>();

  /** Gives the address under which the picture is served. */
  add(upload: Upload): { id: string; url: string } {
    const id = randomUUID();
    this.files.set(id, upload);
    const [oldest] = this.files.keys();
    if (this.files.size > MOST && oldest) this.files.delete(oldest);
    return { id, url: `/uploads/${id}` };
  }

  get(id: string): Upload | undefined {
    return this.files.get(id);
  }
}
