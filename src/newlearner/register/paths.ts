import type { UserRecord } from '@/core/model/records';

export type Question = 'name' | 'audience' | 'level' | 'goals';

/** What differs between newcomers from abroad and from Vietnam. */
export interface RegisterPath {
  /** One a page. The greeting that follows counts as the last step. */
  questions: readonly Question[];
  /** Has its own events, and levels that are told in English only. */
  isGlobal: boolean;
  /** The part of the answers that only this path saves. */
  ownFields: (answers: {
    audience: number;
    country: string;
  }) => Partial<Pick<UserRecord, 'audience_type' | 'nationality'>>;
}

export const fromAbroad: RegisterPath = {
  questions: ['name', 'level', 'goals'],
  isGlobal: true,
  ownFields: ({ country }) => ({ nationality: country }),
};

export const fromVietnam: RegisterPath = {
  questions: ['name', 'audience', 'level', 'goals'],
  isGlobal: false,
  ownFields: ({ audience }) => ({ audience_type: audience, nationality: 'VN' }),
};
