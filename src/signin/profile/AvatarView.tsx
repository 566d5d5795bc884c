import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import { ProfileStepPage } from './ProfileStepPage';
import { profileSteps } from './profileSteps';

/** Room for the learner's picture. No step leads here yet, and it saves nothing. */
export const AvatarView = () => (
  <ProfileStepPage title="Avatar của bạn" onContinue={profileSteps.close}>
    <I18Text tx="common.skip" color={INK.gray} style={styles.skip} />
    <View style={styles.picture} />
  </ProfileStepPage>
);

const styles = StyleSheet.create({
  skip: { alignSelf: 'flex-end' },
  picture: { alignSelf: 'center', width: 192, height: 192, borderRadius: 96, backgroundColor: COLOR.bluer[100] },
});
