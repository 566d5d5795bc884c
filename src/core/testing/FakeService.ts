import { type Envelope, noVersion, region, v1, v2 } from '../http';
import { type HttpRequest, Silence } from '../http/transport';

export interface FakeRequest {
  /** As "GET /v1.2/quiz/1?limit=2". */
  line: string;
  body: unknown;
  onProgress: HttpRequest['onProgress'];
}

type Answer = Envelope<unknown> | Error;

/** Answers the four clients in place of the network. An `Error` as answer is a request that got no reply in time. */
export class FakeService {
  requests: FakeRequest[] = [];
  answer: (request: FakeRequest) => Answer | Promise<Answer> = () => ({ error_code: 0, data: null });

  constructor() {
    for (const client of [v1, v2, noVersion, region]) {
      client.transport = async ({ method, url, body: sent, onProgress }) => {
        const { pathname, search } = new URL(url);
        const body: unknown = typeof sent === 'string' ? JSON.parse(sent) : sent;
        const request = { line: `${method} ${pathname}${search}`, body, onProgress };
        this.requests.push(request);
        const answer = await this.answer(request);
        if (answer instanceof Error) throw new Silence('timeout');
        return { status: 200, body: answer };
      };
    }
  }

  get last(): FakeRequest {
    return this.requests.at(-1)!;
  }
}
