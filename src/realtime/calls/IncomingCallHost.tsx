import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { calls } from '@/platform/calls';
import { layers, Portal } from '@/ui/overlay';

import { CallingView } from './CallingView';

/** Covers the app with the call that rings, where the device has no call screen of its own. It stands once. */
export function IncomingCallHost() {
  const call = useSyncExternalStore(calls.onRinging, calls.ringing, calls.ringing);
  if (!call) return null;
  return (
    <Portal isModal>
      <View style={[layers.overlay, StyleSheet.absoluteFill]} role="alertdialog" aria-label={call.options.notificationTitle}>
        <CallingView payload={JSON.stringify(call.options.payload)} />
      </View>
    </Portal>
  );
}
