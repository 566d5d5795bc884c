import { type ReactNode, useId, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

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
      <View style={[styles.bar, barStyle]}>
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
  /** On a wide screen they stand above the rows, in the middle. */
  tabs: { flexBasis: 720, flexShrink: 1, flexDirection: 'row' },
  /** Above the titles: a finger reaches beyond an icon. */
  side: { flexGrow: 1, paddingStart: 16, paddingEnd: 4, alignItems: 'flex-start', zIndex: 1 },
  end: { paddingStart: 4, paddingEnd: 16, alignItems: 'flex-end' },
  /** Where nothing stands: as wide as an icon, and the first to give way. */
  room: { flexGrow: 1, flexBasis: 44, flexShrink: 1000 },
  page: { flex: 1 },
});
