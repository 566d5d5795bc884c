import { type Filled, maybe, orNull } from './blank';
import type { RegistrationTopicStatus, TopicType } from './enums';
import { Amount, SubscriptionPackage } from './paymentRecords';
import { QuizInfo } from './quizRecords';

/** One action that the service offers on a topic, as "join", "register" or "do_quiz". */
export const TopicActionButton = {
  action: '',
  is_enable: false,
  order: maybe(0),
  tooltip: maybe(''),
};
export type TopicActionButton = Filled<typeof TopicActionButton>;

export const Hashtag = {
  id: 0,
  code: '',
  image: '',
  thumb: '',
  topic_thumb: '',
  topic_count: 0,
};
export type Hashtag = Filled<typeof Hashtag>;

/** A hashtag as UI blocks for the new-learner home name it. */
export const HashtagInfo = {
  ...Hashtag,
  hashtag_id: 0,
  name: '',
  icon: '',
  order: 0,
};
export type HashtagInfo = Filled<typeof HashtagInfo>;

/** A topic as lists show it: a hashtag's topics, suggestions, search results, trial topics. */
export const TopicItem = {
  /** The topic's entry in its hashtag. */
  id: 0,
  topic_hashtag_id: 0,
  topic_id: 0,
  hash_tag_id: 0,
  title: '',
  topic_title: '',
  image: '',
  topic_image: '',
  square_image: '',
  thumb: '',
  topic_thumb: '',
  level: 0,
  topic_level: 0,
  topic_type: 0 as TopicType,
  is_studied: false,
  isRestudy: maybe(false),
  buttons: [TopicActionButton],
  dropdown_buttons: [TopicActionButton],
  quiz_info: maybe(QuizInfo),
  quiz_id: maybe(0),
  room_id: maybe(''),
};
export type TopicItem = Filled<typeof TopicItem>;

/** A topic of today's or tomorrow's schedule; `id` is the topic's own. */
export const ScheduledTopic = {
  ...TopicItem,
  schedule_id: 0,
  time_shift_id: 0,
  hash_tags: [{ hash_tag_id: 0, hash_tag_code: '' }],
};
export type ScheduledTopic = Filled<typeof ScheduledTopic>;

export const TopicOutline = {
  id: 0,
  question: '',
  question_audio: maybe(''),
  image: maybe(''),
  answer_1: [''],
  answer_2: [''],
  /** By the place of the answer that is read out. */
  answer_1_audio: [orNull('')],
  answer_2_audio: [orNull('')],
};
export type TopicOutline = Filled<typeof TopicOutline>;

export const TopicVocab = {
  id: 0,
  /** 0 marks a word, anything else a card. */
  type: 0,
  vocabulary: '',
  pronunciation: '',
  audio: '',
  image: maybe(''),
  meaning: maybe(''),
  /** The meaning, and on a second line an example that begins with "-". */
  english_meaning: '',
};
export type TopicVocab = Filled<typeof TopicVocab>;

export const TopicDetail = {
  id: 0,
  title: '',
  thumb: '',
  image: '',
  square_image: '',
  level: 0,
  type: 0 as TopicType,
  content: '',
  hash_tags: [{ hash_tag_id: 0, hash_tag_code: '', topic_count: 0, image: '', topic_thumb: '' }],
  learning_objectives: [{ content: '' }],
  user_slide: { contents: [{ src: '' }] },
  outlines: [TopicOutline],
  vocabs: [TopicVocab],
  top_learners: [{ user_avatar: '' }],
  learner_count: 0,
};
export type TopicDetail = Filled<typeof TopicDetail>;

/** A booked lesson; `id` is the topic's, `schedule_id` the booking's own. */
export const RegisteredTopic = {
  id: 0,
  topic_id: 0,
  hash_tag_id: 0,
  title: '',
  topic_title: '',
  thumb: '',
  square_thumb: '',
  square_image: '',
  image: '',
  type: 0 as TopicType,
  content: '',
  talking_type: 0,
  schedule_id: 0,
  start_at: 0,
  end_at: 0,
  moderator_id: 0,
  moderator_name: '',
  moderator_avatar: '',
  room_id: maybe(''),
  status: 0 as RegistrationTopicStatus,
  buttons: [TopicActionButton],
  dropdown_buttons: [TopicActionButton],
};
export type RegisteredTopic = Filled<typeof RegisteredTopic>;

/** The lesson that a newcomer chose; until it is booked, less is known than of other lessons. */
export const TrialRegistration = {
  topic_id: 0,
  hash_tag_id: 0,
  topic_hashtag_id: 0,
  /** State of the trial plan: 1 waits for a call, 5 may talk now. */
  status: maybe(0),
  id: maybe(0),
  schedule_id: maybe(0),
  start_at: maybe(0),
  title: maybe(''),
  topic_title: maybe(''),
  thumb: maybe(''),
  image: maybe(''),
  moderator_id: maybe(0),
  moderator_name: maybe(''),
  moderator_avatar: maybe(''),
  room_id: maybe(''),
  buttons: maybe([TopicActionButton]),
  dropdown_buttons: maybe([TopicActionButton]),
};
export type TrialRegistration = Filled<typeof TrialRegistration>;

const TrialPlan = {
  id: 0,
  topic_registration_info: TrialRegistration,
};

/** How a new learner's free trial lesson stands, for the guide at the top of the home. */
export const TutorialBlockConfig = {
  /** As "position=home": which teachers are suggested. */
  condition: '',
  registration_status: 0,
  /** The lesson's topic, once it can be taken. */
  topic_id: maybe(0),
  schedule_id: maybe(0),
  topic_title: '',
  topic_image: '',
  topic_registration: maybe(RegisteredTopic),
};
export type TutorialBlockConfig = Filled<typeof TutorialBlockConfig>;

/** One block of a screen that the service composes: `type`, and the configuration named after it. */
export const UIBlock = {
  type: '',
  data: maybe({ id: maybe(0), category: maybe('') }),
  progress_config: maybe({ current: 0, max: 0, progress_type: 0, text_alert: '', next_big_level: 0 }),
  skip_level_config: maybe({ already_booked: false, topic_id: 0, topic_hashtag_id: 0, hashtag_id: 0 }),
  user_voucher_config: maybe({
    voucher_code: '',
    voucher_value: Amount,
    voucher_info: { code: '', package_id: 0, image: '' },
  }),
  specific_hashtags_config: maybe({ hashtags_info: [HashtagInfo] }),
  topic_trial_config: maybe({ hashtags_info: [HashtagInfo] }),
  road_map_detail_config: maybe({ roadmap_id: orNull(0), user_level: 0 }),
  pending_purchase_config: maybe({ purchase_id: 0, user_plan: maybe(TrialPlan) }),
  temp_topic_registration_config: maybe({ user_plan: maybe(TrialPlan) }),
  alert_config: maybe({ alerts: [{ icon: '', description: '', color: '', bg_color: '' }] }),
  tutorial_config: maybe(TutorialBlockConfig),
  current_status_session_config: maybe({ remaining_session: 0, suggest_packages: [SubscriptionPackage] }),
};
export type UIBlock = Filled<typeof UIBlock>;

/** A word of a topic or of the learner's own book. */
export const VocabularyWord = {
  id: 0,
  vocabulary: '',
  pronunciation: '',
  audio: '',
  image: maybe(''),
  meaning: maybe(''),
  english_meaning: maybe(''),
  /** null for a word that the learner added. */
  topic_id: orNull(0),
  is_saved: maybe(false),
};
export type VocabularyWord = Filled<typeof VocabularyWord>;
