import { Screen } from '@/ui';

import { PurchaseHistoryList } from './PurchaseHistoryList';

/** Every course that the learner has bought, or begun to buy. */
export const CoursePurchaseHistory = () => (
  <Screen safeAreaEdges={['bottom']}>
    <PurchaseHistoryList />
  </Screen>
);
