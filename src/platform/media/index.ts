import { videoViewOf } from './browser/VideoView';
import { WebRtcEngine } from './browser/WebRtcEngine';
import type { MediaEngine, VideoView as View } from './types';

export * from './types';

const engine = new WebRtcEngine();

/** The one voice and video engine. */
export const $agora: MediaEngine = engine;

export const VideoView: View = videoViewOf(engine);
