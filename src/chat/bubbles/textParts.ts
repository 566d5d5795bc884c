import { regexPhoneNumber, regextEmail } from '@/core/text';

interface TextPart {
  text: string;
  /** Where a press on it leads. */
  address?: string;
}

/** "www." and "https://" alone are words, and so is "awww.so.cute". */
const WEB = /(?:https?:\/\/[^\s/.,<>"]|(?<!\w)www\.[^\s/.,<>"]+\.[^\s/.,<>"])[^\s<>"]*/gi;

const SENTENCE_MARKS = '.,;:!?\'"*…”’»';
const BRACKETS: Partial<Record<string, string>> = { ')': '(', ']': '[', '}': '{' };

/** The address without what belongs to the sentence around it: "(see www.tavo.example/a_(b))." */
function withoutSentence(found: string): string {
  const open = new Map<string, number>();
  for (const letter of found) open.set(letter, (open.get(letter) ?? 0) + 1);
  let end = found.length;
  for (; end > 0; end--) {
    const last = found.charAt(end - 1);
    const opening = BRACKETS[last];
    if (opening) {
      const closing = open.get(last) ?? 0;
      if (closing <= (open.get(opening) ?? 0)) break;
      open.set(last, closing - 1);
    } else if (!SENTENCE_MARKS.includes(last)) break;
  }
  return found.slice(0, end);
}

/** A message in pieces. Web addresses are found anywhere, phone numbers and e-mail addresses only as the whole text. */
export function textParts(text: string): TextPart[] {
  if (regexPhoneNumber.test(text)) return [{ text, address: `tel:${text}` }];
  if (text.search(regextEmail) === 0) return [{ text, address: `mailto:${text}` }];
  const parts: TextPart[] = [];
  let at = 0;
  for (const match of text.matchAll(WEB)) {
    const found = withoutSentence(match[0]);
    if (match.index > at) parts.push({ text: text.slice(at, match.index) });
    parts.push({ text: found, address: /^http/i.test(found) ? found : `https://${found}` });
    at = match.index + found.length;
  }
  if (at < text.length) parts.push({ text: text.slice(at) });
  return parts;
}
