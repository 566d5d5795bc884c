import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { settings } from '@/core/config';
import { useStateOf } from '@/core/State';
import { WebView } from '@/platform/webView';

import { Icon } from '../icons';
import { Image } from '../images/Image';
import { useFocusKept } from '../overlay/useFocusKept';
import { COLOR } from '../theme';
import { Touch } from '../touch/Touch';
import { playingVideo } from './playingVideo';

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
  const own = `${useId()}${id}`;
  const isPlaying = useStateOf(playingVideo) === own;
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (isPlaying) return navigation?.addListener('blur', () => playingVideo.set(undefined));
  }, [isPlaying, navigation]);
  useFocusKept();
  return (
    // A group: whoever has started it by a key goes on at its player.
    <View role="group" aria-label={isPlaying ? label : undefined}>
      {isPlaying ? (
        <View style={[styles.box, style]}>
          <WebView url={`${settings.videos}/embed/${id}?autoplay=1`} referrer={settings.website} label={label} />
        </View>
      ) : (
        <Touch role="button" aria-label={label} onPress={() => playingVideo.set(own)} style={[styles.box, style]}>
          <Image source={`${settings.videos}/vi/${id}/0.jpg`} style={StyleSheet.absoluteFill} />
          <View style={styles.middle}>
            <Icon icon="youtubePlay" size={56} />
          </View>
        </Touch>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: COLOR.gray[100] },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
