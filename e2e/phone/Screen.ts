import { type Fields, moduleOf, nothing } from './modules.ts';

interface Drawn {
  view: string;
  props: Fields;
  /** By it React Native knows whom an event is for. */
  handle: unknown;
  children: Drawn[];
}

/** The page of a tab that is not in front. */
const isAway = ({ view, props }: Drawn): boolean => view === 'RNSScreen' && props.activityState === 0;

const all = (from: Drawn[]): Drawn[] => from.flatMap((drawn) => (isAway(drawn) ? [] : [drawn, ...all(drawn.children)]));

const textOf = (from: Drawn[], between = ''): string =>
  all(from)
    .flatMap(({ props }) => props.text ?? [])
    .join(between);

const isDisabled = ({ props }: Drawn): boolean =>
  (props.accessibilityState as { disabled?: boolean } | undefined)?.disabled === true;

/** React Native knows two names for it. */
const roleOf = ({ props }: Drawn): unknown => props.role ?? props.accessibilityRole;

const copy = (drawn: Drawn, children: Drawn[], props: Fields = {}): Drawn => ({
  ...drawn,
  children: [...children],
  props: { ...drawn.props, ...props },
});

const isCalled = (drawn: Drawn, name: string): boolean =>
  drawn.props.accessibilityLabel === name || textOf([drawn]) === name;

const PRESSED = new Set<unknown>(['button', 'imagebutton', 'radio', 'tab', 'link']);

/** Every view is as large: lists draw the rows that have room. */
const SIZE = [0, 0, 390, 300];

/** What React Native draws on: it keeps the views, and has no places for them. */
export class Screen {
  /** What can be seen. An app may have a second root, as for a call over the lock. */
  front = 0;
  private roots = new Map<number, Drawn[]>();
  private tellApp: (handle: unknown, event: string, data: object) => void = nothing;

  readonly drawing = moduleOf(
    {
      createNode: (_tag: number, view: string, _root: number, props: Fields, handle: unknown): Drawn => ({
        view,
        props: { ...props },
        handle,
        children: [],
      }),
      cloneNode: (drawn: Drawn) => copy(drawn, drawn.children),
      cloneNodeWithNewProps: (drawn: Drawn, props: Fields) => copy(drawn, drawn.children, props),
      // The new children come one by one.
      cloneNodeWithNewChildren: (drawn: Drawn) => copy(drawn, []),
      cloneNodeWithNewChildrenAndProps: (drawn: Drawn, props: Fields) => copy(drawn, [], props),
      appendChild: (drawn: Drawn, child: Drawn) => void drawn.children.push(child),
      createChildSet: () => [],
      appendChildToSet: (set: Drawn[], child: Drawn) => void set.push(child),
      completeRoot: (root: number, set: Drawn[]) => void this.roots.set(root, set),
      measureLayout: (_of: Drawn, _in: Drawn, _fail: unknown, tell: (...place: number[]) => void) => tell(...SIZE),
      registerEventHandler: (tell: typeof this.tellApp) => void (this.tellApp = tell),
      unstable_DefaultEventPriority: 16,
      unstable_getCurrentEventPriority: () => 16,
    },
    nothing,
  );

  /** Where React Native looks for those around a touched view. */
  readonly tree = {
    getParentNode: ({ handle }: Drawn): unknown =>
      all(this.drawn).find(({ children }) => children.some((child) => child.handle === handle))?.handle,
  };

  private get drawn(): Drawn[] {
    return this.roots.get(this.front) ?? [];
  }

  texts = (): string => textOf(this.drawn, ' ');

  /** A button, a link or a choice. False as long as there is none, or it is disabled. */
  press(name: string): boolean {
    const button = all(this.drawn).find(
      (drawn) => PRESSED.has(roleOf(drawn)) && !isDisabled(drawn) && isCalled(drawn, name),
    );
    if (!button) return false;
    const touch = { identifier: 0, pageX: 0, pageY: 0, timestamp: performance.now() };
    this.tellApp(button.handle, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    this.tellApp(button.handle, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
    return true;
  }

  /** Types into the fields, from the first on. */
  type(...texts: string[]): void {
    const fields = all(this.drawn).filter(({ view }) => view === 'AndroidTextInput');
    texts.forEach((text, index) => {
      this.tellApp(fields[index]?.handle, 'topFocus', {});
      this.tellApp(fields[index]?.handle, 'topChange', { text, eventCount: 1 });
    });
  }
}
