import type { Envelope, Tokens } from '../src/core/model/records.ts';

export interface Answer<T> extends Envelope<T> {
  status: number;
  data: T;
}

/** Talks to a running service as the app does; `token` changes with every sign-in. */
export class TestClient {
  token = '';
  readonly url: string;

  constructor(url: string) {
    this.url = url;
  }

  async send<T = unknown>(method: string, path: string, body?: unknown, language = 'en'): Promise<Answer<T>> {
    const reply = await fetch(this.url + path, {
      method,
      headers: {
        'content-type': 'application/json',
        'accept-language': language,
        ...(this.token ? { authorization: `Bearer ${this.token}` } : {}),
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    return { ...((await reply.json()) as Answer<T>), status: reply.status };
  }

  get = <T>(path: string) => this.send<T>('GET', path);
  post = <T>(path: string, body: unknown = {}) => this.send<T>('POST', path, body);

  async signIn(email_phone: string): Promise<Tokens> {
    const login = await this.post<{ token: Tokens }>('/v1.2/auth/login', {
      email_phone,
      phone_code: '+84',
      password: 'tavo-practice',
    });
    this.token = login.data.token.access_token;
    return login.data.token;
  }
}
