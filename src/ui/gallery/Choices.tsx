import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { $toash } from '@/core/notices';

import { Icon } from '../icons';
import { Collapse } from '../motion';
import { Dots, Pager } from '../pager';
import { DatePicker, type Option, Picker } from '../picker';
import { Popover, UIManager, usePopover } from '../popover';
import type { BottomSheetRef } from '../sheet';
import { I18Text } from '../text/I18Text';
import { COLOR } from '../theme';
import { Touch } from '../touch/Touch';
import { Opener } from './Opener';
import { Section } from './Section';

const levels = ['Beginner', 'Elementary', 'Intermediate', 'Advanced'].map((label) => ({ value: label, label }));
const times: Option<number>[] = Array.from({ length: 48 }, (_, slot) => ({
  value: slot,
  label: `${String(Math.floor(slot / 2)).padStart(2, '0')}:${slot % 2 ? '30' : '00'}`,
  section: slot < 24 ? 'Morning' : 'Afternoon',
}));
const steps = ['Choose a topic', 'Choose a teacher', 'Talk'];

/** As a navigation does: the popover goes first. */
const sayHello = () =>
  void UIManager.instance.waitForClean().then(() => $toash.show({ type: 'success', text1: 'Hello' }));

const Value = ({ text }: { text: string }) => (
  <View style={styles.value}>
    <I18Text text={text} style={styles.text} />
    <Icon icon="caretDown" size={16} />
  </View>
);

export function Choices() {
  const [level, setLevel] = useState<string>();
  const [time, setTime] = useState(20);
  const [day, setDay] = useState<string>();
  const calendar = useRef<BottomSheetRef>(null);
  const [step, setStep] = useState(0);
  const [pressed, setPressed] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const menu = usePopover();
  return (
    <Section title="Picker, DatePicker, Popover, Pager, Dots, Collapse">
      <Picker label="Level" options={levels} value={level} onPick={setLevel}>
        <Value text={level ?? 'Level'} />
      </Picker>
      <Picker label="Time" options={times} value={time} onPick={setTime}>
        <Value text={times[time]!.label} />
      </Picker>
      <Touch role="button" style={styles.value} onPress={() => calendar.current?.present()}>
        <Value text={day ?? 'Day'} />
      </Touch>
      <DatePicker ref={calendar} label="Day" value={day} onPick={setDay} />
      <Touch role="group" aria-label="A row" onPress={() => setPressed(pressed + 1)} style={styles.value}>
        <I18Text text={`A row, pressed ${pressed} times`} style={styles.text} />
        <Icon ref={menu.anchor} icon="threedot" accessibilityLabel="A lesson" onPress={menu.open} />
        <Popover {...menu} label="A lesson" dim={0.3} offset={-12} style={styles.menu}>
          <Opener label="Start now" onPress={menu.close} />
          <Opener label="Say hello" onPress={sayHello} />
        </Popover>
      </Touch>
      <View style={styles.steps}>
        <Pager index={step} onTurn={setStep}>
          {steps.map((text) => (
            <View key={text} style={styles.step}>
              <I18Text text={text} weight="bold" align="center" />
            </View>
          ))}
        </Pager>
        <Dots count={steps.length} index={step} />
        <Opener label="Next page" onPress={() => setStep((step + 1) % steps.length)} />
      </View>
      <View style={styles.folding}>
        <Opener label={isOpen ? 'Fold' : 'Unfold'} onPress={() => setOpen(!isOpen)} />
        <Collapse isOpen={isOpen}>
          <I18Text text="A part of a page that folds away." style={styles.folded} />
        </Collapse>
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  value: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minWidth: 140,
    height: 48,
    borderRadius: 12,
    paddingHorizontal: 16,
    backgroundColor: COLOR.white,
  },
  text: { flex: 1 },
  menu: { width: 240, gap: 12 },
  steps: { width: 300, height: 220, gap: 12, borderRadius: 12, padding: 12, backgroundColor: COLOR.white },
  folding: { width: 300 },
  folded: { paddingTop: 12 },
  step: { flex: 1, justifyContent: 'center', borderRadius: 12, backgroundColor: COLOR.background[100] },
});
