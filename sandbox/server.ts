import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

import { advanceClock, resetClock } from './clock.ts';
import { createControl } from './control/control.ts';
import { Faults, type Fault } from './control/faults.ts';
import { Journal } from './control/journal.ts';
import { createGateway } from './gateway/gateway.ts';
import { people } from './gateway/people.ts';
import { EventStream, readJson, sendJson, type Handler } from './http.ts';
import { createIdentity } from './identity/provider.ts';
import { Payments } from './services/payments.ts';
import { RemoteConfig } from './services/remoteConfig.ts';
import { FileStorage } from './services/storage.ts';
import { showStore } from './services/store.ts';
import { createTokenizer } from './services/tokenizer.ts';
import { websiteRoutes } from './services/website.ts';
import { forwardTo, serveFolder } from './web.ts';

type SandboxOptions = {
  /** Falls back to the next free port. */
  port: number;
  host?: string;
  /** Defaults to http://localhost:<port>. */
  publicUrl?: string;
  /** The built app's folder, or the bundler's port during development. */
  app: { folder: string } | { bundlerPort: number };
};

/** Everything the app talks to, in one process. Payment pages get an origin of their own. */
export async function startSandbox(options: SandboxOptions) {
  const server = createServer();
  const port = await listen(server, options.port, options.host ?? 'localhost');
  const baseUrl = options.publicUrl ?? `http://localhost:${port}`;
  const paymentServer = createServer();
  const paymentSite = new URL(baseUrl);
  paymentSite.port = String(await listen(paymentServer, port + 1, options.host ?? 'localhost'));

  const journal = new Journal();
  const faults = new Faults();
  const identity = await createIdentity(baseUrl, journal, (person, phoneNumber) =>
    gateway.commands['gateway/phone-number']?.({ person, phoneNumber }),
  );
  const remoteConfig = new RemoteConfig(baseUrl);
  const storage = new FileStorage(journal);
  const payments = new Payments();
  const pushMessages = new EventStream();
  const gateway = createGateway({
    baseUrl,
    paymentSite: paymentSite.origin,
    verifyAccessToken: identity.verifyAccessToken,
    takeFault: (operationName) => faults.take(operationName),
    record: (call) => journal.add('operation', call),
    readUpload: storage.read,
    isIntentConfirmed: payments.isConfirmed,
    issueSingleUseToken: identity.issueSingleUseToken,
  });
  const bundler = 'bundlerPort' in options.app ? forwardTo(options.app.bundlerPort) : undefined;
  const app = 'folder' in options.app ? serveFolder(options.app.folder) : undefined;

  const control = createControl({
    people: () => people,
    reset: () => {
      resetClock();
      journal.clear();
      faults.clear();
      identity.reset();
      gateway.reset();
      storage.reset();
      payments.reset();
      remoteConfig.reset();
    },
    time: ({ milliseconds }) => advanceClock(Number(milliseconds)),
    fault: (body) => faults.add(body),
    'fault/lift': ({ target }) => faults.lift(target),
    received: (_body, query) => journal.read(query.get('kind')),
    identity: (body) => identity.configure(body),
    'identity/valid': () => identity.listValid(),
    'identity/expire-access-tokens': () => identity.expireAccessTokens(),
    'identity/revoke-refresh-tokens': () => identity.revokeRefreshTokens(),
    ...gateway.commands,
    'remote-config': (body) => remoteConfig.change(body),
    push: ({ token, ...message }) => ({
      delivered: pushMessages.send(message, (query) => !token || query.get('token') === token),
    }),
  });

  const routes: [string, Handler][] = [
    ['/gateway', gateway.handle],
    ['/media', gateway.handle],
    ['/pay', gateway.handle],
    ['/share', gateway.handle],
    ['/identity', identity.handle],
    ['/remote-config', remoteConfig.handle],
    ['/push/messages', (request, response) => pushMessages.add(request, response)],
    ['/analytics', recordAnalytics],
    ['/storage', storage.handle],
    ['/payments', payments.handle],
    ['/store', showStore],
    ['/tokenizer', createTokenizer(journal)],
    ['/control', control],
    ...websiteRoutes,
  ];

  async function recordAnalytics(request: IncomingMessage, response: ServerResponse) {
    const { events } = await readJson(request);
    if (!Array.isArray(events)) throw new TypeError('Expected a list of events.');
    for (const event of events) journal.add('analytics', { event });
    sendJson(response, { ok: true });
  }

  const handleRequest: Handler = async (request, response) => {
    const path = (request.url ?? '/').split('?')[0] ?? '/';
    const route = routes.find(([prefix]) => path === prefix || path.startsWith(`${prefix}/`));
    const handle = route?.[1] ?? bundler?.handle ?? app;
    try {
      const fault = route && path !== '/gateway/graphql' ? faults.take(path) : undefined;
      if (fault && (await applyFault(fault, request, response))) return;
      await handle?.(request, response);
    } catch (error) {
      console.error(`${request.method} ${path}:`, error);
      if (!response.headersSent) sendJson(response, { error: String(error) }, 500);
      else response.destroy();
    }
  };
  server.on('request', handleRequest);
  paymentServer.on('request', handleRequest);
  if (bundler) server.on('upgrade', bundler.upgrade);

  return {
    url: baseUrl,
    port,
    close: () => {
      pushMessages.close();
      remoteConfig.close();
      server.closeAllConnections();
      paymentServer.closeAllConnections();
      paymentServer.close();
      return new Promise<void>((done) => server.close(() => done()));
    },
  };
}

/** Returns true if the fault has ended the call. */
async function applyFault(fault: Fault, request: IncomingMessage, response: ServerResponse) {
  if (fault.ms) await wait(fault.ms);
  // Drop the call if the client disconnected during the delay.
  if (fault.action === 'delay') return request.destroyed;
  if (fault.action === 'cutAfter') {
    response.end = () => response.destroy();
    return false;
  }
  if (fault.action === 'refuse') {
    sendJson(response, { error: fault.code ?? 'refused' }, fault.status ?? 503);
  } else {
    request.socket.destroy();
  }
  return true;
}

function listen(server: ReturnType<typeof createServer>, port: number, host: string) {
  return new Promise<number>((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      if (error.code !== 'EADDRINUSE' || port === 0) return reject(error);
      listen(server, port + 1, host).then(resolve, reject);
    });
    server.listen(port, host, () => resolve((server.address() as AddressInfo).port));
  });
}
