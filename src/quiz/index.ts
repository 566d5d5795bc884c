export { createQuiz } from './createQuiz';
