export { TavoTrackingEventName, TrackingCallAction, TrackingEvents } from './eventNames';
export { genTrackingEventName, getEvents, type MarketingEvent, MarketingEventsDict } from './marketingEvents';
export { type Track, track } from './track';
export { type TrackingEventRecord, TrackingService } from './TrackingService';
