import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { inviteUserToSpeakAction } from '@/core/store/groupTalk/actions';
import { store } from '@/core/store/store';
import { Avatar, I18Text, Icon, PictureRow, PillButton, useFocusKept } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR } from '@/ui/theme';

import { rolesOf } from '../roles';
import { useLevelLabel } from '../useLevelLabel';
import type { RaisedHand } from './raisedHands';

/** Somebody who would like to speak. */
export const RaisedHandRow = memo(function RaisedHandRow({ hand }: { hand: RaisedHand }) {
  const { userId, name, avatar, level } = hand;
  const [isInvited, setInvited] = useState(false);
  const levelName = useLevelLabel(level);
  const isZoomed = useIsZoomed();
  useFocusKept();
  const add = () => {
    setInvited(true);
    const { communityRoomId } = rolesOf(store.getState());
    // The store tells failures.
    store.dispatch(inviteUserToSpeakAction({ communityRoomId, userId })).catch(() => setInvited(false));
  };
  return (
    <PictureRow
      role="group"
      aria-label={name}
      picture={
        !isZoomed && (
          <View>
            <Avatar uri={avatar} size={56} />
            <View style={styles.mark}>
              <Icon icon="icRaiseHand" size={14} />
            </View>
          </View>
        )
      }
      end={
        isInvited ? (
          <PillButton tx="roomTalk.added" disabled />
        ) : (
          <PillButton tx="roomTalk.add" icon="microphone" tintsIcon look="filled" onPress={add} />
        )
      }
    >
      <I18Text text={name} weight="bold" numberOfLines={2} />
      {levelName !== '' && <I18Text text={levelName} size={isZoomed ? 'xxs' : 'xs'} color={COLOR.gray[700]} />}
    </PictureRow>
  );
});

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    end: -4,
    bottom: -4,
    padding: 4,
    borderRadius: 12,
    backgroundColor: COLOR.white,
  },
});
