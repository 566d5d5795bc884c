import { useNavigation } from '@react-navigation/native';

import { useTranslation } from '@/i18n';
import { useClosePage } from '@/shell/router';
import { Icon } from '@/ui';

/** The way back, where there is one: a tab has none. */
export function useBackIcon() {
  const { t } = useTranslation();
  const isTab = useNavigation().getState()?.type === 'tab';
  const close = useClosePage();
  return isTab ? undefined : <Icon icon="back" accessibilityLabel={t('common.back')} onPress={close} />;
}
