import { StyleSheet, View } from 'react-native';

import { $toash, type ToastOptions } from '@/core/notices';

import { CloseButton } from '../../button/CloseButton';
import { Icon } from '../../icons';
import { Image } from '../../images';
import { I18Text } from '../../text/I18Text';
import { COLOR, paint } from '../../theme';
import { Touch } from '../../touch/Touch';

const AVATAR = 40;
const GREEN = paint(COLOR.green[700]);

export function CloseToast({ color, onPress }: { color: string; onPress?: () => void }) {
  const close = () => {
    onPress?.();
    $toash.hide();
  };
  return <CloseButton color={color} onPress={close} />;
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
  fill,
  isRaisingHand,
}: {
  toast: ToastOptions;
  fill: string;
  isRaisingHand?: boolean;
}) {
  const { backgroundColor, color } = paint(fill);
  return (
    <View style={[styles.bar, { backgroundColor }]}>
      {isRaisingHand && <Avatar uri={toast.props?.avatar} isRaisingHand />}
      <I18Text text={toast.text1 || toast.text2} color={color} size={14} style={styles.message} />
      <CloseToast color={color} onPress={toast.onPress} />
    </View>
  );
}

/** A question on a bar, answered with its buttons. */
export function InviteToast({ toast: { text1, text2, props = {} } }: { toast: ToastOptions }) {
  return (
    <View style={[styles.bar, { backgroundColor: GREEN.backgroundColor }]}>
      <Avatar uri={props.avatar} />
      <View style={styles.question}>
        <I18Text text={text1 || text2} color={GREEN.color} size={16} />
        <View style={styles.answers}>
          {props.onReject && (
            <Touch role="button" onPress={props.onReject} style={styles.answer}>
              <I18Text tx="common.actionRefuse" color={GREEN.color} size={14} weight="medium" />
            </Touch>
          )}
          {props.onAccept && (
            <Touch role="button" onPress={props.onAccept} style={[styles.answer, styles.accept]}>
              <I18Text tx="common.actionAgree" size={14} weight="medium" />
            </Touch>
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
    end: -5,
    bottom: -5,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLOR.white,
  },
  question: { flex: 1, gap: 10, paddingEnd: 20 },
  answers: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  answer: { borderRadius: 20, borderWidth: 1, borderColor: GREEN.color, paddingVertical: 7, paddingHorizontal: 20 },
  accept: { borderColor: COLOR.white, backgroundColor: COLOR.white },
});
