import type { ProfileChanges } from '@/core/api/user';
import type { UserRecord } from '@/core/model/records';

type AccountForm = Pick<
  UserRecord,
  'bio' | 'full_name' | 'name' | 'email' | 'avatar' | 'audience_type' | 'gender' | 'birthday'
>;

/** What the service gets: the whole form, but for a date of birth that nobody has told. The phone number isn't its own. */
export const fieldsToSave = ({
  bio,
  full_name,
  name,
  email,
  avatar,
  audience_type,
  gender = null,
  birthday,
}: Partial<AccountForm>): ProfileChanges => ({
  bio,
  full_name,
  name,
  email,
  avatar,
  audience_type,
  gender,
  ...(birthday && { birthday }),
});

/** Whole per cents of a picture on its way; nothing once it is there. */
export const shownPercent = (percent: number): number | undefined => (percent < 100 ? Math.floor(percent) : undefined);
