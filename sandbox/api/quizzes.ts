import { randomUUID } from 'node:crypto';

import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { QuizDetail, QuizVerdict, UserQuiz, UserQuizResult } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import { notFound, Refusal } from '../http/refusal.ts';
import type { Routes } from '../http/routes.ts';
import { topicById } from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { quizOf, secondsFor } from '../library/quizzes.ts';
import { lessonOn, quizInfo } from '../views/topicButtons.ts';
import { picture } from '../views/topicViews.ts';
import type { QuizAttempt } from '../world/learner.ts';

/** A quiz has the id of the topic that it belongs to. */
function topicOfQuiz(id: number): Topic {
  const topic = topicById(id);
  if (!topic) throw notFound('This quiz does not exist.', ERROR_CODE.QUIZ_NOT_FOUND);
  return topic;
}

function create(call: Call): UserQuiz {
  const topic = topicOfQuiz(call.whole('quiz_id'));
  const { seconds, questions: most } = call.world.quizzes;
  const questions = quizOf(topic).slice(0, most);
  const roomId = call.note('room_id') || lessonOn(call.me, topic)?.roomId || '';
  const attempt: QuizAttempt = { id: randomUUID(), quizId: topic.id, roomId, questions, answers: new Map() };
  call.me.quizzes.unshift(attempt);
  return { id: attempt.id, quiz_id: topic.id, duration: seconds ?? secondsFor(topic), questions };
}

function attemptOf(call: Call, id: string): QuizAttempt {
  const attempt = call.me.quizzes.find((item) => item.id === id);
  if (!attempt) throw notFound('This quiz does not exist.', ERROR_CODE.QUIZ_NOT_FOUND);
  return attempt;
}

/** Until the quiz is handed in the last answer counts: who never heard of the first verdict may send another one. */
function submit(call: Call): QuizVerdict {
  const { questions, answers, isOver } = attemptOf(call, call.text('user_quiz_id'));
  const id = call.whole('question_id');
  if (!questions.some(({ question_id }) => question_id === id)) {
    throw notFound('This question does not exist.', ERROR_CODE.QUIZ_QUESTION_NOT_FOUND);
  }
  const [answer = 0] = call.wholes('user_answers');
  if (isOver && answers.get(id)?.answer !== answer) {
    throw new Refusal('This quiz is over.', ERROR_CODE.QUIZ_HAS_BEEN_DONE_BEFORE);
  }
  // The right answer has the id of its question.
  const correct = answer === id;
  answers.set(id, { answer, correct });
  return { is_correct: correct, answers_correct: [id] };
}

/** Whoever has answered something and asks for the result hands the quiz in. */
function result(call: Call): UserQuizResult {
  const attempt = attemptOf(call, call.params.id ?? '');
  if (attempt.answers.size > 0) attempt.isOver = true;
  const question_count = attempt.questions.length;
  const correct_count = [...attempt.answers.values()].filter(({ correct }) => correct).length;
  const share = correct_count / question_count;
  const encourage_text =
    share === 1
      ? 'Perfect! You know them all.'
      : share >= 0.6
        ? 'Well done! Keep going.'
        : 'Good start. Try it once more!';
  return { correct_count, question_count, encourage_text: call.say(encourage_text) };
}

/** By the id of the learner's attempt, or of the quiz itself: then the attempt is meant that counts. */
function detail(call: Call): QuizDetail {
  const id = call.params.id ?? '';
  const known = call.me.quizzes.find((item) => item.id === id);
  const topic = topicOfQuiz(known?.quizId ?? Number(id));
  const counting = quizInfo(call.me, topic)?.user_quiz_id;
  const attempt = known ?? call.me.quizzes.find((item) => item.id === counting);
  return {
    topic_image: picture('topics', topic.id),
    topic_title: topic.title,
    questions: (attempt?.questions ?? quizOf(topic)).map(({ question_id, title, images, thumb_images, answers }) => {
      const given = attempt?.answers.get(question_id);
      return {
        title,
        thumb_images: thumb_images ?? images,
        is_correct: given?.correct ?? false,
        answers: answers.filter((answer) => answer.id === given?.answer),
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
