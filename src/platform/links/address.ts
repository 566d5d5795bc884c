const OUTSIDE = /^(https?:\/\/|mailto:|tel:)/i;
const INSIDE = /^https?:\/\//i;

/** What the system may open: anything else could start a program or a script. */
export const isOutsideAddress = (address: string): boolean => OUTSIDE.test(address);

/** What a page inside the app may show. */
export const isWebAddress = (address: string): boolean => INSIDE.test(address) && parse(address) !== undefined;

/** Where a web page comes from. */
export const hostOf = (address: string): string => /^https?:\/\/([^/?#]+)/i.exec(address)?.[1] ?? '';

const SECRET_NAME = /token|jwt|secret|password|session|auth|signature|api_?key/i;
/** Long, unbroken and with a digit, as no readable value is. */
const SECRET_VALUE = /^(?=.*\d)[\w.~+/=-]{32,}$/;

const hides = (query: URLSearchParams): boolean =>
  [...query].some(([name, value]) => SECRET_NAME.test(name) || SECRET_VALUE.test(value));

function parse(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/** The address as a person may see and photograph it: without what would let somebody else in. */
export function shownAddress(address: string): string {
  const url = parse(address);
  if (!url) return address;
  const kept = [...url.searchParams].filter(([name, value]) => !hides(new URLSearchParams([[name, value]])));
  const query = kept.length ? `?${new URLSearchParams(kept)}` : '';
  const fragment = hides(new URLSearchParams(url.hash.slice(1))) ? '' : url.hash;
  return `${url.protocol}//${url.host}${url.pathname}${query}${fragment}`;
}
