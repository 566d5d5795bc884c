const byId = (id) => document.getElementById(id);

/** Calls back once the teacher has agreed. Who leaves by "Escape" has not, whatever was chosen the last time. */
export function ask(id, agreed) {
  const dialog = byId(id);
  dialog.returnValue = '';
  dialog.onclose = () => dialog.returnValue && agreed();
  dialog.showModal();
}

/** The menus of a lesson: stickers, the time that is left, and how far the learner has come. */
export class Menus {
  #act;
  #stickers = [];

  constructor(act) {
    this.#act = act;
    for (const button of byId('time').querySelectorAll('button')) {
      button.onclick = () => this.#choose('time', 'time', { seconds: Number(button.dataset.seconds) });
    }
    byId('review-button').onclick = () =>
      ask('review', () => {
        const level = Number(byId('level').value);
        void (level ? act('level', { level }) : act('review'));
      });
  }

  offer({ stickers, levels }) {
    this.#stickers = stickers;
    const reviews = levels.map(({ id, name }) => new Option(`New level: ${name}`, id));
    byId('level').replaceChildren(new Option('Quick review', ''), ...reviews);
    byId('stickers').replaceChildren(
      ...stickers.map(({ id, image_url }) => {
        const name = image_url.match(/([^/]+)\.svg/)[1];
        const button = document.createElement('button');
        button.append(Object.assign(new Image(), { src: image_url, alt: name }));
        button.onclick = () => this.#choose('stickers', 'sticker', { id });
        return button;
      }),
    );
  }

  /** A sticker is seen for a moment, as in the learner's app: on its sender. */
  stick({ emotion_id }, isMine) {
    const sticker = this.#stickers.find(({ id }) => id === emotion_id);
    const className = isMine ? 'sticker mine' : 'sticker';
    document.getElementsByClassName(className)[0]?.remove();
    const image = Object.assign(new Image(), { className, src: sticker.image_url, alt: 'Sticker' });
    image.onanimationend = () => image.remove();
    byId('stage').append(image);
  }

  #choose(menu, name, fields) {
    byId(menu).hidePopover();
    void this.#act(name, fields);
  }
}
