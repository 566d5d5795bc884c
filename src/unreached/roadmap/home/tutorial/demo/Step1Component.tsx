/*
 * Draws the first step of the guide: a title that folds and unfolds two cards, one for each group
 * of teachers. The button on a card opens the dialog through its ref and passes on which teachers
 * were chosen; the dialog then asks for the level.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type TranslationKey, useTranslation } from '@/i18n';
import { Collapse, Flag, I18Text, Icon, PillButton, Touch } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';

import { GuideStep } from '../GuideStep';
import { guideStyles } from '../guideStyles';
import { SelectTypeOfDemoClassDialog, type SelectTypeOfDemoClassRef } from './SelectTypeOfDemoClassDialog';

/**
 * The country picks the flag and is also the key of the card, so it must differ between entries.
 * Only isNative reaches the dialog.
 */
const CLASSES: { country: string; tx: TranslationKey; isNative: boolean }[] = [
  { country: 'gb', tx: 'common.class_with_native_teachers', isNative: true },
  { country: 'ph', tx: 'common.class_with_filipino_teachers', isNative: false },
];

/** Shows how a lesson goes, with the teachers of one's choice. */
export function Step1Component() {
  const { t } = useTranslation();
  // Unfolded at first, and again after each new mount, as nothing stores it.
  const [isOpen, setOpen] = useState(true);
  // One dialog serves both cards, so the choice travels with the call and not as a prop.
  const dialog = useRef<SelectTypeOfDemoClassRef>(null);
  const title = (
    <Touch role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.title}>
      <I18Text tx="common.watch_demo_class" size="md" weight="bold" style={styles.text} />
      <Icon icon={isOpen ? 'chevronup' : 'chevrondown'} size={20} />
    </Touch>
  );
  // The dialog stands beside the folding part and not in it, so that folding the cards leaves it
  // alone.
  return (
    <GuideStep number={1} title={title}>
      <Collapse isOpen={isOpen}>
        <View style={styles.cards}>
          {CLASSES.map(({ country, tx, isNative }) => (
            <View key={country} role="group" aria-label={t(tx)} style={[guideStyles.card, styles.card]}>
              <Flag country={country} size={32} />
              <I18Text tx={tx} weight="medium" style={styles.name} />
              <PillButton tx="common.watch" onPress={() => dialog.current?.onPresent(isNative)} />
            </View>
          ))}
        </View>
      </Collapse>
      <SelectTypeOfDemoClassDialog ref={dialog} />
    </GuideStep>
  );
}

/**
 * The title's margin of -8 cancels its padding of 8: the text lines up with the cards while the
 * area to press reaches further out. On a tablet the cards start from a basis of 0 and grow alike,
 * so a longer name does not make its card wider.
 */
const styles = StyleSheet.create({
  title: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 28,
    marginStart: -8,
    paddingHorizontal: 8,
    borderRadius: 8,
  },
  text: { flexShrink: 1 },
  name: { flex: 1 },
  cards: { flexDirection: isTablet ? 'row' : 'column', gap: SPACE.cards, paddingTop: 12 },
  card: {
    flexGrow: 1,
    flexBasis: isTablet ? 0 : 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
});
