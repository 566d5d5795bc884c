import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { $notifier } from '@/core/notices';
import { untilAnswered } from '@/core/untilAnswered';
import { isRTL } from '@/i18n';
import { I18Text, Icon, Touch } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { prefersStillness } from '@/ui/motion/prefersStillness';
import { TransitionView } from '@/ui/motion/TransitionView';
import { COLOR } from '@/ui/theme';

import { menuRow } from '../rows/menuRow';
import { publicHistories } from './publicHistories';

/** How far the thumb goes. */
const WAY = isRTL ? -20 : 20;

/** Lets others listen to the learner's lessons, or not. After a refusal it stays where it was put. */
export function ToggleSwitch({ text }: { text: string }) {
  const [isOn, setOn] = useState(false);
  const isZoomed = useIsZoomed();
  useEffect(() => untilAnswered(() => publicHistories.load().then(setOn)), []);

  const toggle = () => {
    setOn(!isOn);
    publicHistories.save(!isOn).catch($notifier.errorMessage);
  };
  const slide = {
    transform: [{ translateX: isOn ? WAY : 0 }],
    transitionProperty: 'transform',
    transitionDuration: prefersStillness() ? '0ms' : '150ms',
  } as ViewStyle;
  return (
    <Touch role="switch" aria-checked={isOn} onPress={toggle} style={menuRow}>
      {!isZoomed && <Icon icon="iconListenner" size={24} />}
      <I18Text text={text} style={styles.text} />
      <View style={[styles.track, isOn && styles.on]}>
        <TransitionView style={[styles.thumb, slide]} />
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
  track: { width: 48, height: 28, padding: 2, borderRadius: 14, backgroundColor: COLOR.gray[400] },
  on: { backgroundColor: COLOR.primary[500] },
  thumb: { width: 24, height: 24, borderRadius: 12, backgroundColor: COLOR.white },
});
