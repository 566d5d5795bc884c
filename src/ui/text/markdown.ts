export interface Span {
  text: string;
  isBold?: boolean;
  address?: string;
}

/** An escaped character, a bold run or a link. */
const MARK = /\\([\\*[\]])|\*\*(?=\S)((?:\\.|[^\\])+?)\*\*|\[((?:\\.|[^\]\\])+)\]\(([^()\s]+)\)/s;

function spansOf(source: string, look: Omit<Span, 'text'>): Span[] {
  const spans: Span[] = [];
  const add = (text: string) => {
    const last = spans.at(-1);
    if (last && !last.address && last.isBold === look.isBold) last.text += text;
    else if (text) spans.push({ ...look, text });
  };
  let rest = source;
  for (let match = MARK.exec(rest); match; match = MARK.exec(rest)) {
    const [whole, escaped, bold, label, address] = match;
    add(rest.slice(0, match.index));
    if (escaped) add(escaped);
    else if (bold) spans.push(...spansOf(bold, { ...look, isBold: true }));
    else if (label)
      spans.push({
        ...look,
        text: spansOf(label, {})
          .map(({ text }) => text)
          .join(''),
        address,
      });
    rest = rest.slice(match.index + whole.length);
  }
  add(rest);
  return spans;
}

/** The few marks that the app's texts use: paragraphs, line breaks, **bold** and [links](address). */
export const parseMarkdown = (source: string): Span[][] =>
  source
    .trim()
    .replace(/[ \t]*\n[ \t]*/g, '\n')
    .split(/\n{2,}/)
    .map((paragraph) => spansOf(paragraph, {}));

/** For what people typed: a name must not turn into a link. */
export const escapeMarkdown = (text: string): string => text.replace(/[\\*[\]]/g, '\\$&');
