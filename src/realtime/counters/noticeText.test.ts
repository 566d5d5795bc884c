import { describe, expect, it } from 'vitest';

import { highlightTexts, replaceParams } from './noticeText';
import { pushNotice } from './pushNotice';

const at = (hours: number, minutes: number) => Math.floor(new Date(2026, 4, 9, hours, minutes).getTime() / 1000);
const time = (hours: number, format = 'HH:mm') => ({ key: 'time', value: String(at(hours, 5)), format });

const marked = (content: Parameters<typeof highlightTexts>[0]) =>
  highlightTexts(content)
    .map(({ text, isBold }) => (isBold ? `<${text}>` : text))
    .join('');

describe('placeholders', () => {
  it.each([
    ['Class at __time__', [time(18)], 'Class at 18:05'],
    ['__time__ to __time__', [time(18), time(19)], '18:05 to 19:05'],
    [
      '__name__ at __time__',
      [{ key: 'name', value: 'An' }, time(9, 'h:mm A, dddd D MMMM YYYY')],
      '__name__ at 9:05 AM, Saturday 9 May 2026',
    ],
    ['__time__ or __time__', [{ key: 'time', value: 'soon', format: 'HH:mm' }], '__time__ or __time__'],
  ])('%s', (template, params, text) => expect(replaceParams(template, params)).toBe(text));
});

describe('highlights', () => {
  it.each([
    [
      'the word at the offset, not an earlier one like it',
      { text: 'An met An', highlights: [{ offset: 7, length: 2 }] },
      'An met <An>',
    ],
    [
      'several words, listed in any order',
      {
        text: 'one two three',
        highlights: [
          { offset: 0, length: 3 },
          { offset: 8, length: 99 },
        ],
      },
      '<one> two <three>',
    ],
    [
      'a filled placeholder',
      {
        text: 'x',
        text_with_params: 'Class at __time__ today',
        highlights_params: [{ offset: 9, length: 8 }],
        params: [time(18)],
      },
      'Class at <18:05> today',
    ],
    [
      'nothing for an empty list of its own',
      { text: 'one', highlights: [{ offset: 0, length: 3 }], highlights_params: [] },
      'one',
    ],
    ['markup as plain text', { text: '**[An](javascript:x)**' }, '**[An](javascript:x)**'],
  ])('mark %s', (_what, content, text) => expect(marked(content)).toBe(text));
});

describe('a push', () => {
  const template = { title: 'Class', body: 'Soon', body_with_params: 'At __time__' };
  it.each([
    ['fills its template', { data: { ...template, params: JSON.stringify([time(18)]) } }, 'At 18:05'],
    ['shows its plain text without params', { data: template }, 'Soon'],
    ['shows its plain text with broken params', { data: { ...template, params: '[{' } }, 'Soon'],
    ['shows its plain text with other params', { data: { ...template, params: '[null]' } }, 'Soon'],
    ['falls back to its notification block', { data: {}, notification: { body: 'Hello' } }, 'Hello'],
  ])('%s', (_what, message, text) => expect(pushNotice(message).text).toBe(text));
});
