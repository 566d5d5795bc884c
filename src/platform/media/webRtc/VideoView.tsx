import { useEffect, useRef } from 'react';

import type { VideoLook, VideoViewProps } from '../types';
import type { WebRtcEngine } from './WebRtcEngine';

const style = { width: '100%', height: '100%', display: 'block' } as const;

export const videoViewOf = (engine: WebRtcEngine, { objectFit, isMirrored }: VideoLook) =>
  function VideoView({ uid, accessibilityLabel }: VideoViewProps) {
    const view = useRef<HTMLVideoElement>(null);
    useEffect(() => {
      const show = () => {
        const stream = engine.streamOf(uid);
        if (view.current && view.current.srcObject !== stream) view.current.srcObject = stream ?? null;
      };
      show();
      return engine.onStreams(show);
    }, [uid]);
    // The sound comes from the engine: this is only the picture.
    return (
      <video
        ref={view}
        autoPlay
        playsInline
        muted
        aria-label={accessibilityLabel}
        style={{ ...style, objectFit, transform: isMirrored(uid) ? 'scaleX(-1)' : undefined }}
      />
    );
  };
