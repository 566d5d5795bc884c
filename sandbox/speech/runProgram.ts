/** Numbers of the system interface that such programs are made for. */
const [DONE, NO_SUCH_FILE] = [0, 8];
const [FOLDER, PLAIN_FILE] = [3, 4];
/** The two that such a program finds open, or opens. */
const [ROOT, OUTPUT] = [3, 4];

/**
 * Runs a command-line program in WebAssembly and gives what it writes to the file that it opens. It sees nothing of this
 * machine: there is only that one file, and it is in memory. (`node:wasi` warns in the terminal, and needs a real file.)
 */
export async function runProgram(program: WebAssembly.Module, words: string[]): Promise<Buffer> {
  const written: Buffer[] = [];
  const said: Buffer[] = [];
  const texts = words.map((word) => Buffer.from(`${word}\0`));
  const bytes = () => Buffer.from((instance.exports.memory as WebAssembly.Memory).buffer);
  const put = (value: number, at: number) => bytes().writeUInt32LE(value, at);

  const system: Record<string, (...parameters: number[]) => number> = {
    args_sizes_get(count = 0, size = 0) {
      put(texts.length, count);
      put(Buffer.concat(texts).length, size);
      return DONE;
    },
    args_get(list = 0, start = 0) {
      let at = start;
      texts.forEach((text, index) => {
        put(at, list + index * 4);
        at += text.copy(bytes(), at);
      });
      return DONE;
    },
    fd_prestat_get(file, answer = 0) {
      if (file !== ROOT) return NO_SUCH_FILE;
      bytes().writeBigUInt64LE(1n << 32n, answer);
      return DONE;
    },
    fd_prestat_dir_name(_file, name = 0) {
      bytes().write('/', name);
      return DONE;
    },
    fd_fdstat_get(file, answer = 0) {
      const [kind, rights] = [file === ROOT ? FOLDER : PLAIN_FILE, 255];
      bytes()
        .fill(0, answer, answer + 8)
        .fill(rights, answer + 8, answer + 24)
        .writeUInt8(kind, answer);
      return DONE;
    },
    path_open(...parameters) {
      put(OUTPUT, parameters.at(-1) ?? 0);
      return DONE;
    },
    fd_write(file, parts = 0, count = 0, size = 0) {
      const memory = bytes();
      const chunks = Array.from({ length: count }, (_, index) => {
        const from = memory.readUInt32LE(parts + index * 8);
        return Buffer.from(memory.subarray(from, from + memory.readUInt32LE(parts + index * 8 + 4)));
      });
      (file === OUTPUT ? written : said).push(...chunks);
      put(Buffer.concat(chunks).length, size);
      return DONE;
    },
    proc_exit(code) {
      throw new Error(`${words[0]} ended with code ${code}: ${Buffer.concat(said).toString()}`);
    },
  };
  const names = WebAssembly.Module.imports(program).map(({ name }) => name);
  const instance = await WebAssembly.instantiate(program, {
    wasi_snapshot_preview1: Object.fromEntries(names.map((name) => [name, system[name] ?? (() => DONE)])),
  });
  (instance.exports._start as () => void)();
  return Buffer.concat(written);
}
