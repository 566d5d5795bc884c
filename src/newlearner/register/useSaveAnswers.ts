import { TutorialFlow } from '@/core/model/enums';
import { $toash } from '@/core/notices';
import { session } from '@/core/session/session';
import { store } from '@/core/store/store';
import { fetchUserMeAction, updateProfileAction, UserActions } from '@/core/store/userSlice';
import { useTask } from '@/core/useTask';

import { startingBlocks } from '../getStarted/startingBlocks';
import type { Answers } from './answers';
import type { RegisterPath } from './paths';

const isNewcomer = (): boolean => store.getState().USER.current?.tutorial_flow === TutorialFlow.GETTING_STARTED_GLOBAL;

async function save(path: RegisterPath, answers: Answers, goals: readonly number[]): Promise<void> {
  const { number } = session;
  const { name, level } = answers;
  const changes = { name, temp_level: level, preference_hashtags: goals, ...path.ownFields(answers) };
  // The reason of an earlier attempt would lie over the greeting.
  $toash.hide();
  await store.dispatch(updateProfileAction(changes));
  if (number !== session.number) return;
  if (!path.isGlobal) void store.dispatch(fetchUserMeAction());
  startingBlocks.withdraw();
  if (path.isGlobal) {
    // Only the service knows who has a first lesson to set up. Without its answer it is those who are new.
    const isTold = await startingBlocks.refresh();
    if (number !== session.number) return;
    if (!isTold) store.dispatch(UserActions.updateIsTestTrail(isNewcomer()));
  }
  store.dispatch(UserActions.finishRegisterInfo());
}

/** The store has told why. */
const tellNothing = () => undefined;

/** Saves what the newcomer has told. The root then shows what comes next. */
export const useSaveAnswers = () => useTask(save, tellNothing);
