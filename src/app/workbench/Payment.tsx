import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTask } from '@/core/useTask';
import { ChooseTimeView } from '@/payment/global/pricing/ChooseTimeView';
import { PricingProvider } from '@/payment/global/pricing/PricingProvider';
import { TopBarGlobalView } from '@/payment/global/result/TopBarGlobalView';
import { Opener } from '@/ui/gallery/Opener';
import { Section } from '@/ui/gallery/Section';

import { openRoute } from './openWorkbench';

const STEPS = 4;

/** Parts of buying lessons that no page shows: a step, the bar's steps and menu, and a page that none leads to. */
export function Payment() {
  const [step, setStep] = useState(1);
  const { run } = useTask(openRoute);
  return (
    <Section title="ChooseTimeView, TopBarGlobalView, PaymentResult">
      <View style={styles.choice}>
        <PricingProvider>
          <ChooseTimeView index={1} />
        </PricingProvider>
      </View>
      <View style={styles.bar}>
        <TopBarGlobalView rightstep menu step={step} onBack={() => setStep((now) => Math.max(now - 1, 0))} />
      </View>
      <Opener label="Next step" onPress={() => setStep((now) => Math.min(now + 1, STEPS))} />
      <Opener label="Empty page" onPress={() => void run('PaymentResult')} />
    </Section>
  );
}

const styles = StyleSheet.create({
  choice: { width: '100%', maxWidth: 500 },
  bar: { width: '100%' },
});
