/*
 * Keeps friend requests and friendships in one newest-first list and answers how two people stand
 * to each other. The lookup ignores direction, but the stored direction still decides who waits
 * and who may answer.
 */
import { EFriendStatus } from '../../src/core/model/enums.ts';

export interface Friendship {
  from: number;
  to: number;
  state: 'asked' | 'friends' | 'declined';
  at: number;
}

export class Friendships {
  /**
   * The array handed in is never changed: `forget` and `drop` put a filtered copy here, and `ask`
   * drops before it adds.
   */
  private all: Friendship[];

  constructor(all: Friendship[]) {
    this.all = all;
  }

  between(one: number, other: number): Friendship | undefined {
    return this.all.find(({ from, to }) => (from === one && to === other) || (from === other && to === one));
  }

  /** How `viewer` stands to `other`. */
  status(viewer: number, other: number): EFriendStatus {
    const found = this.between(viewer, other);
    if (!found) return EFriendStatus.NONE;
    if (found.state === 'friends') return EFriendStatus.FRIEND;
    // The asker isn't told of a refusal. If 1 asked 2 and 2 declined, 1 still reads PENDING and 2
    // reads DECLINE.
    if (found.state === 'declined') return found.to === viewer ? EFriendStatus.DECLINE : EFriendStatus.PENDING;
    return found.from === viewer ? EFriendStatus.PENDING : EFriendStatus.RECEIVE;
  }

  friendsOf(id: number): number[] {
    return this.all
      .filter(({ from, to, state }) => state === 'friends' && (from === id || to === id))
      .map(({ from, to }) => (from === id ? to : from));
  }

  sentBy(id: number): Friendship[] {
    // Declined requests stay listed, in line with the PENDING that `status` gives their sender.
    return this.all.filter(({ from, state }) => from === id && state !== 'friends');
  }

  receivedBy(id: number): Friendship[] {
    return this.all.filter(({ to, state }) => to === id && state === 'asked');
  }

  ask(from: number, to: number, at: number): void {
    // Clears an earlier record in either direction, since `between` returns just the first match.
    this.drop(from, to);
    this.all.unshift({ from, to, state: 'asked', at });
  }

  /** Takes somebody out of everybody's lists. */
  forget(id: number): void {
    this.all = this.all.filter(({ from, to }) => from !== id && to !== id);
  }

  drop(one: number, other: number): void {
    const found = this.between(one, other);
    this.all = this.all.filter((item) => item !== found);
  }
}
