export interface SeenRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
  at: number;
}

export interface Fault {
  method?: string;
  /** A path with or without its version and its query, in which "*" stands for any text. */
  path: string;
  status?: number;
  body?: unknown;
  times: number;
  delayMs: number;
  /** The request never arrives. */
  drop: boolean;
  /** The work is done, only the answer gets lost. */
  lost: boolean;
}

const MOST_REQUESTS = 5000;
const escaped = (text: string) => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&');

function isMeant(fault: Fault, method: string, { pathname, search }: URL): boolean {
  if (fault.method && fault.method !== method) return false;
  const pattern = new RegExp(`^(/v1\\.\\d)?${escaped(fault.path).replaceAll('*', '.*')}$`);
  return pattern.test(fault.path.includes('?') ? pathname + search : pathname);
}

/** What tests ask about: the API requests since the last reset, and the faults that wait for the next ones. */
export class Traffic {
  readonly requests: SeenRequest[] = [];
  private faults: Fault[] = [];

  saw(request: SeenRequest): void {
    this.requests.push(request);
    if (this.requests.length > MOST_REQUESTS) this.requests.shift();
  }

  expect(fault: Fault): void {
    this.faults.push(fault);
  }

  /** The fault that meets this request, counted down. */
  take(method: string, url: URL): Fault | undefined {
    const fault = this.faults.find((item) => isMeant(item, method, url));
    if (fault) {
      fault.times -= 1;
      if (fault.times <= 0) this.faults = this.faults.filter((item) => item !== fault);
    }
    return fault;
  }
}
