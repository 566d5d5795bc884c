import { useRoute } from '@react-navigation/native';

import { useTranslation } from '@/i18n';
import { MessageView } from '@/ui/screen/MessageView';
import { Screen } from '@/ui/screen/Screen';

import { titleOf } from './titleOf';
import { useWayBack } from './useWayBack';

/** Stands where a screen is still to come: its title and a way back. */
export default function PlaceholderScreen() {
  const { name } = useRoute();
  const { t } = useTranslation();
  const goBack = useWayBack();
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView
        icon="tavofighting"
        text={titleOf(name, t) ?? name}
        action={goBack && { tx: 'common.back', look: 'quiet', onPress: goBack }}
      />
    </Screen>
  );
}
