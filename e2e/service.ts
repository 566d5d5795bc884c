import { resolve } from 'node:path';

import type { Fault, SeenRequest } from '../sandbox/http/traffic.ts';
import { startService } from '../sandbox/service.ts';

/** A local service, and the strings behind its stage. */
export class Service {
  readonly url: string;
  private stop: () => Promise<void>;

  private constructor(url: string, stop: () => Promise<void>) {
    this.url = url;
    this.stop = stop;
  }

  /** `build` names the app's folder in `dist`. */
  static async start(build = 'web'): Promise<Service> {
    const appDir = resolve(import.meta.dirname, '../dist', build);
    const { url, close } = await startService({ port: 0, appDir, quiet: true });
    return new Service(url, close);
  }

  close = () => this.stop();

  async control(name: string, body: unknown = {}): Promise<void> {
    const reply = await fetch(`${this.url}/sandbox/${name}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`${name}: ${reply.status} ${await reply.text()}`);
  }

  fault = (fault: Pick<Fault, 'path'> & Partial<Fault>) => this.control('faults', fault);
  session = (learner: string, what: 'expire' | 'revoke') => this.control('session', { learner, do: what });

  async requests(path: string): Promise<SeenRequest[]> {
    const seen = (await (await fetch(`${this.url}/sandbox/requests`)).json()) as SeenRequest[];
    return seen.filter((request) => request.path.endsWith(path));
  }
}
