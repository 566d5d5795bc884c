import type { ReactNode } from 'react';

import { AudienceView } from './AudienceView';
import { AvatarView } from './AvatarView';
import { GenderView } from './GenderView';
import { InputNameView } from './InputNameView';
import type { ProfileStep } from './nextStep';
import { UpdateInfoSuccessfullyView } from './UpdateInfoSuccessfullyView';
import { UpdatePhoneView } from './UpdatePhoneView';

const PAGES: Record<ProfileStep, ReactNode> = {
  phone: <UpdatePhoneView />,
  name: <InputNameView />,
  audience: <AudienceView />,
  gender: <GenderView />,
  avatar: <AvatarView />,
  success: <UpdateInfoSuccessfullyView />,
};

const ProfilePage = ({ step }: { step: ProfileStep }) => PAGES[step];
export default ProfilePage;
