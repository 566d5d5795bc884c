/**
 * The teacher's place in a lesson's voice and video channel: speaks the service's signalling and holds one connection
 * to each other member. Whoever comes makes the offers.
 */
export class Channel {
  #credential;
  #tracks = { audio: undefined, video: undefined };
  #sending = { audio: false, video: false };
  #peers = new Map();
  #socket;
  #session = '';
  #isResumed = false;
  #isOver = false;
  /** Whoever says nothing for some seconds counts as lost. */
  #pings = setInterval(() => this.#say({ type: 'ping' }), 1500);

  /** `onMember` hears of a member's stream and what it sends; without a stream the member has gone. */
  constructor(credential, onMember, onReplaced) {
    this.#credential = credential;
    this.onMember = onMember;
    this.onReplaced = onReplaced;
    this.#connect();
  }

  /** Sound and picture have their lines from the start: another track needs no new negotiation. */
  send(tracks) {
    this.#tracks = tracks;
    this.#sending = { audio: tracks.audio?.enabled === true, video: tracks.video?.enabled === true };
    for (const { connection } of this.#peers.values()) this.#fill(connection);
    this.#say({ type: 'sending', ...this.#sending });
  }

  close() {
    this.#isOver = true;
    clearInterval(this.#pings);
    this.#say({ type: 'leave' });
    this.#socket.close();
    for (const id of [...this.#peers.keys()]) this.#drop(id);
  }

  #connect() {
    const { channel, token, member_id: id } = this.#credential;
    this.#socket = new WebSocket(`${location.origin.replace('http', 'ws')}/media`);
    this.#socket.onopen = () => {
      // A connection that flows without the service goes on, in the same session.
      this.#isResumed = [...this.#peers.values()].some(({ connection }) => connection.connectionState === 'connected');
      if (!this.#isResumed) this.#session = crypto.randomUUID();
      const member = { id, session: this.#session, ...this.#sending };
      this.#say({ type: 'join', channel, token, member, speaks: true });
    };
    this.#socket.onmessage = ({ data }) => void this.#hear(JSON.parse(data));
    this.#socket.onclose = () => {
      if (!this.#isOver) setTimeout(() => this.#isOver || this.#connect(), 1000);
    };
  }

  #say(message) {
    if (this.#socket.readyState === WebSocket.OPEN) this.#socket.send(JSON.stringify(message));
  }

  async #hear(message) {
    const peer = this.#peers.get(message.id ?? message.from ?? message.member?.id);
    switch (message.type) {
      case 'welcome':
        this.#dropAllBut(this.#isResumed ? [...message.members, ...message.lost] : []);
        for (const member of message.members) {
          if (this.#peers.has(member.id)) this.#follow(this.#peers.get(member.id), member);
          else await this.#offer(this.#meet(member));
        }
        break;
      case 'joined':
        if (peer?.member.session !== message.member.session) {
          this.#meet(message.member);
          break;
        }
        // Of a member who was only cut off the sound has never stopped, or finds its way again.
        this.#follow(peer, message.member);
        if (peer.connection.connectionState !== 'connected') await this.#describe(peer, { iceRestart: true });
        break;
      case 'left':
        // Of a broken line to the service only the signals are gone; the sound may still flow.
        if (!message.lost && peer?.member.session === message.session) this.#drop(message.id);
        break;
      case 'sending':
        if (peer) this.#follow(peer, message);
        break;
      case 'signal':
        if (peer?.member.session !== message.session || message.toSession !== this.#session) return;
        await this.#answer(peer, message);
        break;
      case 'refused':
      case 'replaced':
        this.close();
        if (message.type === 'replaced') this.onReplaced();
    }
  }

  #follow({ member, stream }, { audio, video }) {
    Object.assign(member, { audio, video });
    this.onMember(member, stream);
  }

  #meet(member) {
    this.#peers.get(member.id)?.connection.close();
    const connection = new RTCPeerConnection();
    const stream = new MediaStream();
    const signal = (content) =>
      this.#say({ type: 'signal', to: member.id, session: this.#session, toSession: member.session, ...content });
    const peer = { member, connection, stream, signal };
    this.#peers.set(member.id, peer);
    connection.ontrack = ({ track }) => {
      stream.addTrack(track);
      this.onMember(peer.member, stream);
    };
    connection.onicecandidate = ({ candidate }) => candidate && signal({ candidate });
    this.onMember(member, stream);
    return peer;
  }

  async #offer(peer) {
    peer.connection.addTransceiver('audio');
    peer.connection.addTransceiver('video');
    this.#fill(peer.connection);
    await this.#describe(peer);
  }

  async #describe({ connection, signal }, options) {
    await connection.setLocalDescription(await connection.createOffer(options));
    signal({ description: connection.localDescription });
  }

  async #answer({ connection, signal }, { description, candidate }) {
    if (candidate) return connection.addIceCandidate(candidate);
    await connection.setRemoteDescription(description);
    if (description.type !== 'offer') return;
    for (const line of connection.getTransceivers()) line.direction = 'sendrecv';
    this.#fill(connection);
    await connection.setLocalDescription();
    signal({ description: connection.localDescription });
  }

  #fill(connection) {
    for (const { sender, receiver } of connection.getTransceivers()) {
      void sender.replaceTrack(this.#tracks[receiver.track.kind] ?? null);
    }
  }

  #dropAllBut(members) {
    const sessions = new Set(members.map(({ session }) => session));
    for (const [id, { member }] of [...this.#peers]) if (!sessions.has(member.session)) this.#drop(id);
  }

  #drop(id) {
    const peer = this.#peers.get(id);
    peer?.connection.close();
    this.#peers.delete(id);
    if (peer) this.onMember(peer.member, undefined);
  }
}
