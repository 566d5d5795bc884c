/** Writes the browser's font files and their style sheet. A browser fetches a face when a text first uses it. */
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';

const OUTPUT = 'public/fonts';

/** Family name in the app, then package and weight. */
const FACES: [family: string, font: 'manrope' | 'space-grotesk', weight: number][] = [
  ['Manrope-ExtraLight', 'manrope', 200],
  ['Manrope-Light', 'manrope', 300],
  ['Manrope-Medium', 'manrope', 500],
  ['Manrope-SemiBold', 'manrope', 600],
  ['Manrope-Bold', 'manrope', 700],
  ['Manrope-ExtraBold', 'manrope', 800],
  ['spaceGroteskLight', 'space-grotesk', 300],
  ['spaceGroteskRegular', 'space-grotesk', 400],
  ['spaceGroteskMedium', 'space-grotesk', 500],
  ['spaceGroteskSemiBold', 'space-grotesk', 600],
  ['spaceGroteskBold', 'space-grotesk', 700],
];

/** The alphabets of the app's languages that these fonts have. */
const SUBSETS = ['latin-ext', 'vietnamese', 'latin'];

mkdirSync(OUTPUT, { recursive: true });

const rules = FACES.flatMap(([family, font, weight]) => {
  const folder = `node_modules/@fontsource/${font}`;
  const sheet = readFileSync(`${folder}/${weight}.css`, 'utf8');
  return SUBSETS.map((subset) => {
    const file = `${font}-${subset}-${weight}-normal.woff2`;
    const block = sheet.slice(sheet.indexOf(`/* ${font}-${subset}-${weight}-normal */`));
    const range = /unicode-range: ([^;]+);/.exec(block)?.[1];
    copyFileSync(`${folder}/files/${file}`, `${OUTPUT}/${file}`);
    return `@font-face{font-family:'${family}';font-weight:${weight};font-display:swap;src:url(${file}) format('woff2');unicode-range:${range}}`;
  });
});

writeFileSync(`${OUTPUT}/fonts.css`, rules.join('\n'));
