import { memo } from 'react';
import { shallowEqual } from 'react-redux';

import type { GroupMember } from '@/core/model/communityRoom';
import { RoleMemberT } from '@/core/model/communityRoomEnums';
import { PersonName, PersonTile } from '@/room';
import { Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

import { MemberPicture } from './MemberPicture';
import { MicrophoneSign } from './MicrophoneSign';
import { openMember } from '../members/openMember';
import { useChannelMember } from './useChannelMember';

interface MemberTileProps {
  member: GroupMember;
  /** Width to height. */
  shape: number;
  faceSize?: number;
}

/** Somebody on the stage. Members are compared by their fields: a room that is fetched anew brings new records. */
export const MemberTile = memo(
  function MemberTile({ member, shape, faceSize }: MemberTileProps) {
    const { userId: id, avatar, country, role } = member;
    const { isMe, uid, isSeen, isMuted } = useChannelMember(id);
    const name = isMe ? 'You' : member.name;
    return (
      <PersonTile
        person={{ id, avatar }}
        picture={isSeen && <MemberPicture uid={uid} avatar={avatar} label={name} />}
        shape={shape}
        faceSize={faceSize}
        foot={
          <PersonName
            person={{ name, country }}
            voice={<MicrophoneSign uid={uid} isMuted={isMuted} />}
            color={role === RoleMemberT.ADMIN ? COLOR.primary[500] : undefined}
          >
            {role === RoleMemberT.OWNER && <Icon icon="iconHost" size={16} />}
          </PersonName>
        }
        label={name}
        onPress={() => openMember(member)}
      />
    );
  },
  ({ member: before, ...look }, { member: after, ...nextLook }) =>
    shallowEqual(before, after) && shallowEqual(look, nextLook),
);
