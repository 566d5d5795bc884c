import { v2 } from '../http';
import type { Id } from '../model/Id';
import type { VocabularyWord } from '../model/topicRecords';
import type { WordExam, WordExamResult, WordsOfTopic, WordTopic, WordVerdict } from '../model/wordPracticeRecords';
import { cursorParams } from './cursor';
import { path } from './path';

interface OwnWord {
  vocabulary: string;
  meaning: string;
}

export const vocabulary = {
  getVocabAll: (next?: string) => v2.get<VocabularyWord[]>('/vocabularies/current', cursorParams(next)),
  getVocabTopic: (next?: string) => v2.get<WordTopic[]>('/vocabularies/topics', cursorParams(next)),
  getVocabRemembered: (next?: string) => v2.get<VocabularyWord[]>('/vocabularies/remember', cursorParams(next)),
  getVocabUserByTopicId: (id: Id) => v2.get<WordsOfTopic>(path`/vocabularies/topics/${id}`),
  postVocabAll: (fields: OwnWord) => v2.post('/vocabularies/current/new', fields),
  postVocabSaved: (vocab_id: Id, topic_id: Id) => v2.post('/vocabularies/current/save', { vocab_id, topic_id }),
  postVocabUnSaved: (id: Id) => v2.post('/vocabularies/remember/delete', { id }),
  postDeleteVocab: (vocab_id: Id) => v2.post('/vocabularies/current/delete', { vocab_id }),
  postUpdateVocab: (fields: OwnWord & { vocab_id: Id }) => v2.post('/vocabularies/current/update', fields),
  /** The ids of those words of the topic that the learner has saved. */
  getRememberedVocabByTopic: (topicId: Id) => v2.get<number[]>(path`/vocabularies/current/topic/${topicId}`),
  getVocabQuestions: () => v2.post<WordExam>('/vocabularies/examinations'),
  rememberVocab: (vocab_id: Id) => v2.post('/vocabularies/remember/save', { vocab_id }),
  postAnswerForQuestion: (exam_id: Id, question_id: Id, answer_id: Id) =>
    v2.post<WordVerdict>('/vocabularies/examinations/answer', { exam_id, question_id, answer_id }),
  getExamResult: (examId: Id) => v2.get<WordExamResult>(path`/vocabularies/examinations/${examId}`),
};
