/*
 * Checks that a page of teachers which arrives late doesn't overwrite what changed while it was on
 * its way. Each case asks for a page, holds the answer back, dispatches one action, then gives the
 * answer and reads the relations from the store.
 */
import { beforeEach, expect, test } from 'vitest';

import { api } from '@/core/api';
import { EFavoriteStatus } from '@/core/model/enums';
import { RelationActions } from '@/core/store/relationSlice';
import { store } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';
import { FakeService } from '@/core/testing/FakeService';
import { later } from '@/core/testing/later';

import { withRelations } from './withRelations';

const [MARIA, JAMES] = [501, 502];
const { NONE, FAVORITE } = EFavoriteStatus;

const status = (id: number) => store.getState().relation.mods.entities[id]?.favorite_status;
const favourites = {
  error_code: 0,
  data: [MARIA, JAMES].map((moderator_id) => ({ moderator_id, status: FAVORITE, moderator_info: {} })),
};

// All cases share one store, so each begins with a logout.
beforeEach(() => void store.dispatch(UserActions.logout()));

// In the first case only 501 was touched: it keeps NONE, while 502 still takes FAVORITE from the
// page. After a logout neither is written.
test.each([
  ['what was pressed meanwhile', () => RelationActions.updateModStatus({ id: MARIA, status: NONE }), [NONE, FAVORITE]],
  ['the next learner', UserActions.logout, [undefined, undefined]],
])('a late page tells nothing against %s', async (_, action, relations) => {
  const service = new FakeService();
  const answer = later<typeof favourites>();
  service.answer = () => answer.promise;
  const page = withRelations(api.popup.getTeacherFavourite)();
  store.dispatch(action());
  answer.give(favourites);
  await page;
  expect([MARIA, JAMES].map(status)).toEqual(relations);
});
