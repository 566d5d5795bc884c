import type { VocabularyWord } from '@/core/model/topicRecords';
import { Pages } from '@/core/paging/Pages';
import type { Ask } from '@/core/paging/readPages';

/** A list of the learner's words that follows every change. However many come in a row, it asks one question at a time. */
export class Words {
  readonly pages: Pages<VocabularyWord>;
  /** Changes are counted, and how many of them the list knows. */
  private changes = 0;
  private known = 0;
  private isAsking = false;

  constructor(ask: Ask<VocabularyWord>) {
    this.pages = new Pages(ask);
  }

  refresh = () => this.pages.refresh();
  clear = () => this.pages.clear();
  /** The learner comes back to it. */
  reload = () => (this.known < this.changes ? this.catchUp() : this.pages.reloadTop());

  /** The word book has changed. */
  expire = (): void => void this.changes++;

  /** Asks until it knows of the last change. What it can't have now it asks for when it is called again. */
  catchUp = async (): Promise<void> => {
    if (this.isAsking) return;
    this.isAsking = true;
    let hasAnswer = true;
    while (hasAnswer && this.known < this.changes) {
      const { changes } = this;
      hasAnswer = await this.pages.reload();
      if (hasAnswer) this.known = changes;
    }
    this.isAsking = false;
  };
}
