import { timeAgo } from '@/core/dates/timeAgo';
import { useTranslation } from '@/i18n';
import { I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

/** How long ago something was, from Unix seconds. */
export function UnixTimestampConverter({ time }: { time: number }) {
  const { language } = useTranslation();
  return time > 0 && <I18Text text={timeAgo(time * 1000, language)} size="xs" color={COLOR.gray[700]} />;
}
