import type { Id } from '@/core/model/Id';
import { State } from '@/core/State';

export interface CardsState {
  /** Those that show their back. */
  turned: ReadonlySet<Id>;
  remembered: ReadonlySet<Id>;
  /** Those whose word is being saved as remembered. */
  saving: ReadonlySet<Id>;
  /** Remembered just now. */
  celebrated?: Id;
}

type Sound = 'flipCard' | 'remembered';

const withId = (ids: ReadonlySet<Id>, id: Id, isIn: boolean): ReadonlySet<Id> =>
  new Set(isIn ? [...ids, id] : [...ids].filter((other) => other !== id));

/** How each card lies, known by its word's id. */
export class FlashCards {
  readonly state = new State<CardsState>({ turned: new Set(), remembered: new Set(), saving: new Set() });
  private readonly save: (id: Id) => Promise<unknown>;
  private readonly play: (sound: Sound) => unknown;

  /** `save` fails where the service refuses. */
  constructor(save: (id: Id) => Promise<unknown>, play: (sound: Sound) => unknown) {
    this.save = save;
    this.play = play;
  }

  flip = (id: Id): void => {
    const { turned, celebrated } = this.state.get();
    const isFront = !turned.has(id);
    if (isFront) this.play('flipCard');
    const isOver = isFront && celebrated === id;
    this.set({ turned: withId(turned, id, isFront), celebrated: isOver ? undefined : celebrated });
  };

  /** Fails without a word: the learner can press again. */
  remember = async (id: Id): Promise<void> => {
    const { saving, remembered } = this.state.get();
    if (saving.has(id) || remembered.has(id)) return;
    this.play('remembered');
    this.set({ saving: withId(saving, id, true) });
    try {
      await this.save(id);
      const now = this.state.get();
      this.set({
        turned: withId(now.turned, id, false),
        remembered: withId(now.remembered, id, true),
        celebrated: id,
      });
    } catch (error) {
      console.warn('[CARDS]', error);
    }
    this.set({ saving: withId(this.state.get().saving, id, false) });
  };

  endCelebration = (): void => this.set({ celebrated: undefined });

  private set(fields: Partial<CardsState>): void {
    this.state.set({ ...this.state.get(), ...fields });
  }
}
