import { $router } from '@/shell/router';

import { selectModParams, type TopicChoice } from './selectModParams';

/** Leads from a topic to the choice of a teacher. */
export const useSelectModAction = (choice: TopicChoice) => () => $router.push('SelectMod', selectModParams(choice));
