import { ChooseTimeView } from '@/payment/pricing/ChooseTimeView';
import { PricingProvider } from '@/payment/pricing/PricingProvider';
import { Section } from '@/ui/gallery/Section';

/** Parts of buying lessons that no page shows. */
export const Payment = () => (
  <Section title="ChooseTimeView">
    <PricingProvider>
      <ChooseTimeView index={1} />
    </PricingProvider>
  </Section>
);
