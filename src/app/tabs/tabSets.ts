import type { ComponentType } from 'react';

import { DefaultTab, TutorialFlow } from '@/core/model/enums';

import { DailyTab, PlaceholderScreen, ProfileTab } from '../routes/screens';

export interface TabDefinition {
  name: string;
  screen: ComponentType;
}

const tab = (name: string, screen: ComponentType = PlaceholderScreen): TabDefinition => ({ name, screen });

const profile = tab('Profile', ProfileTab);
const speaking = tab('GlobalDaily', DailyTab);
const topics = tab('Topics', DailyTab);

/** The tab bars of learners from abroad and of newcomers, by path. */
export const tabsOfFlow: Partial<Record<TutorialFlow, TabDefinition[]>> = {
  [TutorialFlow.TRIAL_GLOBAL]: [speaking, tab('Teacher'), tab('Pricing'), profile],
  [TutorialFlow.MAIN_GLOBAL]: [speaking, tab('Teacher'), tab('Vocab'), profile],
  [TutorialFlow.GETTING_STARTED_GLOBAL]: [tab('GetStarted'), tab('Teacher'), speaking, tab('Pricing'), profile],
  [TutorialFlow.GETTING_STARTED_VN]: [tab('GetStarted'), topics, tab('Roadmap'), tab('Teacher'), tab('More')],
};

export const mainTabs: TabDefinition[] = [
  topics,
  tab('Roadmap'),
  tab('Teacher'),
  profile,
  tab('More', ProfileTab),
];

/** Where the main tab bar opens. */
export const mainStart = (defaultTab: DefaultTab | undefined): string =>
  defaultTab === DefaultTab.MAIN ? 'Topics' : 'Roadmap';
