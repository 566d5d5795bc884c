import type { InboxNotification } from '@/core/model/socialRecords';

import { formatTime } from './formatTime';

/** Fills one placeholder of a text. */
export interface TextParam {
  key: string;
  /** For the key "time": Unix seconds. */
  value: string | number;
  /** For the key "time": a date pattern. */
  format?: string;
}

export interface TextRun {
  text: string;
  isBold: boolean;
}

interface Piece {
  start: number;
  end: number;
  text: string;
}

const PLACEHOLDER = /__.+?__/g;

function valueOf({ key, value, format }: TextParam): string | undefined {
  const seconds = Number.parseInt(String(value), 10);
  return key === 'time' && format && Number.isFinite(seconds) ? formatTime(seconds, format) : undefined;
}

/** The placeholders that are filled. The first param belongs to the first placeholder, whatever the names say. */
function fillings(template: string, params: readonly TextParam[]): Piece[] {
  return [...template.matchAll(PLACEHOLDER)].flatMap(({ 0: name, index }, position) => {
    const param = params[position];
    const text = param && valueOf(param);
    return text === undefined ? [] : [{ start: index, end: index + name.length, text }];
  });
}

/** The template with its placeholders, each a name between two pairs of underscores, filled. */
export function replaceParams(template: string, params: readonly TextParam[] = []): string {
  return fillings(template, params).reduceRight(
    (text, { start, end, text: value }) => text.slice(0, start) + value + text.slice(end),
    template,
  );
}

/**
 * A notification's text, cut where its highlights begin and end. The texts come from outside and are never read as
 * markup, so the marks are kept beside them.
 */
export function highlightTexts(content: InboxNotification['content']): TextRun[] {
  const template = content.text_with_params || content.text || '';
  const highlights = content.highlights_params ?? content.highlights ?? [];
  const isBold = ({ start, end }: Omit<Piece, 'text'>) =>
    highlights.some(({ offset, length }) => offset < end && offset + length > start);

  const filled = fillings(template, content.params ?? []);
  const isInside = (cut: number) => filled.some(({ start, end }) => cut > start && cut < end);
  const cuts = [
    0,
    template.length,
    ...filled.flatMap(({ start, end }) => [start, end]),
    ...highlights.flatMap(({ offset, length }) => [offset, offset + length]).filter((cut) => !isInside(cut)),
  ].filter((cut) => cut >= 0 && cut <= template.length);

  const runs: TextRun[] = [];
  [...new Set(cuts)]
    .sort((one, other) => one - other)
    .forEach((end, index, all) => {
      const start = all[index - 1];
      if (start === undefined) return;
      const text = filled.find((piece) => piece.start === start)?.text ?? template.slice(start, end);
      const bold = isBold({ start, end });
      const last = runs.at(-1);
      if (last?.isBold === bold) last.text += text;
      else runs.push({ text, isBold: bold });
    });
  return runs;
}
