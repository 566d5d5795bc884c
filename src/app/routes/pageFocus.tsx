import type { ReactElement } from 'react';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { $t } from '@/i18n';
import { navigationRef } from '@/shell/router';
import { focusOn } from '@/ui/overlay/focusOn';
import { isPassing } from '@/ui/touch/followChoiceKeys';

import { nameOfPage } from './titleOf';
import { WayToTabs } from './WayToTabs';

interface PageProps {
  route: { key: string };
  children: ReactElement;
}

/** Marks a page in the document by its route. */
export const pageLayout = ({ route, children }: PageProps) => (
  <View nativeID={route.key} style={styles.page}>
    {children}
  </View>
);

/** The same for one that stands in a tab. */
export const tabPageLayout = ({ route, children }: PageProps) => (
  <View nativeID={route.key} style={styles.page}>
    <WayToTabs />
    {children}
  </View>
);

/** What had the focus last on each page. */
const last = new WeakMap<HTMLElement, HTMLElement>();

function pageInFront(): HTMLElement | undefined {
  const route = navigationRef.getCurrentRoute();
  const page = document.getElementById(route?.key ?? '') ?? undefined;
  const name = nameOfPage(navigationRef.getCurrentOptions(), route, $t);
  // Without a name it only holds the pages that are still to come.
  if (page && name) Object.assign(page, { role: 'main', ariaLabel: name });
  return page;
}

function enter(page: HTMLElement, isReturn: boolean): void {
  // A field may have taken the focus already.
  if (page.contains(document.activeElement)) return;
  const opener = isReturn ? last.get(page) : undefined;
  opener?.focus({ preventScroll: true });
  if (opener && document.activeElement === opener) return;
  focusOn(page);
}

/** The tab that an arrow key has opened, on its way to others maybe. */
let passed: Element | null = null;

/** The tabs' pages leave the focus there, and those that cover the tabs take it. */
const staysOnTab = (page: HTMLElement): boolean =>
  passed === document.activeElement && passed?.closest('[id]')?.contains(page) === true;

/** For a press on a tab. One that is open already leads into its page. */
export function followTabPress(isOpen: boolean): void {
  passed = isPassing ? document.activeElement : null;
  const page = isOpen ? pageInFront() : undefined;
  if (page) focusOn(page);
}

/**
 * Phones tell a screen reader of a new page. In a browser it takes the focus, so that its name is read and the next key
 * meets its first control; on the way back the focus returns to what had opened the page.
 */
export function usePageFocus(): void {
  useEffect(() => {
    let current = pageInFront();
    const remember = ({ target }: FocusEvent) => {
      if (!current || !(target instanceof HTMLElement)) return;
      // A sheet on the page is gone when one comes back.
      if (target.closest('#root') && !target.closest('[role="dialog"]')) last.set(current, target);
    };
    const rename = () => {
      const page = pageInFront();
      // The button that has brought the new content may have gone with the old one.
      if (page && page === current && document.activeElement === document.body) enter(page, false);
    };
    const follow = () => {
      const page = pageInFront();
      if (!page || page === current) return;
      const isReturn = current?.isConnected === false;
      current = page;
      if (!staysOnTab(page)) enter(page, isReturn);
    };
    document.addEventListener('focusin', remember);
    const removals = [navigationRef.addListener('state', follow), navigationRef.addListener('options', rename)];
    return () => {
      document.removeEventListener('focusin', remember);
      removals.forEach((remove) => remove());
    };
  }, []);
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
