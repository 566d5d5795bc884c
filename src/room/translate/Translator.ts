import { api } from '@/core/api';
import { Latest } from '@/core/Latest';
import { State } from '@/core/State';

import { type Language, languageIn, languageOf } from './languages';

interface Translation {
  sourceLang?: Language;
  targetLang?: Language;
  inputText: string;
  outputText: string;
  /** The output is still to come, or to follow a change. */
  isTranslating: boolean;
}

/** Whoever types has paused. */
const TRANSLATES_AFTER_MS = 500;

/** Translates what the learner types, from the language of the learner's country into English until told otherwise. */
export class Translator {
  readonly state: State<Translation>;
  private latest = new Latest();
  private timer?: ReturnType<typeof setTimeout>;
  /** The output says what the input says. */
  private isPair = false;

  constructor(country?: string) {
    this.state = new State<Translation>({
      sourceLang: languageIn(country || 'VN'),
      targetLang: languageOf('en'),
      inputText: '',
      outputText: '',
      isTranslating: false,
    });
  }

  setInputText = (inputText: string): void => this.change({ inputText });
  setSourceLang = (sourceLang: Language): void => this.change({ sourceLang });
  setTargetLang = (targetLang: Language): void => this.change({ targetLang });

  /** A text that has no translation yet stays where it is. */
  swap = (): void => {
    const { sourceLang, targetLang, inputText, outputText } = this.state.get();
    const { isPair } = this;
    const texts = isPair ? { inputText: outputText, outputText: inputText } : { outputText: '' };
    this.change({ sourceLang: targetLang, targetLang: sourceLang, ...texts });
    this.isPair = isPair;
  };

  /** What is on its way comes for nobody. */
  stop = (): void => {
    this.latest.withdraw();
    clearTimeout(this.timer);
  };

  private change(part: Partial<Translation>): void {
    this.stop();
    this.isPair = false;
    const next = { ...this.state.get(), ...part };
    const isEmpty = next.inputText === '';
    this.state.set({ ...next, isTranslating: !isEmpty, ...(isEmpty && { outputText: '' }) });
    if (!isEmpty) this.timer = setTimeout(() => void this.translate(), TRANSLATES_AFTER_MS);
  }

  private async translate(): Promise<void> {
    const isCurrent = this.latest.ask();
    const { inputText, sourceLang, targetLang } = this.state.get();
    const from = sourceLang?.code ?? 'en';
    const segments = await api.common.googleTranslate(inputText.trim(), from, targetLang?.code ?? 'en');
    if (!isCurrent()) return;
    const outputText = segments.filter((segment) => typeof segment === 'string').join('');
    this.isPair = outputText !== '';
    this.state.set({ ...this.state.get(), outputText, isTranslating: false });
  }
}
