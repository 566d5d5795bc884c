import { expect, test } from 'vitest';

import { localService } from '@/platform/serviceAddress';

import { withToken } from './ownPages';
import { session } from './session';

test('only the service’s own pages learn who asks, and only once', () => {
  session.start({ access_token: 'secret', refresh_token: '' });
  expect(withToken(`${localService}/pages/rating?token=old&a=1&token=older`)).toBe(
    `${localService}/pages/rating?token=secret&a=1`,
  );
  expect(withToken('https://slides.example/?page=2', 'api_token')).toBe('https://slides.example/?page=2&api_token=');
  expect(withToken(`${localService}@pages.example/`)).toMatch(/\?token=$/);
  expect(() => withToken('pages/rating')).toThrow();
});
