import { useAppSelector } from '@/core/store/store';
import { isTablet } from '@/ui/layout/deviceLayout';

import { rolesOf } from '../roles';
import { type PanelContent, panelOf } from './panelOf';

/** On tablets the header's pencil leads the host to the topics. */
export const usePanel = (): PanelContent =>
  useAppSelector((state) => panelOf(state.groupTalk, rolesOf(state).isHost && !isTablet));
