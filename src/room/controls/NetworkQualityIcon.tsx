import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type TranslationKey, useTranslation } from '@/i18n';
import { $agora } from '@/platform/media';
import { Icon } from '@/ui';
import { fetchIcons } from '@/ui/icons';

import { type NetworkIcon, networkIcon } from './networkIcon';

// They are due when nothing can be fetched any more.
fetchIcons('wifiNormal', 'wifiBad', 'wifiOff');

const NAMES: Record<NetworkIcon, TranslationKey> = {
  wifiExcellent: 'internet.connected',
  wifiNormal: 'internet.connected',
  wifiBad: 'room.camera.disabled_by_mod.title',
  wifiOff: 'internet.connecting',
};

/** How well the learner's network carries the lesson. */
export const NetworkQualityIcon = memo(function NetworkQualityIcon() {
  const { t } = useTranslation();
  const [icon, setIcon] = useState(() => networkIcon());
  useEffect(() => $agora.on('onNetworkQuality', (report) => report.uid === 0 && setIcon(networkIcon(report))), []);
  return <View style={styles.place}>{icon && <Icon icon={icon} size={24} accessibilityLabel={t(NAMES[icon])} />}</View>;
});

const styles = StyleSheet.create({
  place: { width: 24, height: 24, margin: 4 },
});
