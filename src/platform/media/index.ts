import { videoViewOf } from './browser/VideoView';
import { WebRtcEngine } from './browser/WebRtcEngine';
import type { MediaEngine, VideoView as View } from './types';

export * from './types';

const engine = new WebRtcEngine();

/** The one voice and video engine. */
export const $agora: MediaEngine = engine;

/** People know themselves from the mirror. */
export const VideoView: View = videoViewOf(engine, { objectFit: 'cover', isMirrored: (uid) => uid === 0 });
