import { dirname, join, relative, sep } from 'node:path';

/** The rooms of `src/` below the features, lowest first, and those above them. Every other folder is a feature. */
const BELOW = ['platform', 'i18n', 'core', 'ui', 'shell', 'realtime'];
const ABOVE = ['unreached', 'app'];

const SRC = join(import.meta.dirname, '..', '..', 'src');

const isFeature = (room: string): boolean => ![...BELOW, ...ABOVE].includes(room);

const heightOf = (room: string): number =>
  isFeature(room) ? BELOW.length : [...BELOW, 'FEATURES', ...ABOVE].indexOf(room);

/** What is wrong with an import, if anything. `path` is the importing file's own. */
export function borderCrossed(path: string, imported: string): string | undefined {
  const isRelative = imported.startsWith('.');
  if (!isRelative && !imported.startsWith('@/')) return undefined;
  const [room = '', ...place] = relative(SRC, path).split(sep);
  const target = isRelative ? relative(SRC, join(dirname(path), imported)).split(sep) : imported.slice(2).split('/');
  const [other = '', ...inside] = target;
  // Pictures and sounds lie beside `src`.
  if (other === room || other === '..') return undefined;
  if (heightOf(other) > heightOf(room)) return 'A lower room does not know a higher one.';
  if (other === 'unreached' && place[0] !== 'workbench') return 'Only the workbench shows what no learner reaches.';
  // Only what lies above the features looks inside: an index would bring all of a feature's screens at once.
  if (isFeature(room) && isFeature(other) && inside.length > 0) return 'A feature is imported by its index.ts only.';
  return isRelative ? `Another room is imported by its name: '@/${target.join('/')}'.` : undefined;
}

interface Import {
  source: { value?: unknown } | null;
}

/** Lint's own rule for the borders between the rooms of `src/`. */
export default {
  meta: { name: 'tavo' },
  rules: {
    borders: {
      create({ filename, report }: { filename: string; report: (fault: { node: Import; message: string }) => void }) {
        const look = (node: Import) => {
          const imported = node.source?.value;
          const message = typeof imported === 'string' ? borderCrossed(filename, imported) : undefined;
          if (message) report({ node, message });
        };
        return {
          ImportDeclaration: look,
          ImportExpression: look,
          ExportNamedDeclaration: look,
          ExportAllDeclaration: look,
        };
      },
    },
  },
};
