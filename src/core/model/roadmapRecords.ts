import { type Filled, maybe, must, orNull } from './blank';
import type { EFavoriteStatus, QuizStatus } from './enums';
import { TopicActionButton, TopicItem } from './topicRecords';

export const LearningObjective = {
  content: '',
  /** 1 open, 2 reached. */
  status: 0,
  /** Position of the topic that teaches it, from 0. */
  topic_index: 0,
};
export type LearningObjective = Filled<typeof LearningObjective>;

export const RoadmapStage = {
  stage: 0,
  name: '',
  objective_completed_count: 0,
  learning_objectives: [LearningObjective],
};
export type RoadmapStage = Filled<typeof RoadmapStage>;

export const ScheduleRegistration = {
  id: 0,
  start_at: 0,
  end_at: 0,
  moderator_name: '',
  moderator_avatar: '',
  room_id: maybe(''),
  buttons: [TopicActionButton],
};
export type ScheduleRegistration = Filled<typeof ScheduleRegistration>;

export const RoadmapTopic = {
  topic_id: 0,
  topic_hashtag_id: 0,
  stage: 0,
  title: '',
  thumb: '',
  image: '',
  square_image: '',
  room_id: maybe(''),
  room_info: maybe({ moderator_id: 0, moderator_relation_status: 0 as EFavoriteStatus }),
  /** Empty for a topic above the learner's level. */
  dropdown_buttons: maybe([TopicActionButton]),
  topic_schedule_registrations: [ScheduleRegistration],
  quiz_status: maybe(0 as QuizStatus),
  quiz_id: maybe(0),
};
export type RoadmapTopic = Filled<typeof RoadmapTopic>;

const SkipLevelInfo = {
  topic: maybe(TopicItem),
  topic_id: maybe(0),
  topic_hashtag_id: 0,
  hashtag_id: 0,
  roadmap_id: maybe(0),
};

export const NextRoadmap = {
  /** Absent while the next course is not open yet. */
  roadmap_id: maybe(0),
  level: 0,
  name: '',
  objectives: [''],
  image: '',
};
export type NextRoadmap = Filled<typeof NextRoadmap>;

export const RoadmapInfo = {
  id: 0,
  roadmap_id: maybe(0),
  title: '',
  hashtag_id: 0,
  /** Position in `topics` of the current one, from 0. */
  current_step: 0,
  stages: [RoadmapStage],
  topics: [RoadmapTopic],
  skip_level_info: maybe(SkipLevelInfo),
  next_roadmap: maybe(NextRoadmap),
};
export type RoadmapInfo = Filled<typeof RoadmapInfo>;

export const RoadmapCourse = {
  id: must(0),
  title: '',
  image: '',
  user_level: 0,
  topic_count: maybe(0),
  /** Present, though it may be null, only in the course that the learner studies. */
  topic_current: maybe(orNull(0)),
  /** 2 marks the Cambridge course. */
  type: 0,
};
export type RoadmapCourse = Filled<typeof RoadmapCourse>;

export const LevelRoadmap = {
  level: must(0),
  name: '',
  short_name: '',
  star: 0,
  image: '',
  animation: '',
  objectives: [''],
  tooltip: maybe(''),
  /** 1 means not open yet. */
  status: 0,
};
export type LevelRoadmap = Filled<typeof LevelRoadmap>;
