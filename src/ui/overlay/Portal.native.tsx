import { Fragment, type ReactNode, useEffect, useId, useLayoutEffect } from 'react';

import { State, useStateOf } from '@/core/State';

interface Entry {
  id: string;
  content: ReactNode;
}

const entries = new State<readonly Entry[]>([]);

function put(entry: Entry): void {
  const shown = entries.get();
  const isKnown = shown.some(({ id }) => id === entry.id);
  entries.set(isKnown ? shown.map((other) => (other.id === entry.id ? entry : other)) : [...shown, entry]);
}

/** Draws its content above the whole app, in the order of opening. */
export function Portal({ children }: { children: ReactNode; isModal?: boolean }) {
  const id = useId();
  useLayoutEffect(() => put({ id, content: children }), [id, children]);
  useEffect(() => () => entries.set(entries.get().filter((entry) => entry.id !== id)), [id]);
  return null;
}

/** Stands once, after the screens and inside all providers. */
export function PortalHost() {
  return useStateOf(entries).map(({ id, content }) => <Fragment key={id}>{content}</Fragment>);
}
