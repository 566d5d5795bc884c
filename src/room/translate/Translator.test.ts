import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { api } from '@/core/api';

import { LANGUAGES, languageOf } from './languages';
import { Translator } from './Translator';

/** What the service was asked, and how each question is answered. */
let asked: { question: string; answer: (text: string) => Promise<void> }[] = [];

beforeEach(() => {
  vi.useFakeTimers();
  asked = [];
  vi.spyOn(api.common, 'googleTranslate').mockImplementation(
    (text, from, to) =>
      new Promise((done) => {
        const answer = async (translation: string) => {
          done(translation ? [translation] : []);
          await vi.advanceTimersByTimeAsync(0);
        };
        asked.push({ question: `${from}-${to} ${text}`, answer });
      }),
  );
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const pause = () => vi.advanceTimersByTime(500);
const questions = () => asked.map(({ question }) => question);
const shown = ({ state }: Translator) => {
  const { sourceLang, targetLang, inputText, outputText } = state.get();
  return [`${sourceLang?.code}-${targetLang?.code}`, inputText, outputText];
};

async function translated(text: string, translation: string): Promise<Translator> {
  const translator = new Translator('VN');
  translator.setInputText(text);
  pause();
  await asked.at(-1)!.answer(translation);
  return translator;
}

test.each([
  [undefined, 'vi-en'],
  ['PH', 'tl-en'],
  ['BT', 'undefined-en'],
  ['nowhere', 'undefined-en'],
])('a learner from %s starts with %s', (country, languages) => {
  expect(shown(new Translator(country))[0]).toBe(languages);
  expect(new Set(LANGUAGES.map(({ code }) => code)).size).toBe(134);
});

test('typing without a pause asks nothing; a pause asks once, and so does another language', async () => {
  const translator = new Translator('BT');
  for (const text of ['c', 'ca', 'cat ']) {
    translator.setInputText(text);
    vi.advanceTimersByTime(499);
  }
  expect(questions()).toEqual([]);
  pause();
  expect(questions()).toEqual(['en-en cat']);
  translator.setTargetLang(languageOf('fr')!);
  pause();
  expect(questions()).toEqual(['en-en cat', 'en-fr cat']);
});

test('a late translation neither replaces a newer one nor fills a cleared field', async () => {
  const translator = new Translator('VN');
  translator.setInputText('mèo');
  pause();
  translator.setInputText('chó');
  pause();
  await asked[1]!.answer('dog');
  await asked[0]!.answer('cat');
  expect(shown(translator)).toEqual(['vi-en', 'chó', 'dog']);

  translator.setInputText('cá');
  pause();
  translator.setInputText('');
  await asked[2]!.answer('fish');
  expect(shown(translator)).toEqual(['vi-en', '', '']);
});

test('swapped, the translation becomes the text, and swapped back everything is as before', async () => {
  const translator = await translated('mèo', 'cat');
  translator.swap();
  expect(shown(translator)).toEqual(['en-vi', 'cat', 'mèo']);
  translator.swap();
  expect(shown(translator)).toEqual(['vi-en', 'mèo', 'cat']);
  pause();
  expect(questions()).toEqual(['vi-en mèo', 'vi-en mèo']);
});

test('swapping keeps a text that has no translation yet', async () => {
  const translator = await translated('mèo', 'cat');
  translator.setInputText('mèo con');
  translator.swap();
  expect(shown(translator)).toEqual(['en-vi', 'mèo con', '']);

  const unreached = await translated('mèo', '');
  unreached.swap();
  expect(shown(unreached)).toEqual(['en-vi', 'mèo', '']);
});
