import { type Ref, useEffect } from 'react';
import { type HostInstance, StyleSheet, View, type ViewStyle } from 'react-native';

import { useStateOf } from '@/core/State';
import { useTranslation } from '@/i18n';
import { Icon, Touch } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { gradually } from '@/ui/motion/gradually';
import { MovingView } from '@/ui/motion/MovingView';
import { COLOR, INK } from '@/ui/theme';

import { holdHandlers } from './holdHandlers';
import type { MicroIcon } from './microIcon';
import type { Microphone } from './Microphone';

// Also without a connection the button has to tell whether it is open.
fetchIcons('microTalking', 'microMuted', 'microHold');

interface MicroButtonProps {
  ref?: Ref<HostInstance>;
  microphone: Microphone;
  icon: MicroIcon;
  isOpen: boolean;
  disabled: boolean;
}

/** Switches the microphone, or opens it while it is held. Whoever holds it sees that the others hear now. */
export function MicroButton({ ref, microphone, icon, isOpen, disabled }: MicroButtonProps) {
  const { t } = useTranslation();
  const isPressed = useStateOf(microphone.isPressed);
  const isTalking = icon === 'microHold' && isOpen;
  // A button that takes no press any more doesn't tell of its end either.
  useEffect(() => {
    if (disabled) microphone.letGo();
  }, [disabled, microphone]);

  const look = disabled ? styles.disabled : isTalking ? styles.talking : styles[icon];
  const size = { transform: [{ scale: isTalking ? 1.2 : isPressed ? 1.1 : 1 }] };
  return (
    <View>
      <MovingView style={[styles.face, look, gradually('all 120ms'), size]}>
        <Icon icon={icon} size={32} color={disabled ? COLOR.gray[400] : isTalking ? COLOR.white : undefined} />
      </MovingView>
      <Touch
        ref={ref}
        role="button"
        aria-label={t(isOpen ? 'room.closeMicro' : 'room.openMicro')}
        disabled={disabled}
        onPress={microphone.tap}
        style={[StyleSheet.absoluteFill, styles.touch]}
        {...(!disabled && holdHandlers(microphone))}
      />
    </View>
  );
}

const SIZE = 56;

const styles = StyleSheet.create({
  face: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, alignItems: 'center', justifyContent: 'center' },
  /** The browser may neither scroll nor zoom with a finger that talks. */
  touch: { borderRadius: SIZE / 2, touchAction: 'none' } as ViewStyle,
  disabled: { backgroundColor: COLOR.gray[100] },
  microMuted: { backgroundColor: COLOR.red[100] },
  microTalking: { backgroundColor: COLOR.bluer[100] },
  microHold: { backgroundColor: COLOR.primary[100] },
  talking: { backgroundColor: INK.blue, boxShadow: `0 0 0 6px ${COLOR.bluer[100]}` },
});
