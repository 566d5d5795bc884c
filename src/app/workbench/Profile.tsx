import { profileSteps } from '@/signin/profile/profileSteps';
import { Opener } from '@/ui/gallery/Opener';
import { Section } from '@/ui/gallery/Section';

/** The step of a profile to which no other one leads. */
export const Profile = () => (
  <Section title="AvatarView">
    <Opener label="A picture for the profile" onPress={() => profileSteps.step.set('avatar')} />
  </Section>
);
