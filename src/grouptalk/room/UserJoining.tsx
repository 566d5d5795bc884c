import { View } from 'react-native';

import { I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

import { ControlRoom } from '../controls/ControlRoom';

/** The room while its voices are not there yet, or gone. */
export function UserJoining() {
  return (
    <View style={{ flex: 1 }}>
      <I18Text text="Under construction: joining." color={COLOR.white} />
      <ControlRoom />
    </View>
  );
}
