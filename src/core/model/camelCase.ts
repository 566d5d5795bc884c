type CamelKey<Key extends string> = Key extends `${infer Head}_${infer Tail}`
  ? `${Head}${Capitalize<CamelKey<Tail>>}`
  : Key;

/** The type of a server record after `mapDataFromDto`. */
export type CamelCased<T> = T extends readonly (infer Item)[]
  ? CamelCased<Item>[]
  : T extends object
    ? { [Key in keyof T as Key extends string ? CamelKey<Key> : Key]: CamelCased<T[Key]> }
    : T;

/** A run of capitals is one word, up to the capital that begins the next. */
const WORDS = /[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g;

function camelKey(key: string): string {
  const letters = key.normalize('NFD').replace(/[\u0300-\u036f'’]/g, '');
  const words = (letters.match(WORDS) ?? []).map((word) => word.toLowerCase());
  return words.map((word, index) => (index ? word.charAt(0).toUpperCase() + word.slice(1) : word)).join('');
}

function isPlainRecord(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value) as unknown;
  return prototype === Object.prototype || prototype === null;
}

/** A copy whose keys are camel-cased at every depth. Values stay as they are. */
export function convertKeysToCamelCase(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(convertKeysToCamelCase);
  if (!isPlainRecord(value)) return value;
  const entries = Object.entries(value).map(([key, inner]) => [camelKey(key), convertKeysToCamelCase(inner)]);
  return Object.fromEntries(entries);
}

/** Community-room records pass from the service's form to the app's here; all other records keep the service's. */
export const mapDataFromDto = <T>(record: T): CamelCased<T> => convertKeysToCamelCase(record) as CamelCased<T>;
