import { Channel } from './channel.js';
import { Guide } from './guide.js';
import { ask, Menus } from './menus.js';
import { OwnMedia } from './ownMedia.js';

const byId = (id) => document.getElementById(id);
const PRESENCE = { offered: 'Calling…', open: 'In the room', left: 'Has left the room and may come back' };

const item = (text, className = '') => Object.assign(document.createElement('li'), { textContent: text, className });

/** One lesson on the screen: the learner, the teacher's switches, the guide and the chat. */
export class LessonView {
  #act;
  #lesson;
  #channel;
  #channelName;
  #guide;
  #menus;
  #media = new OwnMedia((tracks) => this.#channel?.send(tracks));

  constructor(act) {
    this.#act = act;
    this.#guide = new Guide(act);
    this.#menus = new Menus(act);
    const me = () => this.#lesson.learner;
    byId('restrict-button').onclick = () => act(me().restricted_talking ? 'allow' : 'restrict');
    byId('allow-camera-button').onclick = () => act('camera', { on: !me().allow_camera });
    byId('end-button').onclick = () => ask('sure', () => act('close'));
    byId('sound').onclick = () => this.#play();
    byId('write').onsubmit = (event) => {
      event.preventDefault();
      void this.#write();
    };
    setInterval(() => this.#tick(), 1000);
  }

  offer(choices) {
    this.#guide.offer(choices.topics);
    this.#menus.offer(choices);
  }

  stick(sticker) {
    this.#menus.stick(sticker, sticker.sender.id === this.#lesson?.teacher.id);
  }

  show(lesson) {
    const isNew = lesson?.room !== this.#lesson?.room;
    this.#lesson = lesson;
    this.#join(lesson?.credential);
    if (!lesson) return this.#media.close();
    if (isNew) this.#begin(lesson);
    this.#guide.show(lesson);
    const { learner, phase, messages, teacher, title } = lesson;
    byId('title').textContent = `${learner.name} · ${title}`;
    byId('presence').textContent = PRESENCE[phase];
    byId('restrict-button').setAttribute('aria-pressed', learner.restricted_talking);
    byId('allow-camera-button').setAttribute('aria-pressed', learner.allow_camera);
    byId('messages').replaceChildren(
      ...messages.map(({ message, sender }) => item(message, sender.id === teacher.id ? 'mine' : '')),
    );
    byId('messages').scrollTop = byId('messages').scrollHeight;
    this.#tick();
  }

  #begin({ learner }) {
    void this.#media.open();
    byId('face').src = learner.avatar;
    byId('name').textContent = learner.name;
  }

  /** The channel opens with the credential and closes without it. */
  #join(credential) {
    if (credential?.channel === this.#channelName) return;
    this.#channel?.close();
    this.#channelName = credential?.channel;
    this.#channel =
      credential &&
      new Channel(
        credential,
        (member, stream) => this.#see(member, stream),
        () => {
          byId('presence').textContent = 'This lesson goes on in another window.';
        },
      );
    this.#channel?.send(this.#media.tracks);
  }

  #see(member, stream) {
    const video = byId('theirs');
    if (video.srcObject !== (stream ?? null)) video.srcObject = stream ?? null;
    byId('portrait').hidden = stream !== undefined && member.video;
    if (stream) this.#play();
  }

  /** A page that was loaded anew may play sound only after a press. */
  #play() {
    byId('theirs')
      .play()
      .then(
        () => (byId('sound').hidden = true),
        ({ name }) => (byId('sound').hidden = name !== 'NotAllowedError'),
      );
  }

  async #write() {
    const field = byId('text');
    const text = field.value.trim();
    if (text && (await this.#act('message', { text }))) field.value = '';
  }

  #tick() {
    const left = Math.max(0, Math.floor((this.#lesson?.endsAt ?? 0) - Date.now() / 1000));
    const two = (number) => String(number).padStart(2, '0');
    byId('clock').textContent = this.#lesson?.endsAt ? `${two(Math.floor(left / 60))}:${two(left % 60)}` : '';
  }
}
