import NetInfo from '@react-native-community/netinfo';
import { getCarrierNameAsync } from 'expo-cellular';

import type { Network } from './types';

let isConnected: boolean | null = null;

NetInfo.addEventListener((state) => {
  isConnected = state.isConnected;
});

export const network: Network = {
  carrier: async () => (await getCarrierNameAsync()) ?? '',
  isOffline: () => isConnected === false,
  onReturn: (listener) => NetInfo.addEventListener((state) => state.isConnected && listener()),
};
