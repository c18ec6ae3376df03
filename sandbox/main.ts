import { join } from 'node:path';

import { people } from './gateway/people.ts';
import { startSandbox } from './server.ts';

const root = join(import.meta.dirname, '..');
// `npm run dev` passes the bundler's port.
const bundlerPort = Number(process.argv[2]);
const app = bundlerPort ? { bundlerPort } : { folder: join(root, 'dist', 'web') };

const sandbox = await startSandbox({
  port: Number(process.env.TIVRA_SANDBOX_PORT ?? 4400),
  host: process.env.TIVRA_SANDBOX_HOST,
  publicUrl: process.env.TIVRA_SANDBOX_URL,
  app,
});

// Sign-in needs a secure context, which is localhost or HTTPS.
const address = `http://localhost:${sandbox.port}`;
const phoneUrl = process.env.TIVRA_SANDBOX_URL;
const personLines = people.map(
  ({ firstName, lastName, about }) => `  ${`${firstName} ${lastName}`.padEnd(22)} ${about.en}`,
);
console.log(`
Tivra is ready:  ${address}
As an Android phone:  ${address}/?os=android${phoneUrl ? `\nFrom phones:  ${phoneUrl}` : ''}

Sign in as one of these people:
${personLines.join('\n')}

Press Ctrl+C to stop.
`);
