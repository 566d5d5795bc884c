import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n';
import { device } from '@/platform/device';
import { $router } from '@/shell/router';
import { WelcomeClip } from '@/ui/animations/WelcomeClip';
import { MainButton } from '@/ui/button/MainButton';
import { Icon } from '@/ui/icons';
import { ChangeLanguage } from '@/ui/language/ChangeLanguage';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';
import { Screen } from '@/ui/screen/Screen';
import { I18Text } from '@/ui/text/I18Text';
import { COLOR } from '@/ui/theme';

import { SocialButton } from '../social/SocialButton';
import { useLoginSocial } from '../social/useLoginSocial';

const BACKGROUND = COLOR.gray[1000];

/** Welcomes learners in Vietnam: the phone number comes first. */
export function SplasherVN() {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const isWide = useIsWide();
  return (
    <Screen
      preset="auto"
      backgroundColor={BACKGROUND}
      statusBarStyle="light"
      safeAreaEdges={['bottom']}
      contentContainerStyle={[styles.page, { paddingTop: top }, isWide && styles.row]}
    >
      <View style={isWide ? styles.half : styles.upper}>
        <View style={[styles.clips, isWide && styles.wideClips]}>
          {(['video_gv', 'video_hv'] as const).map((name) => (
            <View key={name} style={styles.clip}>
              <WelcomeClip name={name} />
            </View>
          ))}
        </View>
        <Icon icon="iconLogin_one" size={96} containerStyle={styles.emblem} />
      </View>
      <View style={[styles.actions, isWide && styles.half, isWide && isTablet && styles.wideActions]}>
        <I18Text
          tx="flowuservn.login_title"
          size={width < 360 ? 'lg' : 'xl'}
          weight="bold"
          color={COLOR.white}
          align="center"
          // Browsers shrink no text: there it takes the lines that it needs.
          numberOfLines={device.platform === 'web' ? undefined : 2}
          adjustsFontSizeToFit
          role="heading"
          aria-level={1}
        />
        <MainButton
          look="white"
          icon="gtPhone"
          tx="flowuservn.login_with_phone"
          onPress={() => $router.push('SignUp', { type: 'phone', isGlobalUser: false })}
        />
        <SocialAccounts />
        <View style={styles.line} />
        <MainButton
          testID="splasherLogin.VN"
          tx="flowuservn.signin"
          onPress={() => $router.push('Login', { isPhoneType: true, isGlobalUser: false })}
        />
      </View>
      <ChangeLanguage />
    </Screen>
  );
}

function SocialAccounts() {
  const { onLogin } = useLoginSocial();
  const { t } = useTranslation();
  return (
    <View style={styles.social}>
      <I18Text tx="flowuservn.login_with" size={14} color={COLOR.white} />
      <View style={styles.icons}>
        <SocialButton icon="google2" label={t('auth.signUpOption.google')} onPress={() => void onLogin('google')} />
        <SocialButton icon="gtFacebook" label={t('auth.signUpOption.fb')} onPress={() => void onLogin('fb')} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  row: { flexDirection: 'row' },
  // Takes what the buttons leave.
  upper: { flexGrow: 1, flexBasis: 150 },
  half: { flex: 1, alignSelf: 'center' },
  clips: { flex: 1, flexDirection: 'row', gap: 8, padding: 8 },
  wideClips: { aspectRatio: 4 / 3, paddingHorizontal: SPACE.dialog },
  clip: { flex: 1, borderRadius: 24, overflow: 'hidden' },
  emblem: { position: 'absolute', bottom: -24, alignSelf: 'center' },
  wideActions: { paddingHorizontal: 64 },
  actions: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.blocks,
    paddingHorizontal: SPACE.dialog,
    paddingTop: 32,
    paddingBottom: 24,
  },
  social: { alignItems: 'center', gap: 12 },
  icons: { flexDirection: 'row', gap: 16 },
  line: { alignSelf: 'stretch', height: 1, backgroundColor: 'rgba(255, 255, 255, 0.15)' },
});
