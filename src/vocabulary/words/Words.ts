import type { Id } from '@/core/model/Id';
import type { VocabularyWord } from '@/core/model/topicRecords';
import { Pages } from '@/core/paging/Pages';
import type { Ask } from '@/core/paging/readPages';

/** A list of the learner's words that follows every change. However many come in a row, it asks one question at a time. */
export class Words {
  readonly pages: Pages<VocabularyWord>;
  /** Any of its words may have changed since it was asked for. */
  private isStale = false;
  private isAsking = false;

  constructor(ask: Ask<VocabularyWord>) {
    this.pages = new Pages(ask);
  }

  refresh = () => this.pages.refresh();
  clear = () => this.pages.clear();
  /** The learner comes back to it. */
  reload = () => (this.isStale ? this.catchUp() : this.pages.reloadTop());

  /** The word book has changed: this word has gone, or anything may have happened. */
  follow(gone: Id | undefined): void {
    if (gone === undefined) this.isStale = true;
    else this.pages.remove(gone);
  }

  /** Asks until it knows of the last change. What it can't have now it asks for when it is called again. */
  catchUp = async (): Promise<void> => {
    if (this.isAsking) return;
    this.isAsking = true;
    let hasAnswer = true;
    while (this.isStale && hasAnswer) {
      this.isStale = false;
      // A first page that is on its way may not know it yet: a new one is asked for.
      hasAnswer = await (this.pages.state.get().isLoaded ? this.pages.reload() : this.pages.refresh());
      if (!hasAnswer) this.isStale = true;
    }
    this.isAsking = false;
  };
}
