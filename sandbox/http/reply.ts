import type { Envelope } from '../../src/core/model/records.ts';

/** A handler's answer when plain data is not enough: a message for the learner, a cursor, or a code on a success. */
export class Reply {
  readonly envelope: Envelope<unknown>;

  constructor(data: unknown, more: Partial<Envelope<unknown>> = {}) {
    this.envelope = { error_code: 0, message: '', data, ...more };
  }
}

/** An answer without the envelope, for the addresses that stand in for other services. */
export class Bare {
  readonly value: unknown;

  constructor(value: unknown) {
    this.value = value;
  }
}

export const said = (message: string, data: unknown = {}) => new Reply(data, { message });

const OWN_FILE = /^\/(community-rooms|images|pages|sounds|uploads)\//;

/** Records name the service's own pictures, sounds and pages by path; whoever reads them needs the full address. */
export const toText = (value: unknown, origin: string): string =>
  JSON.stringify(value, (_key, part) => (typeof part === 'string' && OWN_FILE.test(part) ? origin + part : part));

/** The way back: an uploaded picture is kept by its path, as others may know the service at another address. */
export const fromText = (text: string, origin: string): unknown =>
  JSON.parse(text, (_key, part) =>
    typeof part === 'string' && part.startsWith(`${origin}/uploads/`) ? part.slice(origin.length) : part,
  );
