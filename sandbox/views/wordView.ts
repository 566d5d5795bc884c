import { recordingOf } from '../http/recordings.ts';
import type { Word } from '../library/library.ts';
import { EMBLEMS } from '../pictures/emblems.ts';

/** A word as lessons and word books show it. Not every word can be drawn. */
export const wordView = ({ id, word, sound, vietnamese, meaning, example }: Word) => ({
  id,
  vocabulary: word,
  pronunciation: sound,
  audio: recordingOf(word),
  ...(EMBLEMS.words?.[word] && { image: `/images/words/${word}.svg` }),
  meaning: vietnamese,
  english_meaning: `${meaning}\n- ${example}`,
});
