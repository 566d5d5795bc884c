import type { ReactNode } from 'react';

import { DialogCard } from '@/realtime/dialogs/DialogCard';
import { DialogPicture } from '@/realtime/dialogs/DialogPicture';
import { AModal, I18Text, type IconName } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { isTablet } from '@/ui/layout/deviceLayout';

// The network may be gone by the time they are shown.
fetchIcons('qZeriRev', 'qTimeout');

interface QuizDialogProps {
  isShow: boolean;
  icon: IconName;
  iconSize: number;
  title: string;
  /** The dim was tapped. Without it only the buttons lead on. */
  onDismiss?: () => void;
  /** What stands below the title. */
  children: ReactNode;
}

/** Lies over the quiz, whose clock goes on. */
export const QuizDialog = ({ isShow, icon, iconSize, title, onDismiss, children }: QuizDialogProps) => (
  <AModal isShow={isShow} position={isTablet ? 'center' : 'bottom'} label={title} onDismiss={onDismiss}>
    <DialogCard>
      <DialogPicture icon={icon} size={iconSize} />
      <I18Text text={title} size="lg" weight="medium" align="center" role="heading" />
      {children}
    </DialogCard>
  </AModal>
);
