import { randomUUID } from 'node:crypto';

import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { QuizDetail, UserQuiz, UserQuizResult } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import { notFound } from '../http/refusal.ts';
import type { Routes } from '../http/routes.ts';
import { topicById, wordById } from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { quizOf } from '../library/quizzes.ts';
import { draw } from '../pictures/draw.ts';
import { picture, sized } from '../views/topicViews.ts';
import type { QuizAttempt } from '../world/learner.ts';

const SECONDS_A_QUESTION = 60;

/** A quiz has the id of the topic that it belongs to. */
function topicOfQuiz(id: number): Topic {
  const topic = topicById(id);
  if (!topic) throw notFound('This quiz does not exist.', ERROR_CODE.QUIZ_NOT_FOUND);
  return topic;
}

function create(call: Call): UserQuiz {
  const topic = topicOfQuiz(call.whole('quiz_id'));
  const questions = quizOf(topic);
  const attempt = { id: randomUUID(), quizId: topic.id, roomId: call.note('room_id'), answers: new Map() };
  call.me.quizzes.unshift(attempt);
  return { id: attempt.id, quiz_id: topic.id, duration: questions.length * SECONDS_A_QUESTION, questions };
}

function attemptOf(call: Call, id: string): QuizAttempt {
  const attempt = call.me.quizzes.find((item) => item.id === id);
  if (!attempt) throw notFound('This quiz does not exist.', ERROR_CODE.QUIZ_NOT_FOUND);
  return attempt;
}

function submit(call: Call) {
  const attempt = attemptOf(call, call.text('user_quiz_id'));
  const question = quizOf(topicOfQuiz(attempt.quizId)).find(
    ({ question_id }) => question_id === call.whole('question_id'),
  );
  if (!question) throw notFound('This question does not exist.', ERROR_CODE.QUIZ_QUESTION_NOT_FOUND);
  // The last answer counts: whoever never heard of the first one sends another.
  const [answer = 0] = call.wholes('user_answers');
  // The right answer has the id of the word that the question asks for.
  const correct = answer === question.question_id;
  attempt.answers.set(question.question_id, { answer, correct });
  return { is_correct: correct, answers_correct: [question.question_id] };
}

function result(call: Call): UserQuizResult {
  const attempt = attemptOf(call, call.params.id ?? '');
  const question_count = quizOf(topicOfQuiz(attempt.quizId)).length;
  const correct_count = [...attempt.answers.values()].filter(({ correct }) => correct).length;
  const share = correct_count / question_count;
  const encourage_text =
    share === 1
      ? 'Perfect! You know them all.'
      : share >= 0.6
        ? 'Well done! Keep going.'
        : 'Good start. Try it once more!';
  return { correct_count, question_count, encourage_text };
}

/** Some words can be drawn. */
function picturesOf(wordId: number): string[] {
  const word = wordById(wordId)?.word;
  return word && draw(`words/${word}.svg`) ? [sized('words', word)] : [];
}

/** By the id of the learner's attempt, or of the quiz itself: then its latest attempt counts. */
function detail(call: Call): QuizDetail {
  const id = call.params.id ?? '';
  const attempt = call.me.quizzes.find((item) => item.id === id || String(item.quizId) === id);
  const topic = topicOfQuiz(attempt?.quizId ?? Number(id));
  return {
    topic_image: picture('topics', topic.id),
    topic_title: topic.title,
    questions: quizOf(topic).map(({ question_id, title, answers }) => {
      const given = attempt?.answers.get(question_id);
      const chosen = answers.find((answer) => answer.id === given?.answer);
      return {
        title,
        thumb_images: picturesOf(question_id),
        is_correct: given?.correct ?? false,
        // The picture of a wrong answer shows what was mixed up.
        answers: chosen ? [{ ...chosen, thumb_image: given?.correct ? undefined : picturesOf(chosen.id)[0] }] : [],
      };
    }),
  };
}

export const quizRoutes: Routes = {
  'POST /v1.2/quiz': create,
  'POST /v1.2/quiz/start': (call) => void attemptOf(call, call.text('user_quiz_id')),
  'POST /v1.2/quiz/submit': submit,
  'GET /v1.2/quiz/:id': detail,
  'GET /v1.2/quiz/:id/result': result,
};
