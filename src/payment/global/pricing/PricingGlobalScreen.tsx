import { useParams } from '@/shell/router';

import { PricingProvider } from './PricingProvider';
import { UIPricingView } from './UIPricingView';

/** Where learners from abroad choose and pay: a tab of some, a page of its own for others. */
export const PricingGlobalScreen = () => (
  <PricingProvider package={useParams('Pricing').package}>
    <UIPricingView />
  </PricingProvider>
);
