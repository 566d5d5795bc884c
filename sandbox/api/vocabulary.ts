/*
 * Keeps the learner's word book and lets the learner practise from it. Words live in `me.words`,
 * newest first, and `me.remembered` holds the same objects, so an edit shows in both lists and a
 * removal has to clear both. Practices are kept in `world.exams`: one is created from the saved
 * words, answers are then collected in its map, and the result is counted from that map on
 * request. Lookups go through the caller's own words, lessons and practices, so ids of other
 * learners are refused as not found.
 */
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { WordExam, WordExamResult, WordTopic, WordVerdict } from '../../src/core/model/wordPracticeRecords.ts';
import type { Call } from '../http/call.ts';
import { paged } from '../http/paged.ts';
import { notFound, Refusal } from '../http/refusal.ts';
import { said } from '../http/reply.ts';
import type { Routes } from '../http/routes.ts';
import { topicById, wordById } from '../library/library.ts';
import { lessonsByTopic } from '../views/topicButtons.ts';
import { examQuestions, LEAST_WORDS } from '../world/examQuestions.ts';
import type { Exam, SavedWord } from '../world/learner.ts';
import { ownWord, savedWord } from '../world/wordBook.ts';
import { findTopic } from './topics.ts';

const page = (call: Call, words: SavedWord[]) => paged(call, words, 20, ({ id }) => id);
const missing = () => notFound('This word is not in your word book.', ERROR_CODE.VOCABULARY_NOT_FOUND);

/**
 * Returns the stored object and not a copy; the update route relies on this to change the word in
 * place.
 */
function saved(call: Call, id = call.whole('vocab_id')): SavedWord {
  const word = call.me.words.find((item) => item.id === id);
  if (!word) throw missing();
  return word;
}

function addOwn(call: Call) {
  const word = ownWord(call.world.newId(), call.text('vocabulary', 200), call.text('meaning', 1000));
  call.me.words.unshift(word);
  return said('The word is in your word book now.', word);
}

function save(call: Call) {
  const word = wordById(call.whole('vocab_id'));
  // The word must belong to the topic that was sent with it; a mismatch is refused like an unknown
  // word.
  if (!word || word.topicId !== call.whole('topic_id')) {
    throw notFound('This topic has no such word.', ERROR_CODE.VOCABULARY_NOT_FOUND);
  }
  // Saving a word again adds no second entry, yet gets the same friendly reply.
  if (!call.me.words.some(({ id }) => id === word.id)) call.me.words.unshift(savedWord(word));
  return said('The word is in your word book now.');
}

/** Tells whether it was a remembered word. */
function forget({ me }: Call, id: number): boolean {
  const known = me.remembered;
  // The filter builds a new list, so `known` keeps the old length for the comparison: 3 before and
  // 2 after means the word was there, 3 and 3 that it was not.
  me.remembered = known.filter((word) => word.id !== id);
  return me.remembered.length < known.length;
}

function remember({ me }: Call, word: SavedWord): void {
  // `includes` compares objects, not ids, so `word` must be the very entry from the word book, as
  // `saved` returns it.
  if (!me.remembered.includes(word)) me.remembered.unshift(word);
}

function remove(call: Call) {
  const { id } = saved(call);
  call.me.words = call.me.words.filter((word) => word.id !== id);
  // The result is ignored, as a word may be removed without ever having been remembered.
  forget(call, id);
  return said('The word has been removed.');
}

/** The topics of the learner's lessons. An entry has the id of the newest lesson on its topic. */
const topicEntries = ({ me }: Call): WordTopic[] =>
  lessonsByTopic(me).map(({ id, topicId }) => ({ id, topic_id: topicId, title: topicById(topicId)?.title ?? '' }));

/**
 * The id in the path is that of a lesson, as topicEntries hands it out, while the id in the reply
 * is the topic's.
 */
function wordsOfEntry(call: Call) {
  const lesson = call.me.lessons.find(({ id }) => id === call.id());
  if (!lesson) throw notFound('You had no lesson on this topic.', ERROR_CODE.TOPIC_NOT_FOUND);
  const { id, title, words } = findTopic(lesson.topicId);
  const vocabularies = words.map((word) => ({
    ...savedWord(word),
    is_saved: call.me.words.some((item) => item.id === word.id),
  }));
  return { id, title, vocabularies };
}

/** A practice of the learner's own words; the right option of a question has the id of its word. */
function examine(call: Call): WordExam {
  const { me, world } = call;
  if (me.words.length < LEAST_WORDS) {
    throw new Refusal(`Save at least ${LEAST_WORDS} words to practise them.`, ERROR_CODE.NOT_ENOUGH_VOCABULARY);
  }
  // Counted before the new practice is stored, so a learner's first one gets 0.
  const earlier = [...world.exams.values()].filter(({ learnerId }) => learnerId === me.record.id).length;
  const questions = examQuestions(me.words, earlier);
  const exam_id = world.newId();
  // Question ids are word ids, so the ids alone are enough to judge answers later.
  world.exams.set(exam_id, { learnerId: me.record.id, questions: questions.map(({ id }) => id), answers: new Map() });
  return { exam_id, questions };
}

function examOf(call: Call, id: number): Exam {
  const exam = call.world.exams.get(id);
  // One comparison covers both cases: without an exam the left side is undefined, which differs
  // from the learner's id too.
  if (exam?.learnerId !== call.me.record.id) throw notFound('This practice does not exist.', ERROR_CODE.EXAM_NOT_EXIST);
  return exam;
}

/** An answer that is sent again, because the verdict was lost, counts in place of the first one. */
function answer(call: Call): WordVerdict {
  const exam_id = call.whole('exam_id');
  const { questions, answers } = examOf(call, exam_id);
  const id = call.whole('question_id');
  if (!questions.includes(id)) throw notFound('This question does not exist.', ERROR_CODE.QUESTION_NOT_EXIST);
  // Setting a key again replaces its value and leaves the size alone. With 5 questions, a repeated
  // answer does not bring the end nearer; the practice is finished at 5 different ones.
  answers.set(id, call.whole('answer_id'));
  return { exam_id, correct_answer: id, is_finished: answers.size === questions.length };
}

function examResult(call: Call): WordExamResult {
  const { answers } = examOf(call, call.id());
  // An answer is right when the chosen option has the id of the question. Unanswered questions
  // count nowhere: 7 answers with 5 right give 5 and 2, even if 10 were asked.
  const correct_count = [...answers].filter(([question, chosen]) => question === chosen).length;
  return { correct_count, wrong_count: answers.size - correct_count };
}

export const vocabularyRoutes: Routes = {
  'GET /v1.2/vocabularies/current': (call) => page(call, call.me.words),
  'GET /v1.2/vocabularies/remember': (call) => page(call, call.me.remembered),
  'GET /v1.2/vocabularies/topics': (call) => paged(call, topicEntries(call), 20, ({ id }) => id),
  'GET /v1.2/vocabularies/topics/:id': wordsOfEntry,
  'GET /v1.2/vocabularies/current/topic/:id': (call) =>
    call.me.words.filter(({ topic_id }) => topic_id === findTopic(call.id()).id).map(({ id }) => id),
  'POST /v1.2/vocabularies/current/new': addOwn,
  'POST /v1.2/vocabularies/current/save': save,
  'POST /v1.2/vocabularies/current/delete': remove,
  'POST /v1.2/vocabularies/current/update': (call) => {
    const word = saved(call);
    // Both texts are read before the word is touched, so a refusal of the meaning does not leave a
    // half-changed entry.
    Object.assign(word, { vocabulary: call.text('vocabulary', 200), meaning: call.text('meaning', 1000) });
    return said('The word has been changed.', word);
  },
  'POST /v1.2/vocabularies/remember/save': (call) => remember(call, saved(call)),
  'POST /v1.2/vocabularies/remember/delete': (call) => {
    // This route names the word by `id`, not `vocab_id`, and only takes it off the remembered
    // list; it stays in the word book.
    if (!forget(call, call.whole('id'))) throw missing();
  },
  'POST /v1.2/vocabularies/examinations': examine,
  'POST /v1.2/vocabularies/examinations/answer': answer,
  'GET /v1.2/vocabularies/examinations/:id': examResult,
};
