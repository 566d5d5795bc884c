import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { EVENT_EMITTER } from '@/core/events';
import { useAppSelector } from '@/core/store/store';
import { I18Text, Icon, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

interface ListenerLineProps {
  disabled: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Tells how many listen, and opens the list of them. */
export function ListenerLine({ disabled, style }: ListenerLineProps) {
  const count = useAppSelector(({ groupTalk }) => groupTalk.audiences.length);
  return (
    <Touch
      role="button"
      disabled={disabled}
      onPress={() => EVENT_EMITTER.OPEN_LISTENNER_LIST_USER_IN_ROOM.emit()}
      style={[styles.line, style]}
    >
      <Icon icon="iconListenner" size={20} color={COLOR.gray[700]} />
      <I18Text text={`Listenner (${count})`} size="xs" weight="medium" color={COLOR.gray[700]} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 40,
  },
});
