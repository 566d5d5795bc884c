/**
 * Makes every picture, animation and sound of the app, and the tables by which the app finds its pictures.
 * Does nothing while its inputs are unchanged; `--force` makes all the same.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { Resvg } from '@resvg/resvg-js';

import { fileOf } from '../src/ui/icons/fileOf.ts';
import { animatedSvg } from './animatedSvg.ts';
import { animations } from './animations.ts';
import { clips } from './clips.ts';
import { svgFile, type Drawing } from './drawing.ts';
import { flags } from './flags.ts';
import { icons, pictures } from './icons.ts';
import { adaptiveIcon, appIcon, notificationIcon, splash } from './logo.ts';
import { lottie } from './lottie.ts';
import { notificationSounds, sounds, wav } from './sounds.ts';
import { speak } from './speak.ts';

const root = join(import.meta.dirname, '..');
const SCALE = 3;

function write(path: string, content: string | Buffer) {
  const file = join(root, path);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
}

/**
 * The zoom multiplies the drawing's own size: 24 points at 3 become 72 pixels. Without system
 * fonts the result doesn't depend on those a computer has installed.
 */
const png = (svg: string, zoom: number) =>
  new Resvg(svg, { fitTo: { mode: 'zoom', value: zoom }, font: { loadSystemFonts: false } }).render().asPng();

const header = '// Written by `npm run art` from art/icons.ts.\n';

function table(
  name: string,
  drawings: Record<string, Drawing>,
  row: (key: string, drawing: Drawing) => string,
  end: string,
) {
  // Keys are written without quotes, so each has to be valid as a bare property name.
  const rows = Object.entries(drawings).map(([key, drawing]) => `  ${key}: ${row(key, drawing)},\n`);
  return `export const ${name} = {\n${rows.join('')}}${end};\n`;
}

function makePictures() {
  // Icons and pictures share one folder: of a key that is in both, only the picture would be
  // drawn.
  for (const [key, drawing] of Object.entries({ ...icons, ...pictures })) {
    const svg = svgFile(drawing);
    write(`public/icons/${fileOf(key)}.svg`, svg);
    write(`assets/icons/${fileOf(key)}@${SCALE}x.png`, png(svg, SCALE));
  }
  const size = (_key: string, { width, height }: Drawing) =>
    width === height ? String(width) : `[${width}, ${height}]`;
  const file = (key: string) => `require('../../../assets/icons/${fileOf(key)}.png')`;
  write(
    'src/ui/icons/sizes.ts',
    header + table('iconSizes', icons, size, ' as const') + table('pictureSizes', pictures, size, ' as const'),
  );
  write(
    'src/ui/icons/registry.native.ts',
    header + table('iconRegistry', icons, file, '') + table('pictures', pictures, file, ''),
  );
  write('assets/app-icon.png', png(svgFile(appIcon()), 1));
  write('assets/adaptive-icon.png', png(svgFile(adaptiveIcon()), 1));
  write('assets/splash.png', png(svgFile(splash()), 1));
  write('assets/notifications/notification_icon.png', png(svgFile(notificationIcon()), 1));
}

function makeFlags() {
  for (const [country, drawing] of Object.entries(flags)) {
    const svg = svgFile(drawing);
    write(`public/flags/${country}.svg`, svg);
    write(`assets/flags/${country}@${SCALE}x.png`, png(svg, SCALE));
  }
  const file = (country: string) => `require('../../../assets/flags/${country}.png')`;
  const header = '// Written by `npm run art` from art/flags.ts.\n';
  // Partial, so that the type admits a country without a flag.
  write('src/ui/flag/flagFiles.ts', header + table('flags', flags, file, ' as Partial<Record<string, number>>'));
}

function makeAnimations() {
  for (const [name, film] of Object.entries(animations))
    write(`assets/animations/${name}.json`, JSON.stringify(lottie(name, film)));
  write('assets/animations/speak.json', JSON.stringify(speak()));
  // The JSON of clips lies in one folder with that of the animations and of `speak`, so a name
  // used twice would overwrite the earlier file.
  for (const [name, film] of Object.entries(clips)) {
    write(`public/clips/${name}.svg`, animatedSvg(film));
    write(`public/clips/${name}-still.svg`, animatedSvg(film, true));
    write(`assets/animations/${name}.json`, JSON.stringify(lottie(name, film)));
  }
}

function makeSounds() {
  for (const [name, sound] of Object.entries(sounds)) write(`assets/audio/${name}.wav`, wav(sound));
  for (const [name, sound] of Object.entries(notificationSounds)) write(`assets/notifications/${name}.wav`, wav(sound));
}

function inputsHash() {
  // The lock file stands for the installed packages: a new version of an icon set changes the
  // hash.
  const hash = createHash('sha256').update(readFileSync(join(root, 'package-lock.json')));
  // Sorted, since another order of the same files would give another hash. Each entry is read as a
  // file, so a folder inside art would stop the build.
  for (const file of readdirSync(import.meta.dirname).sort())
    hash.update(readFileSync(join(import.meta.dirname, file)));
  return hash.digest('hex');
}

const stamp = 'assets/icons/.inputs';
const made = [
  stamp,
  'public/icons',
  'public/clips',
  'public/flags',
  'src/ui/icons/sizes.ts',
  'src/ui/icons/registry.native.ts',
  'src/ui/flag/flagFiles.ts',
];
const inputs = inputsHash();
/**
 * The stamp is read only once all of `made` is found, so a first run doesn't fail on it. If one of
 * them is missing, everything is made again, even with the same hash.
 */
const isFresh =
  made.every((path) => existsSync(join(root, path))) && readFileSync(join(root, stamp), 'utf8') === inputs;

if (!isFresh || process.argv.includes('--force')) {
  // Takes away the pictures of icons that are gone, and the stamp with them. As the stamp is
  // written last, a run that breaks off is done again in full next time.
  for (const folder of ['public/icons', 'assets/icons']) rmSync(join(root, folder), { recursive: true, force: true });
  makePictures();
  makeFlags();
  makeAnimations();
  makeSounds();
  write(stamp, inputs);
}
