import type { ComponentType } from 'react';

import { DefaultTab, TutorialFlow } from '@/core/model/enums';
import type { TabName } from '@/shell/router';

import {
  GetStartedMain,
  GetStartedVNMain,
  PricingGlobalScreen,
  TeachersScreen,
  VocabularyScreenV2,
} from '../routes/screens';
import { DailyTab, ProfileTab, RoadmapTab } from './tabStacks';

export interface TabDefinition {
  name: TabName;
  screen: ComponentType;
}

const tab = (name: TabName, screen: ComponentType): TabDefinition => ({ name, screen });

const profile = tab('Profile', ProfileTab);
const speaking = tab('GlobalDaily', DailyTab);
const topics = tab('Topics', DailyTab);
const courses = tab('Roadmap', RoadmapTab);
const teachers = tab('Teacher', TeachersScreen);
const pricing = tab('Pricing', PricingGlobalScreen);
/** Its button opens a sheet. */
const more = tab('More', ProfileTab);
const getStarted = tab('GetStarted', GetStartedMain);

export const mainTabs: readonly TabDefinition[] = [topics, courses, teachers, profile, more];

/** The tab bars of learners from abroad and of newcomers, by path. */
const tabsOfFlow: Partial<Record<TutorialFlow, TabDefinition[]>> = {
  [TutorialFlow.TRIAL_GLOBAL]: [speaking, teachers, pricing, profile],
  [TutorialFlow.MAIN_GLOBAL]: [speaking, teachers, tab('Vocab', VocabularyScreenV2), profile],
  [TutorialFlow.GETTING_STARTED_GLOBAL]: [getStarted, teachers, speaking, pricing, profile],
  [TutorialFlow.GETTING_STARTED_VN]: [tab('GetStarted', GetStartedVNMain), topics, courses, teachers, more],
};

export const tabsOf = (flow: TutorialFlow | undefined): readonly TabDefinition[] =>
  (flow && tabsOfFlow[flow]) || mainTabs;

/** Where the main tab bar opens. */
export const mainStart = (defaultTab: DefaultTab | undefined): TabName =>
  defaultTab === DefaultTab.MAIN ? 'Topics' : 'Roadmap';
