import { Screen } from '@/ui';

import { BlockTutorialComponent } from '../home/tutorial/BlockTutorialComponent';

/** Under construction. */
const TutorialPage = () => (
  <Screen>
    <BlockTutorialComponent />
  </Screen>
);

export default TutorialPage;
