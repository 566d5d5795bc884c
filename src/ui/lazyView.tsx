import { type ComponentType, useEffect, useState } from 'react';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

const AT_REST = 3000;

/**
 * A view whose code is fetched when it is first shown. While it can't be fetched nothing stands in its place, and the
 * next showing tries again: a lost connection must not take the app down. `isAhead` fetches it soon after the start,
 * for what has to appear without a connection too.
 */
export function lazyView<Props extends object>(load: Load<Props>, isAhead = false): ComponentType<Props> {
  let View: ComponentType<Props> | undefined;
  const fetch = () =>
    load().then(
      (module) => {
        View = module.default;
      },
      (error: unknown) => console.warn('[UI] could not fetch a view', error),
    );
  if (isAhead) setTimeout(fetch, AT_REST);

  return function LazyView(props: Props) {
    const [, setFetched] = useState(View !== undefined);
    // After every drawing: a failed fetch changes nothing, so only a new reason to draw brings the next try.
    useEffect(() => {
      if (!View) void fetch().then(() => View && setFetched(true));
    });
    return View ? <View {...props} /> : null;
  };
}
