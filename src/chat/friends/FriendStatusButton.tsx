import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Latest } from '@/core/Latest';
import { useFriendStatsById } from '@/core/store/accessors';
import { I18Text, MainButton, PillButton } from '@/ui';
import { COLOR } from '@/ui/theme';

import { friendBlock, type FriendButton, type FriendPlace } from './friendBlock';
import { acceptRequest, addFriend, cancelRequest, declineRequest } from './friendship';
import { openConversation } from './openConversation';
import { useFriendTask } from './useFriendTask';

const STEPS = {
  add: addFriend,
  cancel: cancelRequest,
  accept: acceptRequest,
  decline: declineRequest,
  chat: openConversation,
} as const;

const FACES = {
  add: { tx: 'profile.friends.add_friend', icon: 'addUser', look: 'primary', smallLook: 'tinted' },
  cancel: { tx: 'profile.friends.cancel', look: 'quiet', smallLook: 'quiet' },
  accept: { tx: 'profile.friends.accept', look: 'primary', smallLook: 'filled' },
  decline: { tx: 'profile.friends.decline', look: 'quiet', smallLook: 'quiet' },
  friends: { tx: 'profile.friends.friend', icon: 'userCheck', look: 'quiet', smallLook: 'tinted' },
  chat: { label: 'Chat', icon: 'chat', look: 'white', smallLook: 'outline' },
} as const;

interface FriendStatusButtonProps {
  item: { id: number };
  /** Without it there is room for large buttons. */
  type?: FriendPlace;
  isMySelf?: boolean;
  /** Called by "Friends". */
  onPress?: () => void;
  /** Of the line of buttons. */
  style?: StyleProp<ViewStyle>;
}

/** How the learner stands to another one, as buttons for what can be done about it. */
export function FriendStatusButton({ item: { id }, type, isMySelf = false, onPress, style }: FriendStatusButtonProps) {
  const status = useFriendStatsById(id)?.status;
  const [pressed, setPressed] = useState<FriendButton>();
  const { isBusy, run, shield } = useFriendTask();
  // Who has closed the profile meanwhile, or signed out, is led nowhere.
  const [latest] = useState(() => new Latest());
  useEffect(() => () => latest.withdraw(), [latest]);
  if (isMySelf) return null;

  const press = (button: FriendButton) => {
    if (button === 'friends') return onPress?.();
    setPressed(button);
    run(() => STEPS[button](id, latest.ask()));
  };
  const { buttons, isDeclined, isCompact } = friendBlock(status, type);
  return (
    <>
      {isDeclined && (
        <I18Text
          tx="profile.friends.decline_title"
          color={COLOR.gray[700]}
          {...(isCompact ? { size: 'xs' } : { align: 'center' })}
        />
      )}
      {buttons.length > 0 && (
        <View style={[styles.buttons, style]}>
          {buttons.map((button, place) => {
            const { look, smallLook, ...face } = FACES[button];
            const isLoading = isBusy && pressed === button;
            const props = { ...face, tintsIcon: true, isLoading, onPress: () => press(button) };
            // The focus stays on the button that comes in place of the pressed one.
            if (isCompact) return <PillButton key={place} {...props} look={smallLook} />;
            const shape = [styles.wide, look === 'white' && styles.outline];
            return <MainButton key={place} {...props} look={look} style={shape} />;
          })}
        </View>
      )}
      {shield}
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  wide: { flex: 1 },
  outline: { borderWidth: 1, borderColor: COLOR.primary[500] },
});
