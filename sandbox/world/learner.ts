import type { PurchasedNextAction } from '../../src/core/model/enums.ts';
import type {
  InboxNotification,
  PackageInfo,
  PurchasedPackage,
  QuizQuestion,
  SavedNote,
  TrialRegistration,
  UserRecord,
  VocabularyWord,
} from '../../src/core/model/records.ts';
import type { Whole } from '../library/Whole.ts';

/** A lesson that was held. */
export interface Lesson {
  id: number;
  roomId: string;
  topicId: number;
  moderatorId: number;
  joinedAt: number;
  leftAt: number;
  /** Stars from 1 to 5, once the learner has rated the teacher. */
  rated?: number;
  /** The sessions that it took; one, unless something else stands here. */
  tickets?: number;
  /** Nothing was recorded, so nobody can hear it again. */
  isSilent?: boolean;
  /** The teacher gave no homework. */
  hasNoQuiz?: boolean;
  /** It ended as soon as it had begun: the topic is still to be studied. */
  isBrokenOff?: boolean;
}

export interface Booking {
  id: number;
  topicId: number;
  moderatorId: number;
  /** Unix seconds. */
  startAt: number;
  status: number;
  /** The package that the lesson is taken from. */
  packageId?: number;
  /** The course from which it was booked. */
  courseId?: number;
  /** The earlier lesson with which it was cancelled. */
  cancelledWith?: number;
}

export interface OwnedPackage {
  id: number;
  info: Whole<PackageInfo>;
  native: boolean;
  remaining: number;
  expiresAt: number;
}

export interface Purchase extends Whole<PurchasedPackage> {
  planId: number;
  /** What the payment page must show to change this purchase. */
  key: string;
  /** The app's own name for the order: an order that is sent again is no second one. */
  nonce: string;
  /** What the app does after the order. */
  next: PurchasedNextAction;
  /** The learner has paid, and nobody has confirmed it yet. */
  isSent?: boolean;
  /** The trial lesson that is booked once the purchase is paid. */
  trial?: { topicId: number; moderatorId: number; startAt: number };
}

export interface QuizAttempt {
  id: string;
  quizId: number;
  roomId: string;
  questions: QuizQuestion[];
  answers: Map<number, { answer: number; correct: boolean }>;
  /** Handed in: what is missing stays unanswered. */
  isOver?: boolean;
  /** Handed in, but the result is not out yet. */
  isUnread?: boolean;
}

/** A practice of saved words: the chosen options by question. */
export interface Exam {
  learnerId: number;
  questions: number[];
  answers: Map<number, number>;
}

/** A teacher's judgement of the learner's level after a lesson. */
export interface LevelRating {
  id: number;
  moderatorId: number;
  level: number;
  score: number;
  createdAt: number;
}

/** A word in a learner's word book, or only among those that the learner has remembered: then `topic_id` can be "". */
export type SavedWord = Omit<VocabularyWord, 'topic_id'> & { topic_id: number | null | '' };

interface Popup {
  id: number;
  type: number;
  data: Record<string, unknown>;
}

/** Somebody with an account: the record that the app sees, what signs them in, and all that is theirs. */
export interface Learner {
  record: UserRecord;
  password: string | undefined;
  /** National number without its leading 0, with the calling code; no code means that any is accepted. */
  phone: { national: string; code?: string } | undefined;
  /** How the account was made when it has no password: 2 Google, 3 Facebook, 4 Apple. */
  social?: { type: number; identity: string };
  /** Others don't learn how far this learner is. */
  hidesLevel?: boolean;
  settings: { publicHistories: number; noteIds: number[]; aboutStudent: string };
  /** Newest first, like all lists below. */
  lessons: Lesson[];
  bookings: Booking[];
  packages: OwnedPackage[];
  purchases: Purchase[];
  quizzes: QuizAttempt[];
  ratings: LevelRating[];
  words: SavedWord[];
  remembered: SavedWord[];
  notes: SavedNote[];
  notifications: InboxNotification[];
  seenNotifications: number;
  popups: Popup[];
  /** `EFavoriteStatus` by teacher. */
  teachers: Map<number, number>;
  trialPlan?: { id: number; info: TrialRegistration };
  /** What has become of the free trial lesson that the home offers; absent while nothing has. */
  guide?: { status: number; bookingId?: number };
  /** Offered under "Get started" once the trial lessons are used up. */
  voucher?: { code: string; value: number };
}
