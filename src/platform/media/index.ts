import { LESSON_LOOK, type MediaEngine, type VideoView as View } from './types';
import { videoViewOf } from './webRtc/VideoView';
import { WebRtcEngine } from './webRtc/WebRtcEngine';

export * from './types';

const engine = new WebRtcEngine();

/** The one voice and video engine. */
export const $agora: MediaEngine = engine;

export const VideoView: View = videoViewOf(engine, LESSON_LOOK);
