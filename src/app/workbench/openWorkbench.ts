import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { selectIsAuthorized } from '@/core/store/accessors';
import { store } from '@/core/store/store';
import { $router } from '@/shell/router';

import { tabsOf } from '../tabs/tabSets';
import { readAddress } from './readAddress';
import { wayTo } from './wayTo';

/** As if the learner had chosen them for a first lesson, tomorrow at this time. */
async function chooseLesson() {
  const [topic] = expectSuccess(await api.common.getTopicTrialLesson()).data;
  const [suggestion] = expectSuccess(await api.common.getSuggestMod(null, 1)).data;
  const tomorrow = Date.now() + 86_400_000;
  return {
    topic,
    topicId: topic?.topic_id,
    hashtagId: topic?.hash_tag_id,
    mod: suggestion?.moderator_info,
    selectedTime: tomorrow,
    selectedDay: tomorrow,
  };
}

/** For pages that have nothing to show without parameters, and an address that gives none. */
const usualParams: Record<string, () => Promise<object>> = {
  PaySchedule: chooseLesson,
  TopicRegistered: async () => ({ data: expectSuccess(await api.topicRegistration.list()).data }),
};

/** Any route by its name, through whatever holds it. */
export async function openRoute(name: string, params?: object): Promise<void> {
  const state = store.getState();
  const tabs = tabsOf(state.USER.current?.tutorial_flow).map((tab) => tab.name);
  const known = params ?? (await usualParams[name]?.());
  $router.navigate(...wayTo(name, known, selectIsAuthorized(state) ? tabs : undefined));
}

/** `/workbench` leads to its page, `/workbench/<route>?{…}` to any other one. What is wrong with it says the page. */
export async function openWorkbench(): Promise<void> {
  try {
    const { name, params } = readAddress(location.href);
    if (!name) return $router.push('Workbench');
    await openRoute(name, params);
  } catch (error) {
    $router.push('Workbench', { problem: (error as Error).message });
  }
}
