import { Config, IMAGE_DEFAULT, settings } from '../config';
import { RoleMemberT, RoomStatusT, TypeCommunityRoomT } from './communityRoomEnums';
import { UserLevel } from './enums';

const ID = '6357598baa94e6001d86571c';
const START = 1666668939;

const member = (user_id: number, name: string, country: string, role: RoleMemberT = RoleMemberT.USER) => ({
  user_id,
  name,
  avatar: `${settings.images}/images/learners/${user_id}.svg`,
  joined_at: START,
  level: UserLevel.INTERMEDIATE,
  country,
  role,
});

const speakers = [
  member(7101, 'Khanh', 'VN', RoleMemberT.OWNER),
  member(7102, 'Haruka', 'JP', RoleMemberT.ADMIN),
  member(7103, 'Tuan', 'VN'),
  member(7104, 'Oliver', 'GB'),
  member(7105, 'Zsofia', 'HU'),
  member(7106, 'Jonas', 'DE'),
];

const audiences = [
  member(7107, 'Ploy', 'TH'),
  member(7108, 'Thao', 'VN'),
  member(7109, 'Duc', 'VN'),
  member(7110, 'Mei', 'CN'),
  member(7111, 'Kenta', 'JP'),
];

/** A sample room as the service would send it: the lobby shows it, and its recording can be played. */
export const DemoGroupTalk = {
  id: ID,
  topic_title: 'The south of Vietnam has a dry and a rainy season. Which of them do you like better? Tell us why.',
  topic_id: null,
  schedule_at: null,
  end_at: null,
  start_at: START,
  allow_raise: true,
  type: TypeCommunityRoomT.PUBLIC,
  status: RoomStatusT.RUNNING,
  recommend_level: UserLevel.ELEMENTARY,
  invite_code: 'wemk7r4q',
  member_count: speakers.length + audiences.length,
  owner_id: 7100,
  owner_avatar: IMAGE_DEFAULT,
  owner_name: 'Ngoc',
  country: 'VN',
  url_video: `${settings.videos}/classdemo/grouptalk.mp4?autoplay=1`,
  speakers,
  audiences,
  member_raise_hand: [7107, 7104],
  version: 1,
  share_link: `${Config.DOMAIN_URL.replace(/\/$/, '')}/community-rooms/${ID}`,
};
