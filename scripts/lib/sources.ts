import type { SourceFile } from 'typescript/ast';
import { createFileSystemLayer } from 'typescript/fs';
import { API, type Checker } from 'typescript/sync';

export interface Sources {
  /** What `look` finds in each file of `src`, with the file's path before it. */
  find: (look: (file: SourceFile, checker: Checker) => string[]) => string[];
  close: () => void;
}

/** The project's code with its types. `more` are texts of files that don't exist: faults that have to be found. */
export function openSources(folder: string, more: Record<string, string>): Sources {
  const api = new API({ cwd: folder });
  const texts = Object.entries(more).map(([path, text]): [string, string] => [`${folder}/${path}`, text]);
  const fileSystem = createFileSystemLayer(texts);
  const [project] = api.createSnapshot({ openProjects: [`${folder}/tsconfig.json`], fileSystem }).getProjects();
  if (!project) throw new Error('There is no project');
  const { program, checker } = project;
  const paths = program.getSourceFileNames().filter((path) => path.startsWith(`${folder}/src/`));
  return {
    find: (look) =>
      paths.flatMap((path) => {
        const file = program.getSourceFile(path);
        return file ? look(file, checker).map((found) => `${path.slice(folder.length + 1)}: ${found}`) : [];
      }),
    close: () => api.close(),
  };
}
