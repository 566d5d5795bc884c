import { api } from './api';
import type { ProfileChanges } from './api/user';
import { expectSuccess } from './http';
import { write } from './write';

/** The service trims texts, keeps addresses in small letters, and answers with goals where it got their ids. */
function plain(value: unknown): unknown {
  if (typeof value === 'string') return (value.includes('@') ? value.toLowerCase() : value).trim() || null;
  if (!Array.isArray(value)) return value ?? null;
  return value.map((item: number | { id: number }) => (typeof item === 'object' ? item.id : item));
}

const isSame = (one: unknown, other: unknown): boolean => JSON.stringify(plain(one)) === JSON.stringify(plain(other));

/** Saves what the learner has told or changed, and gives the record as the service has it now. */
export const updateProfile = write(api.user.updateInfo, {
  async find(changes: ProfileChanges) {
    const { data } = expectSuccess(await api.user.getInfo());
    const record: Record<string, unknown> = { ...data };
    return Object.entries(changes).every(([name, value]) => isSame(record[name], value)) && data;
  },
});
