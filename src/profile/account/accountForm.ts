import type { ProfileChanges } from '@/core/api/user';
import type { UserRecord } from '@/core/model/records';

type AccountForm = Pick<
  UserRecord,
  'bio' | 'full_name' | 'name' | 'email' | 'avatar' | 'audience_type' | 'gender' | 'birthday'
>;

/** What the service gets: the whole form, but for an untold date of birth. The phone number has a way of its own. */
export const fieldsToSave = (form: Partial<AccountForm>): ProfileChanges => ({
  bio: form.bio,
  full_name: form.full_name,
  name: form.name,
  email: form.email,
  avatar: form.avatar,
  audience_type: form.audience_type,
  gender: form.gender ?? null,
  ...(form.birthday && { birthday: form.birthday }),
});

/** Whole per cents of a picture on its way; nothing once it is there. */
export const shownPercent = (percent: number): number | undefined => (percent < 100 ? Math.floor(percent) : undefined);
