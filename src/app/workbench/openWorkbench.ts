import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { selectIsAuthorized } from '@/core/store/accessors';
import { store } from '@/core/store/store';
import { $router } from '@/shell/router';

import { tabsOf } from '../tabs/tabSets';
import { readAddress } from './readAddress';
import { wayTo } from './wayTo';

/** For pages that have nothing to show without parameters, and an address that gives none. */
const usualParams: Record<string, () => Promise<object>> = {
  TopicRegistered: async () => ({ data: expectSuccess(await api.topicRegistration.list()).data }),
};

/** `/workbench` leads to its page, `/workbench/<route>?{…}` to any other one. What is wrong with it says the page. */
export async function openWorkbench(): Promise<void> {
  const state = store.getState();
  const tabs = tabsOf(state.USER.current?.tutorial_flow).map(({ name }) => name);
  try {
    const { name, params } = readAddress(location.href);
    if (!name) return $router.push('Workbench');
    const known = params ?? (await usualParams[name]?.());
    $router.navigate(...wayTo(name, known, selectIsAuthorized(state) ? tabs : undefined));
  } catch (error) {
    $router.push('Workbench', { problem: (error as Error).message });
  }
}
