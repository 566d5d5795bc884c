import type { QuizQuestion } from '@/core/model/quizRecords';

/** The small ones stand for all others, even if there are none of them. */
export const questionPictures = ({ thumb_images, images }: Pick<QuizQuestion, 'thumb_images' | 'images'>): string[] =>
  (thumb_images ?? images).filter(Boolean);
