import type { EFavoriteStatus, QuizStatus, RegistrationTopicStatus, TopicType } from './enums';

/** One action that the service offers on a topic, as "join", "register" or "do_quiz". */
export interface TopicActionButton {
  action: string;
  is_enable: boolean;
  order?: number;
  tooltip?: string;
}

export interface ModeratorSummary {
  id: number;
  name: string;
  avatar: string;
  /** Two capital letters. */
  country: string;
  /** 1 available, 2 busy, anything else offline. */
  status: number;
  online_status: number;
  /** 1 Philippine teacher, 2 native speaker. */
  original_type: number;
  intro_video?: string;
  rating_score: number;
  vote_count: number;
}

export interface ModeratorDetail extends ModeratorSummary {
  country_name: string;
  country_emoji: string;
  age?: number;
  /** 0 male, anything else female. */
  gender: number;
  hobbies: string;
  certificates: { url: string }[];
  exp_jobs: { start_time: number }[];
  about_me: string;
}

export interface ModeratorSuggestion {
  moderator_id: number;
  status: EFavoriteStatus;
  moderator_info: ModeratorSummary;
  rating_score: number;
  vote_count: number;
  intro_video?: string;
}

export interface AvailableModerators {
  favorite_moderators: ModeratorSummary[];
  other_moderators: ModeratorSummary[];
}

export interface Hashtag {
  id: number;
  code: string;
  image: string;
  thumb: string;
  topic_thumb: string;
  topic_count: number;
}

/** A hashtag as UI blocks for the new-learner home name it. */
export interface HashtagInfo extends Hashtag {
  hashtag_id: number;
  name: string;
  icon: string;
  order: number;
}

export interface QuizInfo {
  quiz_id: number;
  user_quiz_id?: string;
  room_id: string;
  quiz_status: QuizStatus;
  /** The same value, under the name that the class history reads. */
  status: QuizStatus;
  correct_count?: number;
  question_count: number;
}

/** A topic as lists show it: a hashtag's topics, suggestions, search results, trial topics. */
export interface TopicItem {
  /** The topic's entry in its hashtag. */
  id: number;
  topic_hashtag_id: number;
  topic_id: number;
  hash_tag_id: number;
  title: string;
  topic_title: string;
  image: string;
  topic_image: string;
  square_image: string;
  thumb: string;
  topic_thumb: string;
  level: number;
  topic_level: number;
  topic_type: TopicType;
  is_studied: boolean;
  buttons: TopicActionButton[];
  dropdown_buttons: TopicActionButton[];
  quiz_info?: QuizInfo;
  quiz_id?: number;
  room_id?: string;
}

/** A topic of today's or tomorrow's schedule; `id` is the topic's own. */
export interface ScheduledTopic extends TopicItem {
  schedule_id: number;
  time_shift_id: number;
}

export interface TopicOutline {
  id: number;
  question: string;
  question_audio?: string;
  image?: string;
  answer_1: string[];
  answer_2: string[];
  answer_1_audio: string[];
  answer_2_audio: string[];
}

export interface TopicVocab {
  id: number;
  /** 0 marks a word, anything else a card. */
  type: number;
  vocabulary: string;
  pronunciation: string;
  audio: string;
  image?: string;
  meaning?: string;
  /** The meaning, and on a second line an example that begins with "-". */
  english_meaning: string;
}

export interface TopicDetail {
  id: number;
  title: string;
  thumb: string;
  image: string;
  square_image: string;
  level: number;
  type: TopicType;
  content: string;
  hash_tags: { hash_tag_id: number; hash_tag_code: string; topic_count: number; image: string; topic_thumb: string }[];
  learning_objectives: { content: string }[];
  user_slide: { contents: { src: string }[] };
  outlines: TopicOutline[];
  vocabs: TopicVocab[];
  top_learners: { user_avatar: string }[];
  learner_count: number;
}

/** A booked lesson; `id` is the topic's, `schedule_id` the booking's own. */
export interface RegisteredTopic {
  id: number;
  topic_id: number;
  hash_tag_id: number;
  title: string;
  topic_title: string;
  thumb: string;
  square_thumb: string;
  square_image: string;
  image: string;
  type: TopicType;
  content: string;
  talking_type: number;
  schedule_id: number;
  start_at: number;
  end_at: number;
  moderator_id: number;
  moderator_name: string;
  moderator_avatar: string;
  room_id?: string;
  status: RegistrationTopicStatus;
  buttons: TopicActionButton[];
  dropdown_buttons: TopicActionButton[];
}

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

/** One block of a screen that the service composes: `type`, and the configuration named after it. */
export interface UIBlock {
  type: string;
  data?: { id?: number; category?: string };
  progress_config?: {
    current: number;
    max: number;
    progress_type: number;
    text_alert: string;
    next_big_level: number;
  };
  skip_level_config?: { already_booked: boolean; topic_id: number; topic_hashtag_id: number; hashtag_id: number };
  user_voucher_config?: {
    voucher_code: string;
    voucher_value: number;
    voucher_info: { code: string; package_id: number; image: string };
  };
  specific_hashtags_config?: { hashtags_info: HashtagInfo[] };
  topic_trial_config?: { hashtags_info: HashtagInfo[] };
  road_map_detail_config?: { roadmap_id: number | null; user_level: number };
  pending_purchase_config?: { purchase_id: number; user_plan?: TrialPlan };
  temp_topic_registration_config?: { user_plan: TrialPlan };
  current_status_session_config?: { remaining_session: number; suggest_packages: unknown[] };
}

export interface TrialPlan {
  id: number;
  topic_registration_info: TrialRegistration;
}

export interface TrialRegistration extends Partial<Omit<RegisteredTopic, 'status'>> {
  /** State of the trial plan: 1 waits for a call, 5 may talk now. */
  status?: number;
  topic_id: number;
  hash_tag_id: number;
  topic_hashtag_id: number;
}

export interface QuizAnswer {
  id: number;
  title: string;
  sound?: string;
  image?: string;
  thumb_image?: string;
}

export interface QuizQuestion {
  question_id: number;
  title: string;
  sound?: string;
  /** 2 shows the answers as picture cards. */
  layout: number;
  images: string[];
  thumb_images?: string[];
  answers: QuizAnswer[];
}

export interface UserQuiz {
  id: string;
  quiz_id: number;
  /** Seconds. */
  duration: number;
  questions: QuizQuestion[];
}

export interface QuizVerdict {
  is_correct: boolean;
  answers_correct: number[];
}

export interface UserQuizResult {
  correct_count: number;
  question_count: number;
  encourage_text: string;
}

export interface QuizDetail {
  topic_image: string;
  topic_title: string;
  questions: { title: string; thumb_images: string[]; is_correct: boolean; answers: QuizAnswer[] }[];
}

/** A word of a topic or of the learner's own book. */
export interface VocabularyWord {
  id: number;
  vocabulary: string;
  pronunciation: string;
  audio: string;
  image?: string;
  meaning?: string;
  english_meaning?: string;
  /** null for a word that the learner added. */
  topic_id: number | null;
  is_saved?: boolean;
}

export interface ClassHistoryRecord {
  id: number;
  room_id: string;
  topic_title: string;
  topic_thumb: string;
  topic_image: string;
  topic_level: number;
  moderator_id: number;
  moderator_name: string;
  moderator_avatar: string;
  joined_at: number;
  left_at: number;
  allowed_to_listen: boolean;
  ticket_count: number;
  quiz_info?: QuizInfo;
}

export interface BookingHistoryRecord {
  id: number;
  title: string;
  square_image: string;
  start_at: number;
  end_at: number;
  /** 1 waiting to join, 2 cancelled, 3 not joined, 4 no teacher, anything else studied. */
  history_status: number;
  ticket_count: number;
}
