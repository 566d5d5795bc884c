import { type ReactNode, useId, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { COLOR } from '../theme';
import { Pager } from './Pager';
import { type Tab, tabId, TabRow } from './TabRow';

export interface TabPage extends Tab {
  /** Built when its tab is first shown, and kept. */
  page: ReactNode;
}

interface TabViewProps {
  tabs: readonly TabPage[];
  /** The key of the tab that shows first. */
  start?: string;
  look?: 'line' | 'pills';
  /** Stand beside the titles, a way back for instance. */
  left?: ReactNode;
  right?: ReactNode;
  barStyle?: StyleProp<ViewStyle>;
}

/** Pages under tabs, changed by a press or a swipe. */
export function TabView({ tabs, start, look, left, right, barStyle }: TabViewProps) {
  const id = useId();
  const [shown, setIndex] = useState(() =>
    Math.max(
      0,
      tabs.findIndex(({ key }) => key === start),
    ),
  );
  const index = Math.min(shown, tabs.length - 1);
  return (
    <View style={styles.view}>
      <View style={[styles.bar, Boolean(left ?? right) && styles.header, barStyle]}>
        {left ? <View style={styles.side}>{left}</View> : right && <View style={styles.room} />}
        <View style={styles.tabs}>
          <TabRow id={id} tabs={tabs} index={index} onPick={setIndex} look={look} />
        </View>
        {right ? <View style={[styles.side, styles.end]}>{right}</View> : left && <View style={styles.room} />}
      </View>
      <Pager index={index} onTurn={setIndex} hasMouse={false}>
        {tabs.map((tab) => (
          <View key={tab.key} role="tabpanel" aria-labelledby={tabId(id, tab)} style={styles.page}>
            {tab.page}
          </View>
        ))}
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  /** With a way back it is the page's header, and as high as others. */
  header: { minHeight: 64, borderBottomWidth: 1, borderBottomColor: COLOR.gray[300] },
  /** On a wide screen they stand above the rows, in the middle. Their line lies on the header's. */
  tabs: { flexBasis: 720, flexShrink: 1, flexDirection: 'row', alignSelf: 'stretch' },
  /** Above the titles: a finger reaches beyond an icon. */
  side: { flexGrow: 1, paddingStart: 14, paddingEnd: 6, alignItems: 'flex-start', zIndex: 1 },
  end: { paddingStart: 6, paddingEnd: 14, alignItems: 'flex-end' },
  /** Where nothing stands: as wide as an icon, and the first to give way. */
  room: { flexGrow: 1, flexBasis: 44, flexShrink: 1000 },
  page: { flex: 1 },
});
