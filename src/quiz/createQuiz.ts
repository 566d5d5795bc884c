import { api } from '@/core/api';
import { write } from '@/core/write';

/** Has the service put a lesson's quiz together. */
export const createQuiz = write(api.quiz.create, 'tell');
