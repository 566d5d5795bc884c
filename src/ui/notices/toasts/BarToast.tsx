import { Pressable, StyleSheet, View } from 'react-native';

import { $toash, type ToastOptions } from '@/core/notices';

import { CloseButton } from '../../button/CloseButton';
import { Icon } from '../../icons';
import { Image } from '../../images';
import { I18Text } from '../../text/I18Text';
import { COLOR } from '../../theme';

const AVATAR = 40;

export function CloseToast({ onPress }: { onPress?: () => void }) {
  const close = () => {
    onPress?.();
    $toash.hide();
  };
  return <CloseButton color={COLOR.white} onPress={close} />;
}

function Avatar({ uri, isRaisingHand = false }: { uri?: string; isRaisingHand?: boolean }) {
  if (!uri) return null;
  return (
    <View>
      <Image source={{ uri }} style={styles.avatar} />
      {isRaisingHand && (
        <View style={styles.badge}>
          <Icon icon="icRaiseHand" size={18} />
        </View>
      )}
    </View>
  );
}

/** One message on a coloured bar. */
export function BarToast({
  toast,
  color,
  isRaisingHand,
}: {
  toast: ToastOptions;
  color: string;
  isRaisingHand?: boolean;
}) {
  return (
    <View style={[styles.bar, { backgroundColor: color }]}>
      {isRaisingHand && <Avatar uri={toast.props?.avatar} isRaisingHand />}
      <I18Text text={toast.text1 || toast.text2} color={COLOR.white} size={14} style={styles.message} />
      <CloseToast onPress={toast.onPress} />
    </View>
  );
}

/** A question on a bar, answered with its buttons. */
export function InviteToast({ toast: { text1, text2, props = {} } }: { toast: ToastOptions }) {
  return (
    <View style={[styles.bar, { backgroundColor: COLOR.green[700] }]}>
      <Avatar uri={props.avatar} />
      <View style={styles.question}>
        <I18Text text={text1 || text2} color={COLOR.white} size={16} />
        <View style={styles.answers}>
          {props.onReject && (
            <Pressable role="button" onPress={props.onReject} style={styles.answer}>
              <I18Text tx="common.actionRefuse" color={COLOR.white} size={14} weight="medium" />
            </Pressable>
          )}
          {props.onAccept && (
            <Pressable role="button" onPress={props.onAccept} style={[styles.answer, styles.accept]}>
              <I18Text tx="common.actionAgree" color={COLOR.green[700]} size={14} weight="medium" />
            </Pressable>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: '98%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 8,
    paddingVertical: 10,
    paddingHorizontal: 12,
  },
  message: { flex: 1 },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  badge: {
    position: 'absolute',
    right: -5,
    bottom: -5,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLOR.white,
  },
  question: { flex: 1, gap: 10, paddingRight: 20 },
  answers: { flexDirection: 'row', gap: 8 },
  answer: { borderRadius: 20, borderWidth: 1, borderColor: COLOR.white, paddingVertical: 7, paddingHorizontal: 20 },
  accept: { backgroundColor: COLOR.white },
});
