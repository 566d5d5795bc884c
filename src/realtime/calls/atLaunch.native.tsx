import { AppRegistry } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { TavoExtraActivity } from '@/shell/router/constants';

import { startRealtime } from '../services';
import { CallingView } from './CallingView';
import { useRingingCall } from './useRingingCall';

/** What the phone shows over the lock screen: only the call, without the rest of the app. */
function CallingApp() {
  const payload = useRingingCall();
  return <SafeAreaProvider>{payload ? <CallingView payload={payload} /> : null}</SafeAreaProvider>;
}

// A push can start the app without a screen: whoever rings must be there before the first component.
startRealtime();
AppRegistry.registerComponent(TavoExtraActivity.TAVO_CALLING, () => CallingApp);
