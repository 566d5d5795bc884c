import type { QuizAnswer, QuizQuestion } from '../../src/core/model/records.ts';
import { recordingOf } from '../http/recordings.ts';
import { EMBLEMS } from '../pictures/emblems.ts';
import type { Topic, Word } from './library.ts';

const isDrawn = ({ word }: Word) => EMBLEMS.words?.[word] !== undefined;
const pictureOf = ({ word }: Word) => `/images/words/${word}.svg`;
const thumbOf = ({ word }: Word) => `/images/words/${word}/_width_x_height_.svg`;

/** The word among others, at a place that nobody can foresee. */
function among(words: Word[], word: Word, at: number, count: number): Word[] {
  const others = words.filter((item) => item !== word);
  const wrong = others.map((_, step) => others[(at * 2 + step) % others.length] ?? word).slice(0, count - 1);
  return wrong.toSpliced((word.topicId + at * 2) % (wrong.length + 1), 0, word);
}

const written = ({ id, word }: Word): QuizAnswer => ({ id, title: word });
const readOut = (word: Word): QuizAnswer => ({ ...written(word), sound: recordingOf(word.word) });

type Ask = (word: Word, words: Word[], at: number) => Omit<QuizQuestion, 'question_id'> | undefined;

const byMeaning: Ask = (word, words, at) => {
  const title = `Which word means "${word.meaning}"?`;
  return { title, sound: recordingOf(title), layout: 1, images: [], answers: among(words, word, at, 3).map(readOut) };
};

const byPicture: Ask = (word, words, at) => {
  if (!isDrawn(word)) return undefined;
  const title = 'Which word goes with this picture?';
  const pictures = { images: [pictureOf(word)], thumb_images: [thumbOf(word)] };
  return { title, sound: recordingOf(title), layout: 1, ...pictures, answers: among(words, word, at, 3).map(readOut) };
};

const amongPictures: Ask = (word, words, at) => {
  const drawn = words.filter(isDrawn);
  if (!isDrawn(word) || drawn.length < 3) return undefined;
  const title = `Which picture shows "${word.meaning}"?`;
  const answers = among(drawn, word, at, 4).map((choice, place) => ({
    // Nobody has read out the last ones.
    ...(place < 2 ? readOut(choice) : written(choice)),
    image: pictureOf(choice),
    thumb_image: thumbOf(choice),
  }));
  return { title, sound: recordingOf(title), layout: 2, images: [], answers };
};

const withoutPicture: Ask = (word, words, at) => {
  const choices = among([word, ...words.filter(isDrawn)], word, at, 4);
  if (choices.length < 3) return undefined;
  const images = choices.filter((choice) => choice !== word).map(pictureOf);
  return { title: 'Which word has no picture here?', layout: 1, images, answers: choices.map(written) };
};

const byEar: Ask = (word, words, at) => ({
  title: 'Listen. Which word do you hear?',
  sound: recordingOf(word.word),
  layout: 1,
  images: [],
  answers: among(words, word, at, 4).map(written),
});

const KINDS = [byMeaning, byPicture, amongPictures, withoutPicture, byEar];

/**
 * A topic's homework: one question of each kind, the same for everybody. Questions and answers carry the ids of the
 * words, so the right answer has the id of its question.
 */
export const quizOf = ({ words }: Topic): QuizQuestion[] =>
  words.slice(0, KINDS.length).flatMap((word, at) => {
    const question = KINDS[at]?.(word, words, at) ?? byMeaning(word, words, at);
    return question ? [{ question_id: word.id, ...question }] : [];
  });

/** For Minh's newest homework time is short: from the tenth second on, the last three minutes run. */
export const secondsFor = ({ id }: Topic) => (id === 33 ? 190 : 300);
