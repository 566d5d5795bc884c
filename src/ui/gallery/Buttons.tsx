import { View } from 'react-native';

import { ActivityButton } from '../button/ActivityButton';
import { BGIconButton } from '../button/BGIconButton';
import { BGTextButton } from '../button/BGTextButton';
import { Button } from '../button/Button';
import { ButtonIconText } from '../button/ButtonIconText';
import { CloseButton } from '../button/CloseButton';
import { MainButton } from '../button/MainButton';
import { PillButton } from '../button/PillButton';
import { ProfileButton } from '../button/ProfileButton';
import { RoundButton } from '../button/RoundButton';
import { Icon } from '../icons';
import { Divider } from '../layout/Divider';
import { COLOR } from '../theme';
import { Section } from './Section';

const action = { backgroundColor: COLOR.primary[500], style: { height: 48, borderRadius: 24 } };
const ignore = () => undefined;
const LONG = 'A longer description that needs more than one line on a phone';

export const Buttons = () => (
  <>
    <Section title="MainButton, RoundButton, CloseButton">
      {(['primary', 'blue', 'yellow', 'white', 'quiet', 'outline', 'danger'] as const).map((look) => (
        <View key={look} style={look === 'outline' && { borderRadius: 25, backgroundColor: COLOR.gray[900] }}>
          <MainButton label={`Main ${look}`} look={look} />
        </View>
      ))}
      <MainButton label="Main disabled" disabled />
      <MainButton label="Main loading" isLoading />
      <RoundButton icon="google" accessibilityLabel="Google" backgroundColor={COLOR.white} />
      <CloseButton hasDisc onPress={ignore} />
      <CloseButton onPress={ignore} />
    </Section>
    <Section title="PillButton">
      {(['filled', 'outline', 'tinted', 'quiet', 'blue', 'plain'] as const).map((look) => (
        <PillButton key={look} label={`Pill ${look}`} look={look} />
      ))}
      <PillButton label="Pill disabled" disabled />
      <PillButton label="Pill loading" isLoading />
    </Section>
    <Section title="ActivityButton">
      <ActivityButton {...action} label="Continue" weight="medium" />
      <ActivityButton {...action} label="Continue" weight="medium" isLoading disabled />
      <ActivityButton {...action} label="Speak" icon="microphone" gap={8} />
      <ActivityButton label="Without a fill" />
    </Section>
    <Section title="BGTextButton, BGIconButton">
      <BGTextButton backgroundStyle="primary" text="Details" weight="medium" useShadow />
      <BGTextButton backgroundStyle="yellow" text="Yellow" weight="medium" />
      <BGTextButton bgIcon="buttonGray" text="Gray" weight="medium" />
      <BGTextButton backgroundStyle="primary" text="Loading" isLoading />
      <BGTextButton useImageBackground bgIcon="buttonYellow" text="Picture" weight="medium" />
      {[false, true].map((isLoading) => (
        <BGIconButton
          key={String(isLoading)}
          accessibilityLabel="Menu"
          bgIcon="buttonBlueCircle"
          icon="menu"
          size={24}
          color="white"
          style={{ width: 48, height: 48 }}
          isLoading={isLoading}
        />
      ))}
    </Section>
    <Section title="Button">
      <Button title="Solid" radius={8} />
      <Button title="Outline" type="outline" radius={8} />
      <Button title="Clear" type="clear" />
      <Button title="Raised" raised radius={8} uppercase />
      <Button title="Disabled" disabled radius={8} />
      <Button title="Disabled" type="outline" disabled radius={8} />
      <Button title="Loading" loading radius={8} />
      <Button radius="8" iconRight icon={<Icon icon="arrowRight" size={20} />}>
        Icon
      </Button>
    </Section>
    <Section title="ButtonIconText, ProfileButton, Divider">
      <View style={{ flexBasis: 320, flexShrink: 1, gap: 12 }}>
        <ButtonIconText icon="bookCircle" iconSize={32} title="Beginner" description={LONG} focus />
        <ButtonIconText iconUrl="/icons/flagVN.svg" title="Travel" description="With a remote picture" />
        <ButtonIconText title="Only a title" />
        <Divider />
        <ProfileButton title="Log out" backgroundColor="#e6e2e0" weight="bold" alignSelf="center" />
      </View>
    </Section>
  </>
);
