import { useEffect, useRef } from 'react';

import type { VideoViewProps } from '../types';
import type { WebRtcEngine } from './WebRtcEngine';

const style = { width: '100%', height: '100%', objectFit: 'cover', display: 'block' } as const;
/** People know themselves from the mirror. */
const mirrored = { ...style, transform: 'scaleX(-1)' } as const;

export const videoViewOf = (engine: WebRtcEngine) =>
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
        style={uid === 0 ? mirrored : style}
      />
    );
  };
