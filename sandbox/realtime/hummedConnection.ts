import { MediaStreamTrack, RTCPeerConnection, RtpHeader, RtpPacket, usePCMU } from 'werift';

import type { Signal } from '../../src/platform/media/signalling.ts';
import { servesPhones } from '../network.ts';
import { FRAME_LENGTH } from './hum.ts';

const LOOPBACK = '127.0.0.1';

/** Nothing beyond this machine is asked, and only phones are reached there: by all addresses that it has. */
const AT_HOME = {
  iceServers: [],
  iceUseDefaultStunServer: false,
  iceUseIpv6: false,
  ...(servesPhones() ? { iceAdditionalHostAddresses: [LOOPBACK] } : { iceInterfaceAddresses: { udp4: LOOPBACK } }),
};

/** The connection of a humming member to one of those who hear it. Nothing comes back over it. */
export class HummedConnection {
  private readonly connection = new RTCPeerConnection({ ...AT_HOME, codecs: { audio: [usePCMU()] } });
  private readonly track = new MediaStreamTrack({ kind: 'audio' });
  private sent = 0;
  private readonly say: (description: Signal['description']) => void;

  constructor(say: (description: Signal['description']) => void) {
    this.say = say;
  }

  get isConnected(): boolean {
    return this.connection.connectionState === 'connected';
  }

  async offer(): Promise<void> {
    this.connection.addTransceiver(this.track, { direction: 'sendonly' });
    await this.describe('offer');
  }

  async hear({ description, candidate }: Pick<Signal, 'description' | 'candidate'>): Promise<void> {
    const { connection } = this;
    if (candidate) await connection.addIceCandidate(candidate);
    if (!description) return;
    await connection.setRemoteDescription(description as Parameters<RTCPeerConnection['setRemoteDescription']>[0]);
    if (description.type !== 'offer') return;
    const line = connection.getTransceivers().find(({ kind }) => kind === 'audio');
    await line?.sender.replaceTrack(this.track);
    line?.setDirection('sendonly');
    await this.describe('answer');
  }

  /** `time` counts the frames, pauses included; what isn't sent must not look lost. */
  play(frame: Buffer, time: number): void {
    if (!this.isConnected) return;
    this.sent += 1;
    const header = new RtpHeader({ sequenceNumber: this.sent & 0xffff, timestamp: time * FRAME_LENGTH });
    this.track.writeRtp(new RtpPacket(header, frame));
  }

  close(): void {
    void this.connection.close();
  }

  /** The description carries the own address already, so no candidates follow. */
  private async describe(type: 'offer' | 'answer'): Promise<void> {
    const own = type === 'offer' ? this.connection.createOffer() : this.connection.createAnswer();
    await this.connection.setLocalDescription(await own);
    this.say({ type, sdp: this.connection.localDescription?.sdp });
  }
}
