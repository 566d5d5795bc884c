import { api } from '@/core/api';
import type { TeacherNote, UserNotes } from '@/core/api/configurations';
import { expectSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import { State } from '@/core/State';
import { toggled } from '@/core/toggled';
import { write } from '@/core/write';

const saveNote = write(api.configurations.updateUserSetting, 'repeat');

interface NoteState {
  /** What can be ticked. */
  options: readonly TeacherNote[];
  /** In the order in which they were ticked. */
  ticked: readonly number[];
  /** "Other" is ticked: there is room for words of one's own. */
  isOther: boolean;
  /** The learner's own words, as they were last saved. */
  saved: string;
  /** New ones that take their place. */
  text: string;
}

const EMPTY: NoteState = { options: [], ticked: [], isOther: false, saved: '', text: '' };

/** What teachers are to know of the learner. What was asked for before a tick never undoes it. */
export class NoteForTeacher {
  readonly state = new State(EMPTY);
  private isLoaded = false;
  private loads = new Latest();

  async load(): Promise<void> {
    const isCurrent = this.loads.ask();
    const before = this.state.get();
    const { data: options } = expectSuccess(await api.configurations.getNoteTeacher());
    const { data: saved } = expectSuccess(await api.configurations.getUserSelectedNote());
    if (!isCurrent()) return;
    this.isLoaded = true;
    this.change({ options });
    this.take(saved, before);
  }

  /** Loads what could not be had before. */
  async makeUp(): Promise<void> {
    if (!this.isLoaded) await this.load();
  }

  toggle(id: number): void {
    this.change({ ticked: toggled(this.state.get().ticked, id) });
  }

  toggleOther = (): void => this.change({ isOther: !this.state.get().isOther });

  write = (text: string): void => this.change({ text });

  /** True if the learner has changed nothing meanwhile. */
  async save(): Promise<boolean> {
    // Nobody has seen the ticks yet that this would take away.
    await this.makeUp();
    const before = this.state.get();
    const { ticked, isOther, saved, text } = before;
    this.loads.withdraw();
    // Who unticks "Other" takes the last words back; new ones count either way.
    const about_student = text.trim() ? text : isOther ? saved : '';
    const { data } = await saveNote({ room_note_ids: [...ticked], about_student });
    this.loads.withdraw();
    const isUnchanged = this.state.get() === before;
    if (this.state.get().text === before.text) this.change({ text: '' });
    this.take(data, before);
    return isUnchanged;
  }

  private take(saved: UserNotes | undefined, before: NoteState): void {
    if (!saved) return;
    const { ticked, isOther } = this.state.get();
    const isOtherUntouched = isOther === before.isOther;
    this.change({
      saved: saved.user_note,
      ticked: ticked === before.ticked ? saved.room_notes.map(({ id }) => id) : ticked,
      isOther: isOther || (isOtherUntouched && saved.user_note !== ''),
    });
  }

  private change(changes: Partial<NoteState>): void {
    this.state.set({ ...this.state.get(), ...changes });
  }
}
