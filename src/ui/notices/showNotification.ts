import { randomUUID } from 'expo-crypto';

import { $toash } from '@/core/notices';

/** A notice at the top that leads somewhere when pressed. */
export const showNotification = (text1: string, text2: string, onPress?: () => void): void =>
  $toash.show({
    type: 'notification',
    text1,
    text2,
    onPress,
    position: 'top',
    visibilityTime: 5000,
    props: { uuid: randomUUID() },
  });
