import { request } from 'node:http';
import { syncBuiltinESMExports } from 'node:module';
import os from 'node:os';

import { afterAll, afterEach, beforeAll, describe, expect, it, vi } from 'vitest';

import { TestLearner } from './rooms/testLearner.ts';
import { startService } from './service.ts';
import type { Service } from './service.ts';
import { welcome } from './welcome.ts';

/** The loopback has many addresses: one is this machine's in a network, another one a phone's. */
const [HERE, PHONE] = ['127.0.0.2', '127.0.0.3'];

const joinNetworks = (...addresses: string[]) => {
  const networks = addresses.map((address, at) => [`wlan${at}`, [{ family: 'IPv4', internal: false, address }]]);
  vi.spyOn(os, 'networkInterfaces').mockReturnValue(Object.fromEntries(networks));
  syncBuiltinESMExports();
};

beforeAll(() => joinNetworks(HERE));
afterAll(() => {
  vi.restoreAllMocks();
  syncBuiltinESMExports();
});

// A Mac answers at the first of them only.
describe.skipIf(process.platform === 'darwin')('in the local network', () => {
  let service: Service;
  const start = async (phones: string) => {
    vi.stubEnv('PHONES', phones);
    service = await startService({ port: 0, quiet: true });
  };
  afterEach(async () => {
    await service.close();
    vi.unstubAllEnvs();
  });

  const ask = (localAddress: string, to: string, name: string, path: string) =>
    new Promise<number | string | undefined>((done) => {
      const host = `${name}:${service.port}`;
      const headers = { host, origin: `http://${host}` };
      request({ localAddress, host: to, port: service.port, path, headers }, (reply) => done(reply.resume().statusCode))
        .on('error', ({ code }: NodeJS.ErrnoException) => done(code))
        .end();
    });

  it('nobody finds the service without the switch, and its address there is no name', async () => {
    await start('');
    expect(await ask(PHONE, HERE, HERE, '/ping')).toBe('ECONNREFUSED');
    expect(await ask('127.0.0.1', '127.0.0.1', HERE, '/ping')).toBe(403);
  });

  it('phones reach it with the switch, but the controls are this machine’s own', async () => {
    await start('1');
    const asked = [
      ['a phone', PHONE, HERE, '/ping', 200],
      ['a page whose name leads here', PHONE, 'tavo.example', '/ping', 403],
      ['a phone', PHONE, HERE, '/sandbox/requests', 403],
      ['a phone on a detour', PHONE, HERE, '/ping/%2e./sandbox/requests', 403],
      ['a phone that pretends', PHONE, 'localhost', '/sandbox/requests', 403],
      ['a phone', PHONE, HERE, '/teacher/events', 403],
      ['this machine', HERE, HERE, '/sandbox/requests', 200],
    ] as const;
    for (const [who, from, name, path, status] of asked)
      expect(await ask(from, HERE, name, path), `${who} asks ${name} for ${path}`).toBe(status);
  });

  it('pictures are named by the address at which the learner’s app knows the service', async () => {
    await start('1');
    const urls = [service.url, `http://${HERE}:${service.port}`];
    const [home, phone] = await Promise.all(urls.map((url) => new TestLearner(url).start('0900000004')));
    const topic = `global/user/${home!.id}/news`;
    await home!.post('/sandbox/publish', { topic, payload: { picture: '/images/a.svg' } });
    expect(await home!.hears(topic)).toEqual({ picture: `${urls[0]}/images/a.svg` });
    expect(await phone!.hears(topic)).toEqual({ picture: `${urls[1]}/images/a.svg` });
    // The app sends an uploaded one's address back as it has got it.
    await home!.send('PATCH', '/v1.2/users/update-profile', { avatar: `${urls[0]}/uploads/a` });
    expect((await phone!.get('/v1.2/users/me')).data).toMatchObject({ avatar: `${urls[1]}/uploads/a` });
  });

  it.each([
    ['', ['127.0.0.1']],
    ['1', ['127.0.0.1', HERE]],
  ])('with PHONES=%s a voice can be heard at %j', async (phones, addresses) => {
    await start(phones);
    vi.resetModules();
    const { HummedConnection } = await import('./realtime/hummedConnection.ts');
    let offered = '';
    const voice = new HummedConnection((description) => (offered = description?.sdp ?? ''));
    await voice.offer();
    voice.close();
    expect([...offered.matchAll(/^a=candidate:.* (\S+) \d+ typ host/gm)].map(([, address]) => address).sort()).toEqual(
      addresses,
    );
  });
});

it('whoever starts the service is told what the phone apps need, if they are to be served', () => {
  const told = () => welcome('http://localhost:8080').split('\n').slice(-2).join();
  const usual = told();
  vi.stubEnv('PHONES', '1');
  joinNetworks('192.168.1.5', '10.0.0.7');
  expect(told()).toMatch(/=http:\/\/192\.168\.1\.5:8080 .*=http:\/\/10\.0\.0\.7:8080 /);
  joinNetworks();
  expect(told()).toContain('no network');
  expect(usual).not.toMatch(/network/);
  vi.unstubAllEnvs();
});
