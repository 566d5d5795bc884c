import { createServer } from 'node:net';

import { projectNode, run } from './run.mjs';

const port = Number(process.env.PORT ?? 8080);

const isFree = () =>
  new Promise((resolve) => {
    const probe = createServer()
      .once('error', () => resolve(false))
      .once('listening', () => probe.close(() => resolve(true)))
      .listen(port, '127.0.0.1');
  });

/** Prepares what a server needs and runs it at PORT, unless something else runs there. */
export async function serve(command, prepare, args) {
  try {
    if (!(await isFree()))
      throw new Error(`Port ${port} is taken. Stop what runs there, or choose another: PORT=8090 ${command}`);
    await prepare();
    await run(projectNode, args, { env: { PORT: String(port) } });
  } catch (error) {
    console.error(error.message);
    process.exit(1);
  }
}
