import { Fragment, useRef, useState } from 'react';

import { useIsInReview, useUserInfo } from '@/core/store/accessors';
import { type TranslationKey, useTranslation } from '@/i18n';
import { $router, useProfilePage } from '@/shell/router';
import { type BottomSheetRef, Divider, type IconName } from '@/ui';

import { NoteforTeacherModal } from '../note/NoteforTeacherModal';
import { Card } from '../rows/Card';
import { SettingItemView } from '../rows/SettingItemView';
import { GiftedCourse } from './GiftedCourse';

/** The service knows this entry by its Vietnamese name alone. */
const GIFTED = 'Khóa học được tặng';

/** Leads to all pages about the learner. */
export function MenuSettingCard() {
  const { t } = useTranslation();
  const user = useUserInfo();
  const isInReview = useIsInReview();
  const openPage = useProfilePage();
  const note = useRef<BottomSheetRef>(null);
  /** One for all gifted courses. */
  const [isOpen, setOpen] = useState(false);
  const gifts = isInReview ? [] : (user?.menu.filter(({ name }) => name === GIFTED) ?? []);

  const row = (iconName: IconName, title: TranslationKey, onPress: () => void) => (
    <SettingItemView iconName={iconName} title={t(title)} onPress={onPress} />
  );
  return (
    <Card>
      {row('usersquare', 'profile.profile', () => openPage('Account'))}
      <Divider />
      {row('history', 'profile.classhistory', () => openPage('History'))}
      <Divider />
      {row('historyreview', 'profile.rate_history', () => openPage('HistoryRating'))}
      <Divider />
      {!isInReview && (
        <>
          {row('shoppingcart', 'profile.payment_history', () => openPage('PurchaseHistory'))}
          <Divider />
        </>
      )}
      {row('userstar', 'profile.favorite_mod_title', () => openPage('Favourite'))}
      <Divider />
      {gifts.map(({ children }, at) => (
        <Fragment key={at}>
          <GiftedCourse pages={children} isOpen={isOpen} onToggle={() => setOpen(!isOpen)} />
          <Divider />
        </Fragment>
      ))}
      {row('alert', 'profile.noteforteacher', () => note.current?.present())}
      <Divider />
      {row('usermultiple', 'profile.friends.friend', () => $router.push('Friend'))}
      <NoteforTeacherModal ref={note} />
    </Card>
  );
}
