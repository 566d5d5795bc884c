import { StyleSheet, View } from 'react-native';

import { useStateOf } from '@/core/State';
import { useTranslation } from '@/i18n';
import { I18Text, Icon, MainButton } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { SPACE } from '@/ui/layout/space';
import { Pulse } from '@/ui/motion/Pulse';
import { COLOR } from '@/ui/theme';

import { ControlRoom } from '../controls/ControlRoom';
import { stay, voice } from '../services';

// It shows when the network has gone, so it has to be here before.
fetchIcons('tavoSorry');

const Disconnected = () => (
  <>
    <Icon icon="tavoSorry" size={120} />
    <I18Text tx="roomTalk.disconnected" role="heading" size="md" weight="medium" color={COLOR.white} />
    <MainButton tx="vocabulary.action_retry" look="outline" onPress={() => void stay.retry()} style={styles.button} />
  </>
);

/** The room until its voices are joined, and after they were lost. */
export function UserJoining() {
  const { t } = useTranslation();
  const isLost = useStateOf(voice.isLost);
  return (
    <View style={styles.body}>
      <View style={styles.middle} role="status" aria-label={isLost ? undefined : t('common.webLoading')}>
        {isLost ? <Disconnected /> : <Pulse size={80} color={COLOR.primary[500]} />}
      </View>
      <ControlRoom />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACE.blocks, padding: SPACE.dialog },
  button: { alignSelf: 'center' },
});
