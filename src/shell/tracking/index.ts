export { TavoTrackingEventName, TrackingCallAction, TrackingEvents } from './eventNames';
export { genTrackingEventName, getEvents, type MarketingEvent, MarketingEventsDict } from './marketingEvents';
export { type TrackingEventRecord, TrackingService } from './TrackingService';
