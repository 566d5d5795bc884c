/*
 * Shows the favourite and the blocked teachers as two tabs of the same list component, with a back
 * icon that closes the page.
 */
import { useTranslation } from '@/i18n';
import { useClosePage } from '@/shell/router';
import { Icon, Screen, TabView } from '@/ui';

import { FavouriteTeacherList } from './FavouriteTeacherList';

/**
 * Stands outside the component, so the tabs and their page elements stay the same objects from
 * render to render.
 */
const TABS = [
  { key: 'first', tx: 'relation.favorited', page: <FavouriteTeacherList type="Favourite" /> },
  { key: 'second', tx: 'profile.block_tab_title', page: <FavouriteTeacherList type="Block" /> },
] as const;

/** Favourite teachers, and blocked ones. */
export default function FavouriteTeacherScreen() {
  const { t } = useTranslation();
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <TabView tabs={TABS} left={<Icon icon="back" accessibilityLabel={t('common.back')} onPress={useClosePage()} />} />
    </Screen>
  );
}
