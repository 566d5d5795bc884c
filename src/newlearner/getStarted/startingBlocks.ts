import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { SourceUIBlock } from '@/core/model/enums';
import type { UIBlock } from '@/core/model/topicRecords';
import { Newest } from '@/core/Newest';
import { session } from '@/core/session/session';
import { State } from '@/core/State';
import { store } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';

interface StartingBlocks {
  /** Unknown until the service has answered. */
  blocks?: readonly UIBlock[];
  isLoading: boolean;
}

const UNKNOWN: StartingBlocks = { isLoading: true };

const state = new State(UNKNOWN);
const newest = new Newest();

/** A failure leaves what is known. */
async function refresh(): Promise<void> {
  const counts = newest.ask();
  const { number } = session;
  state.set({ ...state.get(), isLoading: true });
  try {
    const { data: blocks } = expectSuccess(await api.common.getUiBlock(SourceUIBlock.GET_STARTED));
    if (!blocks || !counts()) return;
    state.set({ ...state.get(), blocks });
    store.dispatch(UserActions.updateIsTestTrail(blocks.some(({ type }) => type === 'test_trial')));
  } catch (error) {
    console.warn('[GET STARTED]', error);
  } finally {
    if (number === session.number) state.set({ ...state.get(), isLoading: false });
  }
}

/** What waits for a newcomer, as the service composes it: the tab "Get started" and the root around it share it. */
export const startingBlocks = {
  state,
  refresh,
  /** What is on its way doesn't know of the learner's last step. */
  withdraw: () => newest.withdraw(),
};

session.onEnd(() => {
  newest.withdraw();
  state.set(UNKNOWN);
});
