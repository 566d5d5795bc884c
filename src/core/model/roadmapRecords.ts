import type { EFavoriteStatus, QuizStatus } from './enums';
import type { TopicActionButton, TopicItem } from './topicRecords';

export interface LearningObjective {
  content: string;
  /** 1 open, 2 reached. */
  status: number;
  /** Position of the topic that teaches it, from 0. */
  topic_index: number;
}

export interface RoadmapStage {
  stage: number;
  name: string;
  objective_completed_count: number;
  learning_objectives: LearningObjective[];
}

export interface ScheduleRegistration {
  id: number;
  start_at: number;
  end_at: number;
  moderator_name: string;
  moderator_avatar: string;
  room_id?: string;
  buttons: TopicActionButton[];
}

export interface RoadmapTopic {
  topic_id: number;
  topic_hashtag_id: number;
  stage: number;
  title: string;
  thumb: string;
  image: string;
  square_image: string;
  room_id?: string;
  room_info?: { moderator_id: number; moderator_relation_status: EFavoriteStatus };
  dropdown_buttons: TopicActionButton[];
  topic_schedule_registrations: ScheduleRegistration[];
  quiz_status?: QuizStatus;
  quiz_id?: number;
}

export interface SkipLevelInfo {
  topic: TopicItem;
  topic_id: number;
  topic_hashtag_id: number;
  hashtag_id: number;
  roadmap_id: number;
}

export interface NextRoadmap {
  /** Absent while the next course is not open yet. */
  roadmap_id?: number;
  level: number;
  name: string;
  objectives: string[];
  image: string;
}

export interface RoadmapInfo {
  id: number;
  roadmap_id: number;
  title: string;
  hashtag_id: number;
  /** Position in `topics` of the current one, from 0. */
  current_step: number;
  stages: RoadmapStage[];
  topics: RoadmapTopic[];
  skip_level_info?: SkipLevelInfo;
  next_roadmap?: NextRoadmap;
}

export interface RoadmapCourse {
  id: number;
  title: string;
  image: string;
  user_level: number;
  topic_count: number;
  /** Present only in the course that the learner studies. */
  topic_current?: number;
  /** 2 marks the Cambridge course. */
  type: number;
}

export interface LevelRoadmap {
  level: number;
  name: string;
  short_name: string;
  star: number;
  image: string;
  animation: string;
  objectives: string[];
  tooltip?: string;
  /** 1 means not open yet. */
  status: number;
}
