import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { join } from 'node:path';

import { people } from './gateway/people.ts';
import { startSandbox } from './server.ts';

const root = join(import.meta.dirname, '..');
const isDevelopment = process.argv.includes('--dev');

const app = isDevelopment
  ? { bundlerPort: await startBundler() }
  : { folder: join(root, 'dist', 'web') };
const sandbox = await startSandbox({
  port: Number(process.env.TIVRA_SANDBOX_PORT ?? 4400),
  host: process.env.TIVRA_SANDBOX_HOST,
  publicUrl: process.env.TIVRA_SANDBOX_URL,
  app,
});

// Browsers let only this computer's own pages, and encrypted ones, sign in.
const address = `http://localhost:${sandbox.port}`;
const forPhones = process.env.TIVRA_SANDBOX_URL;
const names = people.map(
  ({ firstName, lastName, about }) => `  ${`${firstName} ${lastName}`.padEnd(22)} ${about.en}`,
);
console.log(`
Tivra is ready:  ${address}
As an Android phone:  ${address}/?os=android${forPhones ? `\nPhones reach it as:  ${forPhones}` : ''}

Sign in as one of these people:
${names.join('\n')}

Press Ctrl+C to stop.
`);

async function startBundler(): Promise<number> {
  const port = await freePort(8081);
  const bundler = spawn(
    process.execPath,
    [
      join(root, 'node_modules', 'expo', 'bin', 'cli'),
      'start',
      '--localhost',
      '--port',
      String(port),
    ],
    { cwd: root, stdio: ['ignore', 'pipe', 'inherit'] },
  );
  // Without a terminal it leaves out its menu, whose address has no sandbox behind it.
  bundler.stdout.pipe(process.stdout);
  process.on('exit', () => bundler.kill());
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit());
  return port;
}

function freePort(port: number): Promise<number> {
  return new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(freePort(port + 1)));
    probe.listen(port, () => probe.close(() => resolve(port)));
  });
}
