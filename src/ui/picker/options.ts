import type { IconName } from '../icons';

export interface Option<Value> {
  value: Value;
  label: string;
  /** Tells apart options with the same value. */
  key?: string;
  icon?: IconName;
  /** The country whose flag stands before the label. */
  flag?: string;
  /** Stands at the end of the row. */
  detail?: string;
  /** What else a search finds it by. */
  keywords?: string;
  /** Options with the same one stand together under it. */
  section?: string;
  testID?: string;
}

export const keyOf = <Value>({ key, value }: Option<Value>): string => key ?? String(value);

/** Without marks above and below the letters: whoever has no such keys finds "Việt Nam", too. */
const plain = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/đ/gi, 'd')
    .toLowerCase();

export const found = <Value>(options: readonly Option<Value>[], search: string): readonly Option<Value>[] =>
  options.filter(({ label, detail, keywords }) =>
    [label, detail, keywords].some((text) => text !== undefined && plain(text).includes(plain(search))),
  );
