import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { device } from '@/platform/device';
import { $router } from '@/shell/router';
import { WelcomeClip } from '@/ui/animations/WelcomeClip';
import { MainButton } from '@/ui/button/MainButton';
import { ChangeLanguage } from '@/ui/language/ChangeLanguage';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useIsWide } from '@/ui/layout/useIsWide';
import { Screen } from '@/ui/screen/Screen';
import { I18Text } from '@/ui/text/I18Text';
import { COLOR } from '@/ui/theme';

import { useLoginSocial } from '../social/useLoginSocial';

const MARGIN = 24;

const PROVIDERS = [
  { provider: 'google', icon: 'google2' },
  { provider: 'fb', icon: 'gtFacebook' },
  ...(device.platform === 'ios' ? ([{ provider: 'apple', icon: 'gtApple' }] as const) : []),
] as const;

/** Welcomes learners from abroad: social accounts and e-mail come first. */
export function SplasherGlobal() {
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const isWide = useIsWide();
  const { isLoading, loadingType, onLogin } = useLoginSocial();
  const clipHeight = ((isWide ? width / 2 : width) / 2 - MARGIN) * 1.5;
  const padding = { paddingTop: insets.top + 56, paddingBottom: insets.bottom + MARGIN };

  return (
    <Screen preset="auto" backgroundColor={COLOR.gray[1000]} statusBarStyle="light" contentContainerStyle={styles.page}>
      <View style={StyleSheet.absoluteFill}>
        <WelcomeClip name="gettingstarted" />
      </View>
      <View style={[styles.panel, padding, isWide && styles.row]}>
        <View style={[styles.clips, isWide ? { height: clipHeight } : [styles.upper, { maxHeight: clipHeight }]]}>
          {(['video_gv', 'video_hv'] as const).map((name) => (
            <View key={name} style={styles.clip}>
              <WelcomeClip name={name} />
            </View>
          ))}
        </View>
        <View style={[styles.actions, isWide && styles.half, isWide && isTablet && styles.wideActions]}>
          <I18Text
            tx="auth.signUpNote2"
            size={width < 360 ? 'lg' : 'xl'}
            weight="bold"
            color={COLOR.white}
            align="center"
            role="heading"
            aria-level={1}
            style={styles.title}
          />
          {PROVIDERS.map(({ provider, icon }) => (
            <MainButton
              key={provider}
              look="white"
              icon={icon}
              tx={`auth.signUpOption.${provider}`}
              isLoading={loadingType === provider}
              onPress={() => void onLogin(provider)}
            />
          ))}
          <MainButton
            look="white"
            icon="gtMail"
            tx="auth.signUpOption.email"
            onPress={() => $router.push('SignUp', { type: 'email', isGlobalUser: false })}
          />
          {!isWide && <View style={styles.space} />}
          <View style={styles.line} />
          <MainButton
            tx="auth.loginIfAMember"
            disabled={isLoading}
            onPress={() => $router.push('Login', { isPhoneType: false, isGlobalUser: true })}
          />
        </View>
      </View>
      <ChangeLanguage />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  panel: { flexGrow: 1, gap: MARGIN, paddingHorizontal: MARGIN, backgroundColor: 'rgba(17, 24, 39, 0.72)' },
  row: { flexDirection: 'row', alignItems: 'center' },
  clips: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  // Grows to its full height before anything else does.
  upper: { flexGrow: 100, flexBasis: 90 },
  clip: { aspectRatio: 2 / 3, borderRadius: 24, overflow: 'hidden' },
  actions: { flexGrow: 1, justifyContent: 'center', gap: 12 },
  half: { flex: 1 },
  wideActions: { paddingHorizontal: 40 },
  title: { marginBottom: 8 },
  space: { flexGrow: 1 },
  line: { height: 1, backgroundColor: 'rgba(255, 255, 255, 0.2)' },
});
