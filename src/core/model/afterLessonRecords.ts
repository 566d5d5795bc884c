import type { QuizInfo } from './quizRecords';

/** What follows a lesson: popups, ratings, recordings. Times are Unix seconds. */

export interface LevelUp {
  level_up_action: number;
  rating_type: number;
  level_history_id: number;
  /** Below 0 when the learner does not qualify. */
  level: number;
  moderator_name: string;
  moderator_avatar: string;
}

/** Either of the two ids may be the one that is there. */
export interface UserPopup {
  id?: number;
  popup_id?: number;
  type: number;
  url?: string;
  data?: { level_up?: LevelUp };
}

export interface RoomCompletionInfo {
  is_room_completed: boolean;
  is_completed: boolean;
  user_roadmap_id?: number;
  quiz_id?: number;
  room_id: string;
  objectives: string[];
  is_max_level: boolean;
  topic_revise_type: number;
  user_level: number;
  user_level_history_id?: number;
}

/** The teacher whom the learner is asked to rate. */
export interface TeacherToRate {
  id: number;
  name: string;
  avatar: string;
}

/** What a learner can say about a teacher who gets this score. */
export interface RatingScore {
  /** 1 to 5 */
  score: number;
  comments: { id: number; content: string }[];
}

/** A teacher's rating of the learner. */
export interface LevelRating {
  id: number;
  moderator_name: string;
  moderator_avatar: string;
  level: number;
  average_score: number;
  created_at: number;
}

/** A lesson of another learner that can be listened to. */
export interface TopicRecording {
  id: number;
  user_id: number;
  username: string;
  user_avatar: string;
  moderator_id: number;
  moderator_name: string;
  moderator_avatar: string;
  user_history_id: number;
}

export interface RecentLesson {
  id: number;
  topic_title: string;
  topic_image: string;
  topic_level: number;
  allowed_to_listen: boolean;
  left_at: number;
}

/** A page of the service that is shown inside the app. */
export interface EmbeddedPage {
  embed_url: string;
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
