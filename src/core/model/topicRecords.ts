import type { RegistrationTopicStatus, TopicType } from './enums';
import type { QuizInfo } from './quizRecords';

/** One action that the service offers on a topic, as "join", "register" or "do_quiz". */
export interface TopicActionButton {
  action: string;
  is_enable: boolean;
  order?: number;
  tooltip?: string;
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
