import type { RecentLesson } from '@/core/model/afterLessonRecords';
import { useAppLevel } from '@/core/store/accessors';
import { truncateText } from '@/core/text';
import { toImageURI } from '@/core/toImageURI';
import { $router } from '@/shell/router';
import { Avatar, I18Text, PictureRow, PillButton } from '@/ui';
import { COLOR } from '@/ui/theme';

import type { FriendPlace } from './friendBlock';
import { UnixTimestampConverter } from './UnixTimestampConverter';

export const PICTURE = 72;
const TITLE_LENGTH = 50;

interface RecentHistoryItemProps {
  item: RecentLesson;
  /** In a group's room nothing else can be heard. */
  type?: FriendPlace;
  /** Closes what holds the row, before the lesson opens. */
  onLeave?: () => void;
}

/** A lesson that somebody had lately, to be heard where they allow it. */
export function RecentHistoryItem({ item, type, onLeave }: RecentHistoryItemProps) {
  const levelName = useAppLevel(item.topic_level)?.topic_name;
  const listen = () => {
    onLeave?.();
    $router.push('RoomHistoryScreen', { historyId: item.id });
  };
  return (
    <PictureRow
      role="group"
      aria-label={item.topic_title}
      picture={<Avatar uri={toImageURI(item.topic_image, 256)} size={PICTURE} />}
      end={item.allowed_to_listen && type !== 'room_talk' && <PillButton label="Listen" onPress={listen} />}
    >
      <I18Text text={truncateText(item.topic_title, TITLE_LENGTH)} weight="medium" numberOfLines={2} />
      <I18Text text={item.topic_level === 0 ? 'Beginner' : levelName} size="xs" color={COLOR.gray[700]} />
      <UnixTimestampConverter time={item.left_at} />
    </PictureRow>
  );
}
