/**
 * What browsers and the service say to each other on the WebSocket `/media`, one JSON text a message. It only brings
 * the members of a channel together: sound and pictures then flow between their browsers.
 *
 * A browser sends `join` first. The service answers `welcome` or `refused`, and tells the others `joined`. Whoever comes
 * makes the offer to everybody who was there before, so two offers never cross. Who comes back in the same session goes
 * on with the connections of before.
 *
 * A member stands in a channel once: a new `join` under the same member id takes the place of the older connection,
 * which is told `replaced` and closed (that browser then stays away), and the others hear `joined` with the new session.
 */

export interface ChannelMember {
  /** The learner's or teacher's user id. */
  id: number;
  /** Made anew with every join, unless connections have outlived a cut. Signals of an earlier one are dropped by it. */
  session: string;
  /** What this member sends at the moment. */
  audio: boolean;
  video: boolean;
}

export interface Signal {
  /** Both sessions belong to a signal: a late one must not disturb a newer connection. */
  session: string;
  toSession: string;
  description?: { type: 'offer' | 'answer' | 'pranswer' | 'rollback'; sdp?: string };
  candidate?: {
    candidate?: string;
    sdpMid?: string | null;
    sdpMLineIndex?: number | null;
    usernameFragment?: string | null;
  };
}

export type ToService =
  /** `token` is the credential's, valid for this channel and member. A listener (`speaks` false) only receives. */
  | { type: 'join'; channel: string; token: string; member: ChannelMember; speaks: boolean }
  | ({ type: 'signal'; to: number } & Signal)
  | { type: 'sending'; audio: boolean; video: boolean }
  /** Leaves in order. */
  | { type: 'leave' }
  /** Answered by `pong`: tells a silent connection from a dead one. Whoever says nothing for six seconds is lost. */
  | { type: 'ping' };

export type FromService =
  /** Everybody else who is in the channel. Of those `lost` the connection broke, and they may come back. */
  | { type: 'welcome'; members: ChannelMember[]; lost: ChannelMember[] }
  /** The credential does not open this channel. The service closes the connection. */
  | { type: 'refused'; reason: string }
  | { type: 'replaced' }
  | { type: 'joined'; member: ChannelMember }
  /** `lost`: the connection broke without a `leave`; sound may still flow, and the member may come back. */
  | { type: 'left'; id: number; session: string; lost: boolean }
  | ({ type: 'signal'; from: number } & Signal)
  | { type: 'sending'; id: number; audio: boolean; video: boolean }
  | { type: 'pong' };
