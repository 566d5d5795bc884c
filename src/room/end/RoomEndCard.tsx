import { useTranslation } from '@/i18n';
import { DialogCard } from '@/realtime/dialogs/DialogCard';
import { DialogPicture } from '@/realtime/dialogs/DialogPicture';
import { $router } from '@/shell/router';
import { I18Text, MainButton } from '@/ui';
import { COLOR } from '@/ui/theme';

import { endWords } from './endWords';
import type { RoomEndInfo } from './roomEndInfo';

/** Why the lesson is over, and the way on. */
export function RoomEndCard(info: Pick<RoomEndInfo, 'reason' | 'reasonCode'>) {
  const { language } = useTranslation();
  const { title, description } = endWords(info, language);
  return (
    <DialogCard>
      <DialogPicture icon="zeriRevAtCorner" size={160} />
      <I18Text {...title} size="lg" weight="bold" align="center" role="heading" />
      {description && <I18Text tx={description} align="center" color={COLOR.gray[700]} />}
      <MainButton tx="common.leave" onPress={$router.popToRoot} />
    </DialogCard>
  );
}
