import { Icon, type IconName } from '@/ui';

import { usePictureSize } from './usePictureSize';

/** The mascot of a popup. */
export const DialogPicture = ({ icon, size }: { icon: IconName; size: number }) => (
  <Icon icon={icon} size={usePictureSize(size)} />
);
