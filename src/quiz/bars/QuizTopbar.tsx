import { useTranslation } from '@/i18n';
import { Icon } from '@/ui';

/** How far the learner is, and how much time is left. */
export const QuizTopbar = ({ onBack }: { onBack: () => void }) => (
  <Icon icon="back" accessibilityLabel={useTranslation().t('common.back')} onPress={onBack} />
);
