import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { createInterface } from 'node:readline';

import { node, root } from '../setup.mjs';

/** Starts the development bundler and returns its port. */
export async function startBundler() {
  const port = await freePort(8081);
  const expo = join(root, 'node_modules', 'expo', 'bin', 'cli');
  const bundler = spawn(node, [expo, 'start', '--localhost', '--port', String(port)], {
    cwd: root,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // Piped, it shows no menu. Its own address is left out, as it has no sandbox behind it.
  createInterface(bundler.stdout).on('line', (line) => {
    if (!line.startsWith('Waiting on ')) console.log(line);
  });
  process.on('exit', () => bundler.kill());
  return port;
}

function freePort(port) {
  return new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(freePort(port + 1)));
    probe.listen(port, () => probe.close(() => resolve(port)));
  });
}
