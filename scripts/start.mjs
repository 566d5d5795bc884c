/** `npm start`: everything that Tavo needs, on this machine and at one address. */
import { createServer } from 'node:net';

import { buildWeb, prepare } from './lib/prepare.mjs';
import { projectNode, run } from './lib/run.mjs';

const port = Number(process.env.PORT ?? 8080);

const isFree = () =>
  new Promise((resolve) => {
    const probe = createServer()
      .once('error', () => resolve(false))
      .once('listening', () => probe.close(() => resolve(true)))
      .listen(port, '127.0.0.1');
  });

if (!(await isFree())) {
  console.error(`Port ${port} is taken. Stop what runs there, or choose another: PORT=8081 npm start`);
  process.exit(1);
}

try {
  await prepare();
  await buildWeb();
  await run(projectNode, ['sandbox/main.ts', '--welcome'], { env: { PORT: String(port) } });
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
