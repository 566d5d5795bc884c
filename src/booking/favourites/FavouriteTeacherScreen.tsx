import { MessageView, Screen } from '@/ui';

/** Favourite teachers, and blocked ones. */
export default function FavouriteTeacherScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
