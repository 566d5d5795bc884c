import type { NavigationProp, NavigationState, ParamListBase } from '@react-navigation/native';

interface Navigation extends Pick<NavigationProp<ParamListBase>, 'getParent' | 'dispatch'> {
  getState: () => NavigationState | undefined;
}

/** The stack that gets shorter when a page closes: its own or, where it stands alone, the one around that. */
export function stackToLeave(navigation: Navigation, page: string): Navigation | undefined {
  const stack = navigation.getState();
  const place = stack?.routes.findIndex(({ key }) => key === page) ?? -1;
  if (stack?.type !== 'stack' || place < 0) return undefined;
  if (place > 0) return navigation;
  const around = navigation.getParent();
  return stack.routes.length === 1 && around?.getState()?.type === 'stack' ? around : undefined;
}
