import { type Content, fill } from '../model/blank';
import { type Envelope, isSuccess, type Sent } from './Envelope';
import type { HttpReply } from './transport';

export type Query = Record<string, string | number | boolean | null | undefined>;

type Reply<Blank> = Promise<Envelope<Content<Blank>>>;

/** What a reply brings is read only through the blank of its record. */
export interface Ask {
  (path: string, query?: Query): Promise<Envelope<unknown>>;
  <Blank>(path: string, query: Query, blank: Blank, retries?: number): Reply<Blank>;
}

export interface Tell {
  (path: string, body?: unknown): Promise<Sent<unknown>>;
  <Blank>(path: string, body: unknown, blank: Blank): Promise<Sent<Content<Blank>>>;
}

/** A question that needs a body. It changes nothing. */
export interface Inquire {
  (path: string, body?: unknown): Promise<Envelope<unknown>>;
  <Blank>(path: string, body: unknown, blank: Blank): Reply<Blank>;
}

/** Only a success brings anything: nobody can take a refusal for one by what came along. */
export function opened<Blank>({ body }: HttpReply, blank: Blank): Envelope<Content<Blank>> {
  const reply = body as Envelope<unknown>;
  return { ...reply, data: fill(blank, isSuccess(reply) ? reply.data : undefined) };
}
