import { registerGlobals } from '@livekit/react-native';

/** Gives a phone the browsers' classes for voice and video. Whoever uses them, or LiveKit, imports this first. */
registerGlobals();
