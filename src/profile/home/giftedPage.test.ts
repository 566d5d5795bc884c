import { expect, test } from 'vitest';

import { session } from '@/core/session/session';
import { localService } from '@/platform/serviceAddress';

import { giftedPage } from './giftedPage';

test('a gifted course learns who reads it only on a page of the service', () => {
  session.start({ access_token: 'secret', refresh_token: '' });
  expect(giftedPage(`${localService}/gift?lang=fr&a=1`, 'VI')).toBe(
    `${localService}/gift?lang=vi&a=1&platform=android&token=secret`,
  );
  expect(giftedPage('https://gifts.example/')).toBe('https://gifts.example/?platform=android&token=&lang=');
});
