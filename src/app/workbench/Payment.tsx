import { StyleSheet, View } from 'react-native';

import { ChooseTimeView } from '@/payment/pricing/ChooseTimeView';
import { PricingProvider } from '@/payment/pricing/PricingProvider';
import { Section } from '@/ui/gallery/Section';

/** Parts of buying lessons that no page shows. */
export const Payment = () => (
  <Section title="ChooseTimeView">
    <View style={styles.step}>
      <PricingProvider>
        <ChooseTimeView index={1} />
      </PricingProvider>
    </View>
  </Section>
);

const styles = StyleSheet.create({ step: { width: '100%', maxWidth: 500 } });
