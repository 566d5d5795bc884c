import type { Id } from '../model/Id';

/** Written as one segment, so that no id can lead to another endpoint. */
function segment(id: Id): string {
  const text = String(id);
  if (text === '.' || text === '..') throw new Error(`Not an id: ${text}`);
  return encodeURIComponent(text);
}

/** path`/quiz/${id}` */
export const path = (texts: TemplateStringsArray, ...ids: Id[]): string =>
  texts.reduce((built, text, index) => built + segment(ids[index - 1] ?? '') + text);
