/** What version ranges don't tell: whether the native code of the installed packages fits together. */
import { execFileSync } from 'node:child_process';
import { globSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

import { expect, test } from 'vitest';

import { QUOTED_HEADERS } from '../plugins/withPodCorrections';
import { exportedMethods } from './lib/exportedMethods';

const autolinking = (...args: string[]) =>
  JSON.parse(execFileSync(process.execPath, ['node_modules/expo/bin/autolinking', ...args, '--json']).toString());

interface Source {
  file: string;
  code: string;
}

const sourcesOf = (root: string, kinds: string): Source[] =>
  globSync(`{android,ios,apple}/**/*.{${kinds}}`, { cwd: root }).map((path) => ({
    file: basename(path),
    code: readFileSync(join(root, path), 'utf8'),
  }));

const packagesOf = (platform: 'android' | 'ios'): [name: string, root: string][] =>
  Object.entries<{ root: string }>(autolinking('react-native-config', '--platform', platform).dependencies).map(
    ([name, { root }]) => [name, root],
  );

const all = (text: string, pattern: RegExp): string[] =>
  [...text.matchAll(pattern)].map(([match, group]) => group ?? match);

test('no native package is there in two versions', () => {
  const { dependencies, duplicates } = autolinking('verify');
  expect(dependencies).not.toEqual([]);
  expect(duplicates).toEqual([]);
});

test('the voices of group rooms come from an engine whose classes the package for it knows', () => {
  const [engine, client] = ['react-native-webrtc', 'react-native'].map((name) => {
    const sources = sourcesOf(`node_modules/@livekit/${name}`, 'java,kt,h,m');
    return [...new Set(sources.flatMap(({ code }) => all(code, /[\w.]*\borg\.webrtc\b|<\w*WebRTC\//g)))].sort();
  });
  expect(engine).toHaveLength(2);
  expect(client).toEqual(engine);
});

/**
 * LiveKit's newest plugin for Expo asks for version 2 of their package, and we have 3: package.json overrides that, as
 * all that the plugin calls is still there.
 */
test('LiveKit’s plugin finds in the installed packages whatever it calls', () => {
  const sourcesIn = (name: string) => sourcesOf(`node_modules/@livekit/${name}`, 'java,kt,swift,h');
  const calls = sourcesIn('react-native-expo-plugin').flatMap(({ code }) => all(code, /\b(?!Log\b)([A-Z]\w+\.\w+)\(/g));
  expect(calls).toEqual(expect.arrayContaining(['LiveKitReactNative.setup', 'LivekitReactNative.setup']));
  const partners = ['react-native', 'react-native-webrtc'].flatMap(sourcesIn);
  const isThere = (call: string) => {
    const [owner, name] = call.split('.');
    const ownerBegins = new RegExp(`^[^/*]*(?:class|object|@interface) ${owner}\\b`, 'm');
    const nameIsDeclared = new RegExp(`(?:fun |class |static \\w+ |^\\+ ?\\(.+\\) ?)${name}\\b`, 'm');
    return partners.some(({ code }) => ownerBegins.test(code) && nameIsDeclared.test(code));
  };
  expect(calls.filter((call) => !isThere(call))).toEqual([]);
});

test('no Android module exports a method twice: React Native refuses it when it is first used', () => {
  const modules = packagesOf('android').flatMap(([name, root]) =>
    sourcesOf(root, 'java,kt').map(({ file, code }) => ({
      module: `${name}: ${file}`,
      methods: exportedMethods(code),
    })),
  );
  expect(modules.flatMap(({ methods }) => methods).length).toBeGreaterThan(100);
  const twice = modules.filter(({ methods }) => new Set(methods).size < methods.length);
  expect(twice.map(({ module }) => module)).toEqual([]);
});

test('pods ask for React Native’s headers as the prebuilt one has them, or our correction of the Podfile helps', () => {
  // React Native itself serves this one both ways.
  const served = 'RCTFabricComponentsPlugins.h';
  const quoted = packagesOf('ios').flatMap(([name, root]) => {
    const sources = sourcesOf(root, 'h,m,mm');
    const own = new Set([served, ...sources.map(({ file }) => file)]);
    const asked = sources.flatMap(({ code }) => all(code, /^\s*#(?:import|include)\s+"(RCT\w+\.h)"/gm));
    return asked.filter((header) => !own.has(header)).map((header) => [name, header]);
  });
  expect(Object.fromEntries(quoted)).toEqual(QUOTED_HEADERS);
});
