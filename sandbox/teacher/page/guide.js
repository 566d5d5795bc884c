const byId = (id) => document.getElementById(id);
const make = (tag, fields, ...children) => {
  const element = Object.assign(document.createElement(tag), fields);
  element.append(...children);
  return element;
};

/** The lesson's topic, and its lines, which the teacher points out. */
export class Guide {
  #act;
  #topic;

  constructor(act) {
    this.#act = act;
    byId('words').onclick = () => act('guide', { type: 'vocab' });
    byId('topic').onchange = async ({ target }) => {
      if (!(await act('topic', { id: Number(target.value) }))) target.value = this.#topic;
    };
  }

  offer(groups) {
    const option = ({ id, title }) => make('option', { value: id, textContent: title });
    byId('topic').replaceChildren(
      ...groups.map(({ name, topics }) => make('optgroup', { label: name }, ...topics.map(option))),
    );
  }

  show({ topic, questions, words }) {
    if (topic === this.#topic) return;
    this.#topic = topic;
    byId('topic').value = topic;
    byId('words').textContent = `Words: ${words.join(', ')}`;
    const line = ({ id, text }) =>
      make('li', {}, make('button', { textContent: text, onclick: () => this.#act('guide', { type: 'outline', id }) }));
    byId('questions').replaceChildren(...questions.map(line));
  }
}
