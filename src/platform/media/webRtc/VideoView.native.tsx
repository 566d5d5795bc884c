import { type MediaStream as PhoneStream, RTCView } from '@livekit/react-native-webrtc';
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VideoLook, VideoViewProps } from '../types';
import type { WebRtcEngine } from './WebRtcEngine';

export const videoViewOf = (engine: WebRtcEngine, { objectFit, isMirrored }: VideoLook) =>
  function VideoView({ uid, accessibilityLabel }: VideoViewProps) {
    // The view looks for a picture only when it gets another stream, and a member's comes later than the stream.
    const picture = useSyncExternalStore(engine.onStreams, () => engine.streamOf(uid)?.getVideoTracks()[0]);
    const stream = engine.streamOf(uid) as PhoneStream | undefined;
    return (
      <View style={StyleSheet.absoluteFill} accessible={!!accessibilityLabel} accessibilityLabel={accessibilityLabel}>
        {picture && stream && (
          <RTCView
            streamURL={stream.toURL()}
            style={styles.picture}
            objectFit={objectFit}
            mirror={isMirrored(uid)}
            // Android draws pictures in layers: the learner's own can lie over somebody else's.
            zOrder={uid === 0 ? 1 : 0}
          />
        )}
      </View>
    );
  };

const styles = StyleSheet.create({ picture: { flex: 1 } });
