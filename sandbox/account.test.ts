import { expect, it } from 'vitest';

import type { Banner, ConfigurationItem, PurchasedPackage, UserRecord } from '../src/core/model/records.ts';
import { app, service } from './testService.ts';

const MINH = '0900000004';
const me = async () => (await app.get<UserRecord>('/v1.2/users/me')).data;

it.each([
  { email: 'Chai@tavo.example', full_name: 'Somebody else' },
  { birthday: '2001-02-29', full_name: 'Somebody else' },
  { birthday: '2101-02-20', full_name: 'Somebody else' },
])('a profile with %o is refused as a whole', async (fields) => {
  await app.signIn(MINH);
  const before = await me();
  expect(await app.send('PATCH', '/v1.2/users/update-profile', fields)).toMatchObject({
    status: 400,
    message: expect.any(String),
  });
  expect(await me()).toEqual(before);
});

it('a profile keeps what the form holds, but the phone number has a way of its own', async () => {
  await app.signIn(MINH);
  const fields = { birthday: '1994-11-04', gender: 2, audience_type: 14000, avatar: '/uploads/1', email: 'minh@tavo.example' };
  await app.send('PATCH', '/v1.2/users/update-profile', { ...fields, phone: '0911111111' });
  expect(await me()).toMatchObject({ ...fields, avatar: `${service.url}/uploads/1`, phone: MINH });
});

it('only the new password signs in', async () => {
  await app.signIn(MINH);
  const change = (current_pass: string) =>
    app.post('/v1.2/users/update-password', { current_pass, new_pass: 'even-better' });
  const signIn = async (password: string) =>
    (await app.post('/v1.2/auth/login', { email_phone: MINH, phone_code: '+84', password })).status;
  expect((await change('wrong-one')).status).toBe(400);
  expect(await signIn('tavo-practice')).toBe(200);
  expect((await change('tavo-practice')).status).toBe(200);
  expect([await signIn('tavo-practice'), await signIn('even-better')]).toEqual([400, 200]);
});

it('every page that the profile leads to is there', async () => {
  await app.signIn(MINH);
  const { menu } = await me();
  await app.signIn('0900000001');
  const gifts = [...menu, ...(await me()).menu].flatMap(({ children }) => children.map(({ embed_url }) => embed_url));
  const { data: banners } = await app.get<Banner[]>('/v1.2/banners');
  const { data: items } = await app.get<ConfigurationItem[]>('/v1.2/configurations');
  const addresses = [
    ...gifts,
    banners.find(({ key }) => key === 'Link Fanpage')?.url,
    items.find(({ key }) => key === 'ABOUT_TAVO')?.value,
    ...['/pages', ''].flatMap((site) =>
      ['user_agreement', 'privacy_policy'].map((name) => `${service.url}${site}/vi/legal/${name}`),
    ),
  ];
  expect(gifts).toHaveLength(4);
  for (const address of addresses) expect((await fetch(address ?? '')).status, address).toBe(200);
});

it('a course that waits for its bank transfer can be paid for hours', async () => {
  await app.signIn(MINH);
  const path = '/v1.2/payment/purchased-packages';
  const { data: waiting } = await app.get<PurchasedPackage[]>(`${path}?status=1`);
  expect(waiting).toHaveLength(1);
  expect(waiting[0]?.expired_at).toBeGreaterThan(Date.now() / 1000 + 3600);
  expect(waiting[0]?.bank_info[0]?.content_transfer).toBe(waiting[0]?.code);
  expect((await app.get(`${path}/${waiting[0]?.id}`)).data).toEqual(waiting[0]);
});
