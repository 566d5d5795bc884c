import { v2 } from '../http';
import type { Id } from '../model/Id';
import { VocabularyWord } from '../model/topicRecords';
import { WordExam, WordExamResult, WordsOfTopic, WordTopic, WordVerdict } from '../model/wordPracticeRecords';
import { cursorParams } from './cursor';
import { path } from './path';

export interface OwnWord {
  vocabulary: string;
  meaning: string;
}

export const vocabulary = {
  getVocabAll: (next?: string) => v2.get('/vocabularies/current', cursorParams(next), [VocabularyWord]),
  getVocabTopic: (next?: string) => v2.get('/vocabularies/topics', cursorParams(next), [WordTopic]),
  getVocabRemembered: (next?: string) => v2.get('/vocabularies/remember', cursorParams(next), [VocabularyWord]),
  getVocabUserByTopicId: (id: Id) => v2.get(path`/vocabularies/topics/${id}`, {}, WordsOfTopic),
  postVocabAll: (fields: OwnWord) => v2.post('/vocabularies/current/new', fields),
  postVocabSaved: (vocab_id: Id, topic_id: Id) => v2.post('/vocabularies/current/save', { vocab_id, topic_id }),
  postVocabUnSaved: (id: Id) => v2.post('/vocabularies/remember/delete', { id }),
  postDeleteVocab: (vocab_id: Id) => v2.post('/vocabularies/current/delete', { vocab_id }),
  postUpdateVocab: (fields: OwnWord & { vocab_id: Id }) => v2.post('/vocabularies/current/update', fields),
  /** The ids of those words of the topic that the learner has saved. */
  getRememberedVocabByTopic: (topicId: Id) => v2.get(path`/vocabularies/current/topic/${topicId}`, {}, [0]),
  getVocabQuestions: () => v2.inquire('/vocabularies/examinations', undefined, WordExam),
  rememberVocab: (vocab_id: Id) => v2.post('/vocabularies/remember/save', { vocab_id }),
  postAnswerForQuestion: (exam_id: Id, question_id: Id, answer_id: Id) =>
    v2.post('/vocabularies/examinations/answer', { exam_id, question_id, answer_id }, WordVerdict),
  getExamResult: (examId: Id) => v2.get(path`/vocabularies/examinations/${examId}`, {}, WordExamResult),
};
