/**
 * Where a frame stands among the pages that it has shown. No browser tells: a page that has loaded may follow a link,
 * the app's arrows or the browser's own buttons. The length of the whole history shows which.
 */
export class FrameHistory {
  private at = 1;
  private count = 1;
  /** While the first page was the only one. */
  private firstLength: number;
  private isAsked = false;
  /** Where the frame stands was told by the history itself, not guessed. */
  isCertain = true;

  constructor(length: number) {
    this.firstLength = length;
  }

  get canGoForward(): boolean {
    return this.at < this.count;
  }

  /** How many pages lie before the one that shows. */
  get past(): number {
    return this.at - 1;
  }

  /** An arrow was pressed. */
  go(by: 1 | -1): void {
    this.at += by;
    this.isAsked = true;
  }

  /** A page has loaded. `isTouched`: the learner has pressed something in the frame since the last way back. */
  load(length: number, isTouched: boolean): void {
    const count = length - this.firstLength + 1;
    const isNew = count !== this.count;
    if (isNew) this.at = this.count = count;
    else if (!this.isAsked) this.at = this.guess(isTouched);
    this.isCertain = isNew || (this.isCertain && this.isAsked);
    this.isAsked = false;
  }

  /** No page has been added: a link took the last one's place, or the browser led on; back, far more often than not. */
  private guess(isTouched: boolean): number {
    if (isTouched && this.at === this.count - 1) return this.count;
    return this.at > 1 ? this.at - 1 : Math.min(2, this.count);
  }
}
