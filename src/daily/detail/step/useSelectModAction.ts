import { useCallback } from 'react';

import { $router } from '@/shell/router';

import { selectModParams, type TopicChoice } from './selectModParams';

/** Leads from a topic to the choice of a teacher. */
export const useSelectModAction = (choice: TopicChoice): (() => void) =>
  useCallback(() => $router.push('SelectMod', selectModParams(choice)), [choice]);
