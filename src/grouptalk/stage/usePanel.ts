import { useAppSelector } from '@/core/store/store';
import { isTablet } from '@/ui/layout/deviceLayout';

import { rolesOf } from '../roles';
import { type PanelContent, panelOf } from './panelOf';

/** What the topic's panel shows. On tablets it offers no topics: the pencil in the header does. */
export const usePanel = (): PanelContent =>
  useAppSelector((state) => panelOf(state.groupTalk, rolesOf(state).isHost && !isTablet));
