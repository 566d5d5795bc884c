import { StyleSheet, View } from 'react-native';

import type { ToastOptions } from '@/core/notices';

import { Icon } from '../../icons';
import { SPACE } from '../../layout/space';
import { ProgressBar } from '../../progress/ProgressBar';
import { I18Text } from '../../text/I18Text';
import { COLOR } from '../../theme';
import { Touch } from '../../touch/Touch';

/** A title and a text on a dark card, with what the kind of notice adds: progress, answers, or a press. */
export function CardToast({ toast, hasAnswers = false }: { toast: ToastOptions; hasAnswers?: boolean }) {
  const { text1, text2, onPress, props = {} } = toast;
  // A disabled button around the answers would tell a screen reader that they are disabled too.
  const Card = (onPress ? Touch : View) as typeof Touch;
  return (
    <Card style={styles.card} {...(onPress && { onPress, role: 'button' as const })}>
      <View style={styles.row}>
        <Icon icon="onlyLogo" size={24} />
        <I18Text text={text1} color={COLOR.white} weight="medium" size={18} numberOfLines={2} style={styles.title} />
      </View>
      {text2 ? <I18Text text={text2} color={COLOR.white} numberOfLines={4} /> : null}
      {props.progress && <ProgressBar label={text1} />}
      {hasAnswers && (props.onReject || props.onAccept) && (
        <View style={styles.row}>
          {props.onReject && (
            <Touch role="button" onPress={props.onReject} style={styles.answer}>
              <I18Text tx="common.installLater" color={COLOR.white} weight="black" align="center" />
            </Touch>
          )}
          {props.onAccept && (
            <Touch role="button" onPress={props.onAccept} style={[styles.answer, styles.accept]}>
              <I18Text tx="common.installNow" color={COLOR.gray[800]} weight="medium" align="center" />
            </Touch>
          )}
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: '98%', gap: 8, borderRadius: 16, padding: SPACE.card, backgroundColor: COLOR.gray[800] },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  answer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 4,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: COLOR.white,
    paddingVertical: 10,
  },
  accept: { backgroundColor: COLOR.white },
});
