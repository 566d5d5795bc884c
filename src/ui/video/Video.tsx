import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { settings } from '@/core/config';
import { WebView } from '@/platform/webView';

import { Icon } from '../icons';
import { Image } from '../images/Image';
import { COLOR } from '../theme';
import { Touch } from '../touch/Touch';

interface VideoProps {
  /** As `videoIdOf` reads it. */
  id: string;
  /** Whose or which video it is. */
  label: string;
  /** Gives it its height. */
  style?: StyleProp<ViewStyle>;
}

/** A video of the video site: a still until it is pressed, so that a long list loads no players. */
export function Video({ id, label, style }: VideoProps) {
  const [playing, setPlaying] = useState<string>();
  if (playing === id) {
    return (
      <View style={[styles.box, style]}>
        <WebView url={`${settings.videos}/embed/${id}?autoplay=1`} label={label} />
      </View>
    );
  }
  return (
    <Touch role="button" aria-label={label} onPress={() => setPlaying(id)} style={[styles.box, style]}>
      <Image source={`${settings.videos}/vi/${id}/0.jpg`} style={StyleSheet.absoluteFill} />
      <View style={styles.middle}>
        <Icon icon="youtubePlay" size={56} />
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: COLOR.gray[100] },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
