import { getCarrierNameAsync } from 'expo-cellular';

import type { Network } from './types';

export const network: Network = { carrier: async () => (await getCarrierNameAsync()) ?? '' };
