/*
 * Confirms the request with a large icon, a bold line and a grey one below it, centred in the
 * shared card.
 */
import { StyleSheet, View } from 'react-native';

import { I18Text, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

import { guideStyles } from '../guideStyles';

/** The learner has asked for the free lesson. */
export const Step2RegisteredView = () => (
  <View style={[guideStyles.card, styles.message]}>
    <Icon icon="tavoOk" size={120} />
    <I18Text tx="common.register_successful" size="md" weight="bold" align="center" />
    <I18Text tx="common.tavo_will_contact_you_for_confirmation" align="center" color={COLOR.gray[700]} />
  </View>
);

/**
 * Listed after the shared card, so its gap of 8 replaces the card's own.
 */
const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 8 },
});
