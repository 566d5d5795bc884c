import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useIsAuthorized } from '@/core/store/accessors';
import { useParams } from '@/shell/router';
import { profileSteps } from '@/signin';
import { ChangeLanguage, I18Text, Screen } from '@/ui';
import Gallery from '@/ui/gallery/Gallery';
import { Opener } from '@/ui/gallery/Opener';
import { Section } from '@/ui/gallery/Section';
import { lazyView } from '@/ui/lazyView';
import { COLOR, INK } from '@/ui/theme';

import { Pages } from './Pages';
import { Payment } from './Payment';
import { People } from './People';
import { QuickReplies } from './QuickReplies';
import { Rooms } from './Rooms';

const RealtimeBench = lazyView(() => import('@/realtime/workbench/RealtimeBench'));

/** The step of a profile to which no other one leads. */
const Profile = () => (
  <Section title="AvatarView">
    <Opener label="A picture for the profile" onPress={() => profileSteps.step.set('avatar')} />
  </Section>
);

/** Everything that can be tried by hand: a lesson, for a learner, and every shared component. */
export default function Workbench() {
  const isAuthorized = useIsAuthorized();
  const { top } = useSafeAreaInsets();
  const { problem } = useParams('Workbench');
  return (
    <Screen>
      <View style={[styles.bar, { height: top + 56 }]}>
        <ChangeLanguage />
      </View>
      {problem && <I18Text text={problem} role="alert" color={INK.red} style={styles.problem} />}
      {isAuthorized && <RealtimeBench />}
      <Gallery>
        {isAuthorized && (
          <>
            <People />
            <Profile />
            <Rooms />
            <Pages />
            <Payment />
          </>
        )}
        <QuickReplies />
      </Gallery>
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { zIndex: 1, backgroundColor: COLOR.gray[1000] },
  problem: { padding: 16 },
});
