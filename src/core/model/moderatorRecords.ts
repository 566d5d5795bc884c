import type { EFavoriteStatus } from './enums';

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
