import { expect, test, vi } from 'vitest';

import type { AvailableModerators, ModeratorSummary } from '@/core/model/moderatorRecords';
import type { Envelope } from '@/core/model/records';
import { later } from '@/core/testing/later';

import { AvailableTeachers } from './AvailableTeachers';

const named = (...names: string[]) => names.map((name) => ({ name })) as ModeratorSummary[];
const found = (...names: string[]) => ({ error_code: 0, data: named(...names) });
const all = {
  error_code: 0,
  data: { favorite_moderators: named('Maria'), other_moderators: named('James', 'Paolo') },
};

function makeTeachers() {
  const getAvailableMods = vi.fn(async (): Promise<Envelope<AvailableModerators>> => all);
  const searchMod = vi.fn(async (): Promise<Envelope<ModeratorSummary[]>> => found());
  const teachers = new AvailableTeachers({ getAvailableMods, searchMod }, { topicId: 11, isTomorrow: false });
  const shown = () => {
    const { favoriteMods, other } = teachers.state.get();
    return [favoriteMods, other].map((list) => list.map(({ name }) => name).join()).join(' | ');
  };
  return { teachers, getAvailableMods, searchMod, shown };
}

test('a filter narrows the others, and a refresh shows all of them again', async () => {
  const { teachers, searchMod, shown } = makeTeachers();
  await teachers.refresh();
  searchMod.mockResolvedValueOnce(found('Paolo'));
  await teachers.search(1000, 'philippines');
  expect(searchMod).toHaveBeenCalledWith({ topic_id: 11, is_tomorrow: false, start_time: 1000, mod_types: [1] });
  expect(shown()).toBe('Maria | Paolo');
  await teachers.refresh();
  expect(shown()).toBe('Maria | James,Paolo');
});

test('a refusal with a success status changes nothing, and the list counts as loaded', async () => {
  const { teachers, getAvailableMods, searchMod, shown } = makeTeachers();
  await teachers.refresh();
  const refusal = { ...all, error_code: 500, data: { favorite_moderators: [], other_moderators: [] } };
  getAvailableMods.mockResolvedValueOnce(refusal);
  await teachers.refresh();
  searchMod.mockResolvedValueOnce({ ...found(), error_code: 500 });
  await expect(teachers.search()).rejects.toThrow();
  expect(shown()).toBe('Maria | James,Paolo');
  expect(teachers.state.get()).toMatchObject({ isLoaded: true, isRefreshing: false });
});

test('an older answer never replaces a newer one, but counts when the newer question fails', async () => {
  const { teachers, getAvailableMods, searchMod, shown } = makeTeachers();
  const refresh = later<typeof all>();
  getAvailableMods.mockReturnValueOnce(refresh.promise);
  const refreshed = teachers.refresh();
  searchMod.mockResolvedValueOnce(found('Paolo'));
  await teachers.search();
  refresh.give(all);
  await refreshed;
  expect(shown()).toBe('Maria | Paolo');

  const first = later<Envelope<ModeratorSummary[]>>();
  searchMod.mockReturnValueOnce(first.promise).mockRejectedValueOnce(new Error('No network'));
  const searched = teachers.search(1000);
  await expect(teachers.search()).rejects.toThrow('No network');
  first.give(found('James'));
  await searched;
  expect(shown()).toBe('Maria | James');
});
