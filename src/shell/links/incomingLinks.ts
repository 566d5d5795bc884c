import { Linking } from 'react-native';

import { push } from '@/platform/push';

import { ownLinks } from './openAddress';

/** Links to the running app: from the system, from the push service, from the app itself. Returns the removal. */
export function onIncomingLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  const removals = [() => subscription.remove(), push.onLink(listener), ownLinks.listen(listener)];
  return () => removals.forEach((remove) => remove());
}
