import { api } from '@/core/api';
import { Choice } from '@/core/Choice';
import { expectDone, expectSuccess } from '@/core/http';

const ON = 2;
const OFF = 1;

const choice = new Choice((isOn: boolean) => {
  const wanted = isOn ? ON : OFF;
  return expectDone(api.user.postAllowAcceptListen(wanted), async () => {
    const reply = expectSuccess(await api.user.getAllowAcceptListen());
    return reply.data?.public_histories === wanted ? reply : undefined;
  });
});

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
