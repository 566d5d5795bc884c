import { VideoTrack } from '@livekit/react-native';
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VideoViewProps } from '../../media/types';
import type { RoomMedia } from './RoomMedia';

export const groupVideoOf = (media: RoomMedia) =>
  function GroupVideo({ uid, accessibilityLabel }: VideoViewProps) {
    const track = useSyncExternalStore(media.onPictures, () => media.cameraOf(uid)?.publication.track);
    return (
      <View style={StyleSheet.absoluteFill} accessible={!!accessibilityLabel} accessibilityLabel={accessibilityLabel}>
        {track && (
          <VideoTrack
            key={track.sid}
            trackRef={media.cameraOf(uid)}
            style={styles.picture}
            objectFit="contain"
            mirror
          />
        )}
      </View>
    );
  };

const styles = StyleSheet.create({ picture: { flex: 1 } });
