import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import type { GroupRoom } from '@/core/model/communityRoom';
import { FilterTypeT } from '@/core/model/communityRoomEnums';
import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import { store } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';
import { FakeService } from '@/core/testing/FakeService';

import { lobbyList } from './lobbyList';

let service: FakeService;

const rooms = (...ids: string[]) => ids.map((id) => ({ id, sort_by: 1 }));
const page = (next: string, ...ids: string[]) => ({ error_code: 0, data: rooms(...ids), meta: { next } });
const listed = () => lobbyList.state.get().rows.flatMap(({ id }) => (id === 'customComponent' ? [] : id));
const asked = () =>
  service.requests.flatMap(({ line }) => (line.includes('/list') ? line.slice(line.indexOf('?') + 1) : []));

/** An answer that comes when the test says so. */
function answerLater() {
  let answer!: (reply: ReturnType<typeof page>) => void;
  const reply = new Promise<ReturnType<typeof page>>((resolve) => (answer = resolve));
  service.answer = () => reply;
  return answer;
}

beforeEach(() => {
  vi.useFakeTimers();
  store.dispatch(UserActions.logout());
  service = new FakeService();
});
afterEach(() => void vi.useRealTimers());

test('rooms come page by page, each asked for once, and begin anew with a pull', async () => {
  service.answer = () => page('p=2', 'a', 'b');
  await lobbyList.refresh();
  service.answer = () => page('', 'b', 'c');
  await Promise.all([lobbyList.loadMore(), lobbyList.loadMore()]);
  await lobbyList.loadMore();
  expect(listed()).toEqual(['a', 'b', 'c']);
  service.answer = () => page('p=2', 'd');
  await lobbyList.refresh();
  expect([listed(), lobbyList.state.get().hasMore]).toEqual([['d'], true]);
  const first = 'limit=10&filter_type=0';
  expect(asked()).toEqual([first, `${first}&p=2`, first]);
});

test('a late next page is dropped when the list has begun anew', async () => {
  service.answer = () => page('p=2', 'a');
  await lobbyList.refresh();
  const answer = answerLater();
  const late = lobbyList.loadMore();
  await vi.advanceTimersByTimeAsync(0);
  service.answer = () => page('p=9', 'new');
  await lobbyList.refresh();
  answer(page('p=3', 'b'));
  await late;
  expect(listed()).toEqual(['new']);
});

test('a tab changes at once, and shows no rooms of the other one', async () => {
  service.answer = () => page('', 'a');
  await lobbyList.refresh();
  service.answer = () => page('', 'mine');
  lobbyList.pick(FilterTypeT.ALL);
  lobbyList.pick(FilterTypeT.BY_ME);
  expect([store.getState().groupTalk.filterType, lobbyList.state.get()]).toMatchObject([
    FilterTypeT.BY_ME,
    { isLoaded: false, rows: [] },
  ]);
  lobbyList.pick(FilterTypeT.ALL);
  expect(listed()).toEqual(['a']);
  lobbyList.pick(FilterTypeT.BY_ME);
  await vi.advanceTimersByTimeAsync(0);
  expect(listed()).toEqual(['mine']);
  const room = { id: 'new', ownerId: 1, sortBy: 0 } as GroupRoom;
  store.dispatch(GroupTalkAction.updateListRooms({ ...room, userId: 1 }));
  expect(listed()).toEqual(['new', 'mine']);
});

test.each([{ error_code: 3500, message: 'Refused', data: null }, new Error('Offline')])(
  'a failure shows as one, and takes no rooms away: %s',
  async (failure) => {
    service.answer = () => failure;
    await lobbyList.refresh();
    expect(lobbyList.state.get()).toMatchObject({ isLoaded: false, failed: 'first' });
    service.answer = () => page('p=2', 'a');
    await lobbyList.reload();
    service.answer = () => failure;
    await lobbyList.loadMore();
    expect([listed(), lobbyList.state.get()]).toMatchObject([['a'], { hasMore: true, failed: 'next' }]);
    lobbyList.pick(FilterTypeT.BY_ME);
    await vi.advanceTimersByTimeAsync(0);
    expect(lobbyList.state.get()).toMatchObject({ isLoaded: false, failed: 'first' });
    // Back under the first tab the rooms are on their way: there aren't none.
    const answer = answerLater();
    lobbyList.pick(FilterTypeT.ALL);
    await vi.advanceTimersByTimeAsync(0);
    expect(lobbyList.state.get()).toMatchObject({ isLoaded: false, failed: undefined });
    answer(page('', 'a'));
    await vi.advanceTimersByTimeAsync(0);
    expect(listed()).toEqual(['a']);
  },
);
