import './wayToTabs.css';
import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui/text/I18Text';
import { COLOR, INK } from '@/ui/theme';
import { Touch } from '@/ui/touch/Touch';

/** The tabs stand below all pages, and so are the last there. */
const goToTabs = (): void =>
  [...document.querySelectorAll('[role="tablist"]')]
    .at(-1)
    ?.querySelector<HTMLElement>('[role="tab"][aria-selected="true"]')
    ?.focus();

/** The first stop of a page that stands in a tab: behind it a hundred others can lie, and only then the tabs. */
export const WayToTabs = () => (
  <View {...{ dataSet: { wayToTabs: '' } }} style={styles.place}>
    <Touch role="link" onPress={goToTabs} style={styles.way}>
      <I18Text tx="tabbar.skipToTabs" weight="medium" color={INK.link} />
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 8, start: 8, zIndex: 1 },
  way: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: COLOR.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
});
