/*
 * Builds the sandbox's gateway: a GraphQL server and a set of pages working on one in-memory
 * ledger. Each GraphQL operation passes through a plugin that checks the token, records the call,
 * applies any fault, settles due orders and only then runs the resolvers with a context for that
 * person. Requests outside the GraphQL path go to the pages. The ledger object is shared by all
 * these parts, so it is refilled on reset and never replaced.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';

import { GraphQLError, getOperationAST, type ExecutionArgs, type ExecutionResult } from 'graphql';
import { createYoga, type Plugin } from 'graphql-yoga';

import type { Fault } from '../control/faults.ts';
import type { Handler } from '../http.ts';
import { createAccounts } from './accounts/accounts.ts';
import { createCatalogue } from './catalogue/catalogue.ts';
import { gatewayError, type Context } from './context.ts';
import { features } from './features.ts';
import { settleOrders, type Ledger } from './ledger/orders.ts';
import { servePages } from './pages/pages.ts';
import { people } from './people.ts';
import { createGatewaySchema } from './schema.ts';
import { languageOf } from './texts.ts';

/**
 * Describes one operation as it arrived. It is recorded before faults and the sign-in check, so
 * refused calls are included.
 */
export type Call = {
  /**
   * Empty for an operation without a name.
   */
  operationName: string;
  variables: Record<string, unknown>;
  /** Null if the access token was invalid. */
  person: string | null;
  headers: Record<string, string>;
};

export type GatewayOptions = {
  baseUrl: string;
  paymentSite?: string;
  /** Resolves to the id of the token's person, or null if it is missing, expired or revoked. */
  verifyAccessToken: (token: string) => Promise<string | null>;
  /**
   * Asked once per operation, after the call has been recorded; undefined lets the operation run
   * normally.
   */
  takeFault?: (operationName: string) => Fault | undefined;
  record?: (call: Call) => void;
  readUpload?: Context['readUpload'];
  isIntentConfirmed?: Context['isIntentConfirmed'];
  issueSingleUseToken?: Context['issueSingleUseToken'];
  now?: () => number;
};

export type Gateway = {
  handle: Handler;
  /** Restores the initial state, with all dates relative to now. */
  reset: () => void;
  /** Commands for tests, served by the sandbox's `/control` endpoint. */
  commands: Record<string, (body: Record<string, unknown>) => unknown>;
};

const firstId = 5_000;
const orderDurationMs = 2_500;

function createLedger(baseUrl: string, now: () => number): Ledger {
  // Passed as an object so that `createAccounts` can advance `lastId`. The ledger reads it
  // afterwards and goes on from there.
  const ids = { lastId: firstId };
  const catalogue = createCatalogue(baseUrl, now());
  const accounts = createAccounts(now(), ids, catalogue);
  // The stocks are copied, so changes to the ledger's quantities leave those of the catalogue
  // alone.
  return {
    now,
    catalogue,
    accounts,
    stocks: new Map(catalogue.stocks),
    orders: new Map(),
    nextOrders: [],
    orderDurationMs,
    lastId: ids.lastId,
    ticketOfficeTokens: new Set(),
  };
}

export function createGateway(options: GatewayOptions): Gateway {
  const { baseUrl, now = Date.now } = options;
  // The plugin, the pages and the commands all keep a reference to this very object.
  const ledger = createLedger(baseUrl, now);
  const yoga = createYoga<ServerContext>({
    schema: createGatewaySchema(),
    graphqlEndpoint: '/gateway/graphql',
    graphiql: false,
    landingPage: false,
    plugins: [callsPlugin(ledger, options)],
  });
  const pages = servePages(ledger, baseUrl);

  // Commands get the prefix `gateway/`, so `next-order` becomes `gateway/next-order`. Names must
  // be unique across features, since a later one would replace an earlier one.
  return {
    handle: (request, response) =>
      request.url?.startsWith('/gateway/graphql')
        ? yoga(request, response)
        : pages(request, response),
    // Overwrites the properties in place. With a new object, the plugin, the pages and the
    // commands would go on using the old state.
    reset: () => void Object.assign(ledger, createLedger(baseUrl, now)),
    commands: Object.fromEntries(
      Object.values(features)
        .flatMap(({ commands = {} }) => Object.entries(commands))
        .map(([name, command]) => [`gateway/${name}`, (body) => command(ledger, body)]),
    ),
  };
}

/**
 * Number keys let a path step through lists as well as objects.
 */
type JsonObject = Record<string | number, unknown>;
type ServerContext = { req: IncomingMessage; res: ServerResponse };

/** Runs for every operation: records it, injects faults and requires a signed-in user. */
function callsPlugin(ledger: Ledger, options: GatewayOptions): Plugin<ServerContext> {
  return {
    onExecute({ args, executeFn, setExecuteFn }) {
      // Wraps the execution instead of acting before it, because some faults must change or
      // withhold the result after the resolvers have run.
      setExecuteFn(async (execution: ExecutionArgs) => {
        const { req } = args.contextValue;
        const operationName =
          getOperationAST(execution.document, execution.operationName)?.name?.value ?? '';
        const personId = await options.verifyAccessToken(readToken(req));
        options.record?.({
          operationName,
          variables: { ...execution.variableValues },
          person: personId,
          headers: readHeaders(req),
        });

        const fault = options.takeFault?.(operationName);
        // The delay applies with or without an action, and before anything in the ledger changes.
        if (fault?.ms) await wait(fault.ms);
        // This fault and `cutBefore` return before orders are settled or resolvers run, so the
        // operation has no effect on the ledger.
        if (fault?.action === 'refuse') return { errors: [createError(fault)] };
        if (fault?.action === 'cutBefore') return cutConnection(req);

        const context = createContext(ledger, options, personId, req);
        if (!context) return { errors: [gatewayError('UNAUTHENTICATED', 'Sign in first.')] };
        // Must precede the execution, so that resolvers see orders and balances as they stand at
        // the current time.
        settleOrders(ledger);
        const result: unknown = await executeFn({ ...execution, contextValue: context });
        // From here on the operation has already taken effect: a purchase stays charged although
        // the client gets an error or no answer.
        if (fault?.action === 'refuseAfter') return { errors: [createError(fault)] };
        if (fault?.action === 'lose') return loseField(result as ExecutionResult, fault);
        return fault?.action === 'cutAfter' ? cutConnection(req) : result;
      });
    },
  };
}

/**
 * A missing or differently formed header gives an empty string, which is still passed to
 * `verifyAccessToken`.
 */
const readToken = (request: IncomingMessage) =>
  /^Bearer (.+)$/.exec(request.headers.authorization ?? '')?.[1] ?? '';

const readHeaders = (request: IncomingMessage) =>
  Object.fromEntries(Object.entries(request.headers).map(([name, value]) => [name, String(value)]));

/**
 * The HTTP status is set only if the fault names one; otherwise the error travels in an ordinary
 * GraphQL answer.
 */
const createError = ({ code = 'INTERNAL', status }: Fault) =>
  new GraphQLError('Injected fault.', {
    extensions: { code, errorType: code, ...(status ? { http: { status } } : {}) },
  });

/** Nulls the field at `fault.path`, as if the service behind it had failed. */
function loseField(result: ExecutionResult, fault: Fault): ExecutionResult {
  // Splits "user.items.0.name" into "user", "items", 0 and "name". List positions become numbers,
  // as GraphQL error paths have them.
  const path = (fault.path ?? '').split('.').map((key) => (/^\d+$/.test(key) ? Number(key) : key));
  // Walks to the object that holds the last key. Every parent on the path has to be present in the
  // result.
  const owner = path
    .slice(0, -1)
    .reduce<JsonObject>((part, key) => part[key] as JsonObject, result.data ?? {});
  // Changes the result's data in place; the fields around the lost one are still served.
  owner[path.at(-1) ?? ''] = null;
  const { message, extensions } = createError(fault);
  return { ...result, errors: [new GraphQLError(message, { path, extensions })] };
}

/**
 * Drops the connection before the response body. The headers still go out: a browser that has
 * received nothing at all retries the request on its own.
 */
function cutConnection(request: IncomingMessage) {
  // Announces nine bytes and sends none, so the client sees a body that ends too early and reports
  // a failed request.
  request.socket.end('HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\n');
  // The server still expects a result from the execution, although the socket has already been
  // ended.
  return { errors: [new GraphQLError('The connection was cut.')] };
}

function createContext(
  ledger: Ledger,
  {
    baseUrl,
    paymentSite = baseUrl,
    readUpload = () => undefined,
    isIntentConfirmed = () => false,
    issueSingleUseToken = () => 'token',
  }: GatewayOptions,
  personId: string | null,
  request: IncomingMessage,
): Context | undefined {
  const person = people.find(({ id }) => id === personId);
  const account = person && ledger.accounts.get(person.id);
  // Covers a null id, an unknown person and a person without an account. The caller answers all
  // three with `UNAUTHENTICATED`.
  if (!account) return undefined;
  // The language follows the header of each request, not the one stored in the account.
  const language = languageOf(request.headers['accept-language']);
  const services = { baseUrl, paymentSite, readUpload, isIntentConfirmed, issueSingleUseToken };
  return { ...services, ledger, person, account, language };
}
