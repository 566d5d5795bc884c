import { type ReactNode, useEffect, useRef } from 'react';
import { type HostInstance, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';

import { PRESS_AT_ONCE } from '../keyboard/contexts';
import { SPACE } from '../layout/space';
import { prefersStillness } from '../motion/prefersStillness';
import { I18Text } from '../text/I18Text';
import { COLOR, INK } from '../theme';
import { Touch } from '../touch/Touch';

export interface Tab {
  key: string;
  tx?: TranslationKey;
  /** In place of `tx`. */
  text?: string;
  /** Stands behind the title, a number for instance, or a picture in place of a title. */
  badge?: ReactNode;
}

const INKS = {
  line: { active: INK.orange, other: INK.gray },
  /** They lie on a tinted ground. */
  pills: { active: INK.orange, other: COLOR.gray[700] },
  buttons: { active: COLOR.gray[900], other: COLOR.gray[900] },
} as const;

interface TabRowProps {
  /** Ties the tabs to their panels. */
  id: string;
  tabs: readonly Tab[];
  index: number;
  onPick: (index: number) => void;
  look?: keyof typeof INKS;
  /** For buttons below a title that begins at the page's edge; others stand in the middle. */
  isAtStart?: boolean;
}

export const tabId = (id: string, { key }: Tab): string => `${id}-${key}`;

/** The titles above a pager. Those that don't fit are reached by a swipe. */
export function TabRow({ id, tabs, index, onPick, look = 'line', isAtStart = false }: TabRowProps) {
  const row = useRef<ScrollViewInstance>(null);
  const buttons = useRef<(HostInstance | null)[]>([]);

  useEffect(() => {
    const frame = row.current?.getNativeScrollRef();
    const button = buttons.current[index];
    if (!frame || !button) return;
    const [view, tab] = [frame.getBoundingClientRect(), button.getBoundingClientRect()];
    const way = tab.x + tab.width / 2 - view.x - view.width / 2;
    row.current?.scrollTo({ x: frame.scrollLeft + way, animated: !prefersStillness() });
    // Tabs that come later move the others.
  }, [index, tabs.length]);

  return (
    <ScrollView
      {...PRESS_AT_ONCE}
      ref={row}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      <View role="tablist" style={[styles.tabs, styles[`${look}Row`], isAtStart && styles.atStart]}>
        {tabs.map((tab, place) => {
          const isActive = place === index;
          return (
            <Touch
              key={tab.key}
              ref={(button) => {
                buttons.current[place] = button;
              }}
              id={tabId(id, tab)}
              role="tab"
              aria-selected={isActive}
              onPress={() => onPick(place)}
              style={[styles.tab, styles[look], isActive && styles[`${look}Active`]]}
            >
              {(tab.tx ?? tab.text) && (
                <I18Text
                  tx={tab.tx}
                  text={tab.text}
                  weight="medium"
                  numberOfLines={1}
                  color={INKS[look][isActive ? 'active' : 'other']}
                />
              )}
              {tab.badge}
            </Touch>
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1 },
  content: { flexGrow: 1 },
  tabs: { flexDirection: 'row' },
  tab: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  lineRow: { flexGrow: 1 },
  line: { flexGrow: 1, paddingHorizontal: 16, borderBottomWidth: 3, borderBottomColor: COLOR.transparent },
  lineActive: { borderBottomColor: COLOR.primary[500] },
  pillsRow: {},
  pills: { gap: 4, paddingHorizontal: 16, borderRadius: 22 },
  pillsActive: { backgroundColor: COLOR.white },
  buttonsRow: { flexGrow: 1, justifyContent: 'center', gap: 8, paddingHorizontal: SPACE.page },
  atStart: { justifyContent: 'flex-start' },
  buttons: { paddingHorizontal: 20, borderRadius: 22, backgroundColor: COLOR.white },
  buttonsActive: { backgroundColor: COLOR.primary[500] },
});
