import { memo } from 'react';
import { shallowEqual } from 'react-redux';

import type { GroupMember } from '@/core/model/communityRoom';
import { RoleMemberT } from '@/core/model/communityRoomEnums';
import { useStateOf } from '@/core/State';
import { useAppSelector } from '@/core/store/store';
import { $groupMedia, GroupVideo } from '@/platform/groupMedia';
import { useWave } from '@/room';
import { Icon } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR } from '@/ui/theme';

import { openMember } from '../members/openMember';
import { camera, voice } from '../services';
import { MicrophoneSign } from './MicrophoneSign';
import { StageTile } from './StageTile';

/** What the voice channel knows of a member. Whoever isn't in it counts as muted. */
function useChannelMember(userId: number) {
  const isMe = useAppSelector(({ USER }) => USER.current?.id === userId);
  const isOwnMuted = useStateOf(voice.isMuted);
  const isIn = useStateOf(camera.userIds).includes(userId);
  const isMuted = useStateOf(camera.userIdsMuted).includes(userId);
  const uid = isMe ? 0 : userId;
  return {
    isMe,
    uid,
    isSeen: useStateOf(camera.userIdsEnabledCamera).includes(uid),
    isMuted: isMe ? isOwnMuted : !isIn || isMuted,
  };
}

interface MemberTileProps {
  member: GroupMember;
  /** Width to height. */
  shape?: number;
}

/** Somebody on the stage. Members are compared by their fields: a room that is fetched anew brings new records. */
export const MemberTile = memo(
  function MemberTile({ member, shape }: MemberTileProps) {
    const { userId, role } = member;
    const { isMe, uid, isSeen, isMuted } = useChannelMember(userId);
    const { wave, isTalking } = useWave($groupMedia, uid, isMuted);
    const name = isMe ? 'You' : member.name;
    return (
      <StageTile
        member={{ ...member, name }}
        picture={isSeen && <GroupVideo uid={uid} accessibilityLabel={name} />}
        shape={shape}
        voice={<MicrophoneSign wave={wave} isMuted={isMuted} isTalking={isTalking} />}
        isTalking={isTalking}
        nameColor={role === RoleMemberT.ADMIN ? COLOR.primary[500] : undefined}
        mark={role === RoleMemberT.OWNER && <Icon icon="iconHost" size={isTablet ? 18 : 14} />}
        onPress={() => openMember(member)}
      />
    );
  },
  ({ member: before, shape }, { member: after, shape: nextShape }) =>
    shape === nextShape && shallowEqual(before, after),
);
