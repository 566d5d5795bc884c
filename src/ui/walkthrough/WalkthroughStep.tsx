import { type ReactNode, useEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';

import type { Stop } from './Walkthrough';
import { useWalkthrough } from './WalkthroughProvider';

interface WalkthroughStepProps extends Omit<Stop, 'view'> {
  children: ReactNode;
}

/** The walkthrough can point at what stands in it. */
export function WalkthroughStep({ name, order, label, children }: WalkthroughStepProps) {
  const walkthrough = useWalkthrough();
  const view = useRef<HostInstance>(null);
  useEffect(() => walkthrough.add({ name, order, label, view }), [walkthrough, name, order, label]);
  return (
    <View ref={view} collapsable={false}>
      {children}
    </View>
  );
}
