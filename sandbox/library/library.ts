import { TopicType, UserLevel } from '../../src/core/model/enums.ts';
import { FREE_TOPIC_TEXTS } from './freeTopicTexts.ts';
import { TOPIC_TEXTS } from './topicTexts.ts';
import { WORD_TEXTS } from './wordTexts.ts';

export interface Word {
  id: number;
  word: string;
  sound: string;
  vietnamese: string;
  meaning: string;
  example: string;
  topicId: number;
}

export interface Question {
  id: number;
  text: string;
  answers: string[];
}

export interface Topic {
  id: number;
  hashtagId: number;
  level: number;
  type: number;
  title: string;
  about: string;
  objective: string;
  questions: Question[];
  words: Word[];
}

export interface Tag {
  id: number;
  code: string;
  name: string;
}

/** The levels that have a course of their own, lowest first. */
export const COURSE_LEVELS = [
  UserLevel.BEGINNER,
  UserLevel.ELEMENTARY,
  UserLevel.PREINTERMEDIATE,
  UserLevel.INTERMEDIATE,
  UserLevel.UPPERINTERMEDIATE,
  UserLevel.ADVANCED,
] as const;

const { BEGINNER, ELEMENTARY, PREINTERMEDIATE, INTERMEDIATE, UPPERINTERMEDIATE, ADVANCED } = UserLevel;
const LINE_LEVELS = [BEGINNER, ELEMENTARY, PREINTERMEDIATE, INTERMEDIATE, ADVANCED];

const lines = (text: string) => text.trim().split('\n');
const cells = (line: string) => line.split('|').map((cell) => cell.trim());

/** The topic of the lesson that finds a learner's level; configured under TOPIC_TEMP_TEST_ID. */
export const TEST_TOPIC_ID = 1;

/** Topics outside the courses are numbered on from here. */
const FIRST_FREE = 101;

export const TAGS: Tag[] = Object.keys({ ...TOPIC_TEXTS, ...FREE_TOPIC_TEXTS }).map((code, at) => ({
  id: at + 1,
  code,
  name: code.replace(/(?<=[a-z])(?=[A-Z])/g, ' '),
}));

const wordsOf = (code: string, topicId: number): Word[] =>
  lines(WORD_TEXTS[code] ?? '').map((line, at) => {
    const [word = '', sound = '', vietnamese = '', meaning = '', example = ''] = cells(line);
    return { id: topicId * 100 + at + 1, word, sound: `/${sound}/`, vietnamese, meaning, example, topicId };
  });

/** Where the other courses take nothing of a hashtag, its fourth topic is something to argue about. */
const isDebate = ({ code }: Tag, at: number) => at === 3 && !(code in TOPIC_TEXTS);

/** `at` is the place among its hashtag's topics. */
function readTopic(id: number, tag: Tag, line: string, at: number): Topic {
  const [title = '', about = '', objective = '', ...questions] = cells(line);
  return {
    id,
    hashtagId: tag.id,
    level: isDebate(tag, at) ? UPPERINTERMEDIATE : (LINE_LEVELS[at % LINE_LEVELS.length] ?? BEGINNER),
    type: (tag.id + at) % 3 === 0 ? TopicType.DISCUSSION : TopicType.SLIDE,
    title,
    about,
    objective,
    questions: questions.map((question, index) => {
      const [text = '', ...answers] = question.split('/').map((part) => part.trim());
      return { id: id * 10 + index + 1, text, answers };
    }),
    words: wordsOf(tag.code, id),
  };
}

const testTopic: Topic = {
  id: TEST_TOPIC_ID,
  hashtagId: 1,
  level: UserLevel.TEST,
  type: TopicType.SLIDE,
  title: 'Find your level',
  about: 'A relaxed talk about you. Afterwards your teacher tells you where to start.',
  objective: 'Know your level and your next step',
  questions: [
    { id: 11, text: 'Can you tell me about yourself?', answers: ['I live in Hanoi and I like cooking.'] },
    { id: 12, text: 'Why are you learning English?', answers: ['I need it for my work.', 'I want to travel.'] },
  ],
  words: wordsOf('People', TEST_TOPIC_ID),
};

const textsOf = (texts: Record<string, string>) =>
  TAGS.flatMap((tag) => lines(texts[tag.code] ?? '').flatMap((line, at) => (line ? [{ tag, line, at }] : [])));

const courseTopics = textsOf(TOPIC_TEXTS).map(({ tag, line, at }) => readTopic(tag.id * 10 + at + 1, tag, line, at));
const freeTopics = textsOf(FREE_TOPIC_TEXTS).map(({ tag, line, at }, index) =>
  readTopic(FIRST_FREE + index, tag, line, at),
);

export const TOPICS: Topic[] = [testTopic, ...courseTopics, ...freeTopics];

const topicsById = new Map(TOPICS.map((topic) => [topic.id, topic]));
export const topicById = (id: number) => topicsById.get(id);
export const tagById = (id: number) => TAGS.find((tag) => tag.id === id);
export const topicsOfTag = (id: number) =>
  TOPICS.filter((topic) => topic.hashtagId === id && topic.id !== TEST_TOPIC_ID);
/** Whether a topic belongs to none of the courses that everybody begins with. */
export const isFree = ({ id }: Topic) => id >= FIRST_FREE;
/** What the course of a level goes through. */
export const topicsOfLevel = (level: number) =>
  (level === UPPERINTERMEDIATE ? freeTopics : courseTopics).filter((topic) => topic.level === level);

/** The number that names a topic within its hashtag. */
export const entryOf = (topic: Topic) => topic.hashtagId * 1000 + topic.id;
export const topicOfEntry = (entry: number) => topicById(entry % 1000);
export const wordById = (id: number) => topicById(Math.floor(id / 100))?.words.find((word) => word.id === id);

/** Learners between two courses study the lower one. */
export const courseLevel = (level: number): number =>
  COURSE_LEVELS.findLast((courseLevelId) => courseLevelId <= level) ?? UserLevel.BEGINNER;
