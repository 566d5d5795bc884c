import type { Learner } from '../world/learner.ts';
import type { World } from '../world/world.ts';
import { languageOf } from './languageOf.ts';
import type { Language } from './languageOf.ts';
import { invalid } from './refusal.ts';

/** As much of a multipart form as the service reads; the types of phones and browsers disagree on the rest. */
export interface Form {
  get(name: string): string | File | null;
  forEach(read: (value: string | File, name: string) => void): void;
}

export type Fields = Record<string, unknown>;

interface CallParts {
  world: World;
  learner: Learner | undefined;
  params: Record<string, string>;
  query: Record<string, string>;
  body: Fields;
  headers: Record<string, string>;
  origin: string;
  form?: Form;
}

/** One request as its handler sees it, with readers that refuse what has the wrong type. */
export class Call {
  readonly world: World;
  readonly params: Record<string, string>;
  readonly query: Record<string, string>;
  readonly body: Fields;
  readonly headers: Record<string, string>;
  readonly origin: string;
  readonly form: Form | undefined;
  readonly guest: Learner | undefined;

  constructor(parts: CallParts) {
    this.world = parts.world;
    this.params = parts.params;
    this.query = parts.query;
    this.body = parts.body;
    this.headers = parts.headers;
    this.origin = parts.origin;
    this.form = parts.form;
    this.guest = parts.learner;
  }

  /** The signed-in learner. The router lets nobody else into a route that is not open. */
  get me(): Learner {
    if (!this.guest) throw new Error('An open route asked for the signed-in learner');
    return this.guest;
  }

  /** In which the learner reads the answer. */
  get language(): Language {
    return languageOf(this.headers['accept-language']);
  }

  /** A text that must be there. */
  text(name: string, longest = 2000): string {
    const text = this.typed(name, longest).trim();
    if (!text) throw invalid(`Please fill in ${label(name)}.`);
    return text;
  }

  /** The same with the spaces around it: they belong to a password. */
  typed(name: string, longest = 2000): string {
    const value = this.body[name];
    const text = typeof value === 'number' ? String(value) : value;
    if (typeof text !== 'string' || !text) throw invalid(`Please fill in ${label(name)}.`);
    if (text.length > longest) throw invalid(`${label(name)} is too long.`);
    return text;
  }

  /** A text that may be missing. */
  note(name: string, longest = 5000): string {
    const value = this.body[name];
    if (value === undefined || value === null) return '';
    if (typeof value !== 'string') throw invalid(`${label(name)} must be text.`);
    if (value.length > longest) throw invalid(`${label(name)} is too long.`);
    return value;
  }

  /** An id or another whole number of the body; ids also arrive as text. */
  whole(name: string): number {
    return wholeOf(this.body[name], name);
  }

  /** A whole number that may be missing. */
  maybeWhole(name: string): number | undefined {
    const value = this.body[name];
    return value === undefined || value === null || value === '' ? undefined : wholeOf(value, name);
  }

  /** The whole number in a path or query. */
  id(name = 'id'): number {
    return wholeOf(this.params[name] ?? this.query[name], name);
  }

  wholes(name: string): number[] {
    const value = this.body[name];
    if (!Array.isArray(value) || value.length > 500) throw invalid(`${label(name)} must be a list.`);
    return value.map((item) => wholeOf(item, name));
  }
}

const label = (name: string) => name.replaceAll('_', ' ');

function wholeOf(value: unknown, name: string): number {
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  if (typeof number !== 'number' || !Number.isSafeInteger(number))
    throw invalid(`${label(name)} must be a whole number.`);
  return number;
}
