import { expect, it } from 'vitest';

import { endWords } from './endWords';

const reason = { vi: 'Không có giáo viên', en: 'No teacher' };
const ended = { tx: 'common.roomEndedTitle' };

it.each([
  ['no_assign_mod', reason, 'vi', { text: reason.vi }, undefined],
  ['no_assign_mod', reason, 'th', { text: reason.en }, undefined],
  ['no_assign_mod', { vi: '', en: '' }, 'en', ended, undefined],
  ['pending_timeup', reason, 'en', { tx: 'common.findModNotFoundTitle' }, 'common.pendingTimeUpDes'],
  ['pending_timeup', undefined, 'en', ended, 'common.pendingTimeUpDes'],
  ['mod_out', reason, 'en', ended, 'common.modOutDes'],
  ['time_up', reason, 'en', ended, 'common.roomEndedDes'],
  ['elsewhere', undefined, 'en', { tx: 'roomTalk.roomOnOtherDevice' }, undefined],
  ['', undefined, 'en', ended, 'common.roomEndedDes'],
] as const)('%s with %o in "%s"', (reasonCode, said, language, title, description) =>
  expect(endWords({ reason: said, reasonCode }, language)).toEqual({ title, description }),
);
