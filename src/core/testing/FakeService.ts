import { AxiosError, type InternalAxiosRequestConfig } from 'axios';

import { type Envelope, noVersion, region, v1, v2 } from '../http';

export interface FakeRequest {
  /** As "GET /v1.2/quiz/1?limit=2". */
  line: string;
  body: unknown;
  config: InternalAxiosRequestConfig;
}

type Answer = Envelope<unknown> | Error;

/** Answers the four clients in place of the network. An `Error` as answer is a request that failed with its message. */
export class FakeService {
  requests: FakeRequest[] = [];
  answer: (request: FakeRequest) => Answer | Promise<Answer> = () => ({ error_code: 0, data: null });

  constructor() {
    for (const { instance } of [v1, v2, noVersion, region]) {
      instance.defaults.adapter = async (config) => {
        const { pathname, search } = new URL(instance.getUri(config));
        const body: unknown = typeof config.data === 'string' ? JSON.parse(config.data) : config.data;
        const request = { line: `${config.method?.toUpperCase()} ${pathname}${search}`, body, config };
        this.requests.push(request);
        const answer = await this.answer(request);
        if (answer instanceof Error) throw new AxiosError(answer.message, 'ECONNABORTED', config);
        return { data: answer, status: 200, statusText: '', headers: {}, config };
      };
    }
  }

  get last(): FakeRequest {
    return this.requests.at(-1)!;
  }
}
