import { timeAgo } from '@/core/dates/timeAgo';
import { serviceClock } from '@/core/http';
import { useTranslation } from '@/i18n';
import { I18Text } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

const ONLINE_FOR_MS = 5 * 60_000;

const isOnline = (updateAt: number): boolean => serviceClock.now() - updateAt < ONLINE_FOR_MS;

/** Whether somebody is there, or since when not. `updateAt` is the last sign of them, in milliseconds since 1970. */
export function OnlineStatus({ updateAt }: { updateAt: number }) {
  const { language } = useTranslation();
  return isOnline(updateAt) ? (
    <I18Text text="Online" size="xs" color={INK.green} />
  ) : (
    <I18Text text={timeAgo(updateAt, language)} size="xs" color={COLOR.gray[700]} />
  );
}
