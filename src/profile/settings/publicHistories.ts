import { api } from '@/core/api';
import { Choice } from '@/core/Choice';
import { expectSuccess } from '@/core/http';
import { write } from '@/core/write';

const ON = 2;
const OFF = 1;

const save = write(api.user.postAllowAcceptListen, {
  find: async (wanted) => expectSuccess(await api.user.getAllowAcceptListen()).data?.public_histories === wanted,
});
const choice = new Choice((isOn: boolean) => save(isOn ? ON : OFF));

/** Whether others may listen to the learner's lessons. */
export const publicHistories = {
  async load(): Promise<boolean> {
    const known = choice.ask();
    const { data } = expectSuccess(await api.user.getAllowAcceptListen());
    return known(data?.public_histories === ON);
  },

  async save(isOn: boolean): Promise<void> {
    try {
      await choice.save(isOn);
    } catch (error) {
      // The next visit shows what others may really do.
      choice.giveUp();
      throw error;
    }
  },
};
