import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { $notifier } from '@/core/notices';
import { untilAnswered } from '@/core/untilAnswered';
import { I18Text, Icon, SwitchMark, Touch } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';

import { menuRow } from '../rows/menuRow';
import { publicHistories } from './publicHistories';

/** Lets others listen to the learner's lessons, or not. After a refusal it stays where it was put. */
export function ToggleSwitch({ text }: { text: string }) {
  const [isOn, setOn] = useState(false);
  const isZoomed = useIsZoomed();
  useEffect(() => untilAnswered(() => publicHistories.load().then(setOn)), []);

  const toggle = () => {
    setOn(!isOn);
    publicHistories.save(!isOn).catch($notifier.errorMessage);
  };
  return (
    <Touch role="switch" aria-checked={isOn} onPress={toggle} style={menuRow}>
      {!isZoomed && <Icon icon="iconListenner" size={24} />}
      <I18Text text={text} style={styles.text} />
      <SwitchMark isOn={isOn} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
});
