import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTask } from '@/core/useTask';
import { TopBarGlobalView } from '@/payment/result/TopBarGlobalView';
import { Opener } from '@/ui/gallery/Opener';
import { Section } from '@/ui/gallery/Section';

import { openRoute } from './openWorkbench';

const STEPS = 4;

/** The steps and the menu, which no page shows. */
export function TopBars() {
  const [step, setStep] = useState(1);
  const { run } = useTask(openRoute);
  return (
    <Section title="TopBarGlobalView, PaymentResult">
      <View style={styles.bar}>
        <TopBarGlobalView rightstep menu step={step} onBack={() => setStep((now) => Math.max(now - 1, 0))} />
      </View>
      <Opener label="Next step" onPress={() => setStep((now) => Math.min(now + 1, STEPS))} />
      <Opener label="Empty page" onPress={() => void run('PaymentResult')} />
    </Section>
  );
}

const styles = StyleSheet.create({ bar: { width: '100%' } });
