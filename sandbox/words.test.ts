/*
 * Exercises the word book, the saved notes and the word recordings over HTTP against the sandbox
 * service. The tests of lists sign in through the shared app client first, because the answers
 * belong to the signed-in learner. Inside a test the order of calls matters: later expectations
 * rest on what earlier posts changed.
 */
import { expect, it } from 'vitest';

import type { SavedNotes } from '../src/core/model/socialRecords.ts';
import type { VocabularyWord } from '../src/core/model/topicRecords.ts';
import type { WordsOfTopic, WordTopic } from '../src/core/model/wordPracticeRecords.ts';
import { app, service } from './testService.ts';

const book = '/v1.2/vocabularies';
const list = async (name: string) => (await app.get<VocabularyWord[]>(`${book}/${name}`)).data;
const ids = async (name: string) => (await list(name)).map(({ id }) => id);

it('the words of a lesson are found by its entry, saved with its topic, and saved everywhere', async () => {
  await app.signIn('0900000006');
  expect(await list('current')).toEqual([]);
  const [entry] = (await app.get<WordTopic[]>(`${book}/topics`)).data;
  const { id, topic_id } = entry!;
  // The words are found by the entry's id; the id of its topic is another key and is refused here.
  expect((await app.get(`${book}/topics/${topic_id}`)).status).toBe(400);
  const words = async () => (await app.get<WordsOfTopic>(`${book}/topics/${id}`)).data.vocabularies;
  const [word] = await words();
  await app.post(`${book}/current/save`, { vocab_id: word?.id, topic_id });
  expect((await words()).filter(({ is_saved }) => is_saved)).toMatchObject([{ id: word?.id }]);
  expect((await app.get(`${book}/current/topic/${topic_id}`)).data).toEqual([word?.id]);

  await app.post(`${book}/remember/save`, { vocab_id: word?.id });
  expect(await ids('remember')).toEqual([word?.id]);
  await app.post(`${book}/current/delete`, { vocab_id: word?.id });
  // The word was put on the remember list and then deleted under current, so one delete has to
  // clear it from both lists.
  expect([await ids('current'), await ids('remember')]).toEqual([[], []]);
  expect((await words()).some(({ is_saved }) => is_saved)).toBe(false);
});

it('what a learner knew before the word book began can only be taken off the list', async () => {
  await app.signIn('0900000004');
  const known = (await list('remember')).find(({ topic_id }) => (topic_id as unknown) === '')!;
  // Such a word cannot be edited, while the delete below goes through.
  expect((await app.post(`${book}/current/update`, { vocab_id: known.id, vocabulary: 'a', meaning: 'b' })).status).toBe(
    400,
  );
  await app.post(`${book}/remember/delete`, { id: known.id });
  expect(await ids('remember')).not.toContain(known.id);
});

it('the cursor of the notes lies beside them, and leads through all of them', async () => {
  await app.signIn('0900000004');
  const found: number[] = [];
  let next = 'limit=10';
  // An empty cursor ends the loop. The bound of nine pages stops a cursor that never runs out; at
  // 10 notes a page, more than 20 notes need a third page.
  for (let page = 0; next && page < 9; page += 1) {
    const { data } = await app.get<SavedNotes>(`/v1.2/users/save-messages?${next}`);
    found.push(...data.data.map(({ id }) => id));
    next = data.meta.next;
  }
  expect(found.length).toBeGreaterThan(20);
  // Equal sizes mean that no note came on two pages.
  expect(new Set(found).size).toBe(found.length);
});

it('a word can be heard, and what cannot be said is no silent recording', async () => {
  const heard = await fetch(`${service.url}/sounds/delicious.wav`);
  expect(heard.headers.get('content-type')).toBe('audio/wav');
  const recording = Buffer.from(await heard.arrayBuffer());
  // A WAV header holds the sample rate at byte 24, and the samples follow its 44 bytes. The offset
  // counts from the start of the underlying ArrayBuffer, which Buffer.from shares here instead of
  // copying.
  const [rate, samples] = [recording.readUInt32LE(24), new Int16Array(recording.buffer, 44)];
  expect(samples.length / rate).toBeGreaterThan(0.5);
  expect(samples.length / rate).toBeLessThan(2);
  // Samples reach 32767 at most, so a peak above 5000 rules out silence.
  expect(Math.max(...samples)).toBeGreaterThan(5000);
  // A range includes both ends: 44-143 is 100 bytes, the same as subarray(44, 144).
  const part = await fetch(heard.url, { headers: { range: 'bytes=44-143' } });
  expect([part.status, Buffer.from(await part.arrayBuffer())]).toEqual([206, recording.subarray(44, 144)]);
  expect((await fetch(`${service.url}/sounds/%3F.wav`)).status).toBe(404);
});
