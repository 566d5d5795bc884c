import type { WebSocket } from 'ws';

import type { ChannelMember, FromService, ToService } from '../../src/platform/media/signalling.ts';
import type { World } from '../world/world.ts';
import { onMessage } from './onMessage.ts';

type Join = Extract<ToService, { type: 'join' }>;

interface Place {
  token: string;
  member: ChannelMember;
  socket: WebSocket;
  /** The connection broke without a word: the place stays until the member comes back or is out of the room. */
  isLost: boolean;
}

/** Time for browsers to leave by themselves: when their lesson is over, or the learner has left a group room. */
const GRACE_MS = 3000;
/** Members ping every 1.5 s. After a longer silence than this their network is gone, and the others are told. */
const SILENCE_MS = 6000;

const say = (socket: WebSocket, message: FromService) => socket.send(JSON.stringify(message));

/** Brings the members of a room's voice and video channel together; sound and pictures do not pass here. */
export class MediaRelay {
  private readonly world: World;
  /** Who is in each channel, by member id, and who may come back. */
  private readonly channels = new Map<string, Map<number, Place>>();

  constructor(world: World) {
    this.world = world;
    world.rooms.watch((change, room) => {
      if (change === 'closed' && room) this.expelSoon(room.record.id);
    });
    world.communityRooms.watch((event, { id }) => {
      if (event === 'user_kicked') this.expel(id);
      if (event === 'closed' || event === 'user_left') this.expelSoon(id);
    });
  }

  connect(socket: WebSocket): void {
    let leave = (_lost: boolean): void => undefined;
    let pass = (_message: ToService): void => undefined;
    const silence = setTimeout(() => socket.terminate(), SILENCE_MS).unref();
    onMessage<ToService>(socket, (message) => {
      silence.refresh();
      if (message.type === 'ping') return say(socket, { type: 'pong' });
      if (message.type === 'leave') return leave(false);
      if (message.type !== 'join') return pass(message);
      leave(false);
      const place = this.join(socket, message);
      if (!place) return;
      leave = (lost) => this.leave(message.channel, place, lost);
      pass = (next) => this.pass(message.channel, place, next);
    });
    socket.on('close', () => {
      clearTimeout(silence);
      leave(true);
    });
  }

  private join(socket: WebSocket, { channel, token, member }: Join): Place | undefined {
    if (!this.opens(channel, token, member)) {
      say(socket, { type: 'refused', reason: 'This credential does not open the channel.' });
      socket.close();
      return undefined;
    }
    const places = this.channels.get(channel) ?? new Map<number, Place>();
    this.channels.set(channel, places);
    const earlier = places.get(member.id);
    places.delete(member.id);
    if (earlier && earlier.socket !== socket) {
      say(earlier.socket, { type: 'replaced' });
      earlier.socket.close();
    }
    const others = (isLost: boolean) =>
      [...places.values()].filter((place) => place.isLost === isLost).map((place) => place.member);
    say(socket, { type: 'welcome', members: others(false), lost: others(true) });
    const place = { token, member, socket, isLost: false };
    places.set(member.id, place);
    this.tellOthers(channel, place, { type: 'joined', member });
    return place;
  }

  /** A pass is good for its own room and person, while the room is open and, of a group, the person in it. */
  private opens(channel: string, token: string, member: ChannelMember | undefined): boolean {
    const pass = this.world.mediaPasses.read(token);
    if (!pass || pass.roomId !== channel || pass.learnerId !== member?.id) return false;
    const { communityRooms, lessonMembers } = this.world;
    return lessonMembers.has(channel) || communityRooms.of(pass.learnerId)?.id === channel;
  }

  private pass(channel: string, place: Place, message: ToService): void {
    const { id, session } = place.member;
    if (!this.isIn(channel, place)) return;
    if (message.type === 'signal') {
      const { toSession, description, candidate } = message;
      const receiver = this.channels.get(channel)?.get(message.to);
      if (receiver) say(receiver.socket, { type: 'signal', from: id, session, toSession, description, candidate });
    } else if (message.type === 'sending') {
      const sending = { audio: message.audio === true, video: message.video === true };
      Object.assign(place.member, sending);
      this.tellOthers(channel, place, { type: 'sending', id, ...sending });
    }
  }

  private leave(channel: string, place: Place, lost: boolean): void {
    if (!this.isIn(channel, place)) return;
    const { id, session } = place.member;
    const places = this.channels.get(channel);
    place.isLost = lost;
    if (!lost) places?.delete(id);
    if (places?.size === 0) this.channels.delete(channel);
    this.tellOthers(channel, place, { type: 'left', id, session, lost });
  }

  /** Puts everybody out whose pass is no longer good; the others end their connections to them. */
  private expel(channel: string): void {
    for (const place of this.channels.get(channel)?.values() ?? []) {
      if (this.opens(channel, place.token, place.member)) continue;
      this.leave(channel, place, false);
      say(place.socket, { type: 'refused', reason: 'You are no longer in this room.' });
      place.socket.close();
    }
  }

  private expelSoon(channel: string): void {
    setTimeout(() => this.expel(channel), GRACE_MS).unref();
  }

  /** False once the member has left or a newer connection has taken the place. */
  private isIn(channel: string, place: Place): boolean {
    return this.channels.get(channel)?.get(place.member.id) === place;
  }

  private tellOthers(channel: string, place: Place, message: FromService): void {
    this.channels.get(channel)?.forEach((other) => {
      if (other !== place) say(other.socket, message);
    });
  }
}
