import wrtc from '@roamhq/wrtc';

import { type Fields, nothing } from './modules.ts';

/** The sound of ten milliseconds: wrtc takes no other lengths. */
const FRAME = { every: 10, sampleRate: 48_000, length: 480 };
const WAVES = 4;
const LOUDNESS = 8000;
const tone = Int16Array.from({ length: FRAME.length }, (_, at) =>
  Math.round(LOUDNESS * Math.sin((2 * Math.PI * WAVES * at) / FRAME.length)),
);
const silence = new Int16Array(FRAME.length);

const PICTURE = { every: 100, width: 160, height: 120 };
/** Brightness for each point, and two colours for each four of them. */
const grey = new Uint8Array(PICTURE.width * PICTURE.height * 1.5).fill(128);

interface Device {
  track: MediaStreamTrack;
  /** By the system, until the app turns it on anew. */
  isTaken: boolean;
  release: () => void;
}

function device(source: { createTrack: () => MediaStreamTrack }, every: number, give: () => void): Device {
  const track = source.createTrack();
  const giving = setInterval(() => opened.isTaken || give(), every);
  const release = () => {
    clearInterval(giving);
    track.stop();
  };
  const opened = { track, isTaken: false, release };
  return opened;
}

function camera(): Device {
  const source = new wrtc.nonstandard.RTCVideoSource();
  const { every, ...size } = PICTURE;
  return device(source, every, () => source.onFrame({ ...size, data: grey }));
}

/** `listens` tells whether the system lets the app listen at this moment. */
function microphone(listens: () => boolean): Device {
  const source = new wrtc.nonstandard.RTCAudioSource();
  const { every, sampleRate } = FRAME;
  return device(source, every, () => source.onData({ samples: listens() ? tone : silence, sampleRate }));
}

const trackOf = ({ id, kind, enabled, readyState }: MediaStreamTrack) => ({ id, kind, enabled, readyState });

/** The phone names a line by its sender. Lines only ever come to a connection here, so their places stay. */
const lineOf = (connection: RTCPeerConnection, id: string) => connection.getTransceivers()[Number(id)]!;

const linesOf = (connection: RTCPeerConnection, peerConnectionId: number) =>
  connection.getTransceivers().map(({ mid, direction, currentDirection, sender, receiver }, transceiverOrder) => {
    const end = { id: String(transceiverOrder), peerConnectionId };
    const track = { ...trackOf(receiver.track), peerConnectionId, remote: true };
    const transceiver = {
      ...{ ...end, mid, direction, currentDirection, isStopped: false },
      sender: { ...end, rtpParameters: sender.getParameters() },
      receiver: { ...end, track, rtpParameters: receiver.getParameters() },
    };
    return { transceiverOrder, transceiver };
  });

/** What each description may have changed. */
const newsOf = (lines: ReturnType<typeof linesOf>) =>
  lines.map(({ transceiver: { id, mid, currentDirection, isStopped, sender, receiver } }) => ({
    ...{ transceiverId: id, mid, currentDirection, isStopped },
    senderRtpParameters: sender.rtpParameters,
    receiverRtpParameters: receiver.rtpParameters,
  }));

/** The native half of `@livekit/react-native-webrtc` on Android, as far as the app calls it, with real connections. */
export class WebRtc {
  private open = new Map<number, RTCPeerConnection>();
  /**
   * Each connection's own side as it was set. wrtc must not be asked for it: it reads the text while another thread adds
   * candidates there, and then the whole process can crash.
   */
  private described = new Map<number, RTCSessionDescriptionInit>();
  /** By their tracks' ids, the open microphones and cameras. */
  private devices = new Map<string, Device>();
  private emit: (event: string, data: object) => void;
  private listens: () => boolean;

  constructor(emit: (event: string, data: object) => void, listens: () => boolean) {
    this.emit = emit;
    this.listens = listens;
  }

  get connections(): RTCPeerConnection[] {
    return [...this.open.values()];
  }

  /** Whether the microphone's sound goes to somebody, if they want it: the automatic teacher doesn't listen. */
  get isSending(): boolean {
    return this.connections.some(
      (connection) =>
        connection.connectionState === 'connected' &&
        connection.getTransceivers().some(({ direction, sender: { track } }) => {
          const isOn = track?.kind === 'audio' && track.enabled && track.readyState === 'live';
          return isOn && direction.startsWith('send');
        }),
    );
  }

  /** Android gives no camera to an app out of sight. */
  takeCameras(): void {
    for (const opened of this.devices.values()) opened.isTaken ||= opened.track.kind === 'video';
  }

  end(): void {
    for (const connection of this.open.values()) connection.close();
    for (const { release } of this.devices.values()) release();
  }

  readonly module: Fields = {
    peerConnectionInit: (configuration: RTCConfiguration | undefined, pcId: number) => {
      this.open.set(pcId, this.connect(pcId, configuration));
      return true;
    },
    peerConnectionAddTransceiver: (pcId: number, { type, init }: { type: string; init: RTCRtpTransceiverInit }) => {
      const connection = this.find(pcId);
      connection.addTransceiver(type, init);
      return linesOf(connection, pcId).at(-1);
    },
    peerConnectionCreateOffer: async (pcId: number, { IceRestart: iceRestart }: { IceRestart?: boolean }) => {
      const connection = this.find(pcId);
      const { type, sdp } = await connection.createOffer({ iceRestart });
      return { sdpInfo: { type, sdp }, transceiversInfo: newsOf(linesOf(connection, pcId)) };
    },
    peerConnectionCreateAnswer: async (pcId: number) => {
      const connection = this.find(pcId);
      const { type, sdp } = await connection.createAnswer();
      return { sdpInfo: { type, sdp }, transceiversInfo: newsOf(linesOf(connection, pcId)) };
    },
    /** One that isn't given Android would make, and an iPhone refuses: it is refused here, too. */
    peerConnectionSetLocalDescription: async (pcId: number, given: RTCSessionDescriptionInit) => {
      const connection = this.find(pcId);
      this.described.set(pcId, given);
      await connection.setLocalDescription(given);
      return { sdpInfo: given, transceiversInfo: newsOf(linesOf(connection, pcId)) };
    },
    peerConnectionSetRemoteDescription: async (pcId: number, given: RTCSessionDescriptionInit) => {
      const connection = this.find(pcId);
      const known = connection.getTransceivers().length;
      await connection.setRemoteDescription(given);
      const lines = linesOf(connection, pcId);
      return { sdpInfo: given, newTransceivers: lines.slice(known), transceiversInfo: newsOf(lines) };
    },
    peerConnectionAddICECandidate: async (pcId: number, candidate: RTCIceCandidateInit) =>
      this.find(pcId).addIceCandidate(candidate),
    /** Of a closed connection a phone tells nothing, where wrtc refuses. */
    peerConnectionGetStats: async (pcId: number) => {
      const stats = await this.open.get(pcId)?.getStats().catch(nothing);
      return JSON.stringify([...(stats ?? [])]);
    },
    peerConnectionClose: (pcId: number) => this.open.get(pcId)?.close(),
    peerConnectionDispose: (pcId: number) => void this.open.delete(pcId),
    senderReplaceTrack: async (pcId: number, id: string, trackId: string | null) =>
      lineOf(this.find(pcId), id).sender.replaceTrack(this.devices.get(trackId ?? '')?.track ?? null),
    transceiverSetDirection: async (pcId: number, id: string, direction: RTCRtpTransceiverDirection) =>
      void (lineOf(this.find(pcId), id).direction = direction),
    /** The package has asked for the permissions, and names only what was granted. */
    getUserMedia: ({ audio, video }: MediaStreamConstraints, succeed: (id: string, tracks: object[]) => void) => {
      const opened = [...(audio ? [microphone(this.listens)] : []), ...(video ? [camera()] : [])];
      for (const one of opened) this.devices.set(one.track.id, one);
      succeed(
        crypto.randomUUID(),
        opened.map(({ track }) => ({ ...trackOf(track), remote: false })),
      );
    },
    mediaStreamTrackSetEnabled: (_pcId: number, id: string, enabled: boolean) => {
      const opened = this.devices.get(id);
      if (!opened || opened.track.enabled === enabled) return;
      opened.track.enabled = enabled;
      opened.isTaken &&= !enabled;
    },
    mediaStreamTrackRelease: (id: string) => {
      this.devices.get(id)?.release();
      this.devices.delete(id);
    },
  };

  private find(pcId: number): RTCPeerConnection {
    const connection = this.open.get(pcId);
    if (!connection) throw new Error(`There is no connection ${pcId}.`);
    return connection;
  }

  private connect(pcId: number, configuration?: RTCConfiguration): RTCPeerConnection {
    const connection = new wrtc.RTCPeerConnection(configuration);
    const tell = (event: string, data: object) => this.emit(`peerConnection${event}`, { pcId, ...data });
    let told = connection.connectionState;
    connection.onconnectionstatechange = () => {
      const { connectionState } = connection;
      // Several changes in a row each find the last one.
      if (connectionState !== told) tell('StateChanged', { connectionState });
      told = connectionState;
    };
    connection.onicecandidate = ({ candidate }) => {
      if (candidate) tell('GotICECandidate', { candidate: candidate.toJSON(), sdp: this.described.get(pcId) });
    };
    connection.ontrack = ({ transceiver }) => {
      const line = linesOf(connection, pcId)[connection.getTransceivers().indexOf(transceiver)]!;
      // The app's members send no streams, only their tracks.
      tell('OnTrack', { ...line, receiver: line.transceiver.receiver, streams: [] });
    };
    return connection;
  }
}
