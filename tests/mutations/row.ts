import type { MutationClient } from '@/core/gateway';

type Command = (name: string, body: Record<string, unknown>) => unknown;

/** How to run one of the app's mutations in the tests. */
export type Row<Prepared = unknown> = {
  operation: string;
  /** A person of the sandbox who is able to do it. */
  person: string;
  /** Not idempotent: doing it twice creates two. */
  creates?: boolean;
  /** The app can't find out whether it was done: no query returns its effect. */
  isUnverifiable?: boolean;
  /** Creates what it requires, such as something to cancel. The result is passed to `send`. */
  prepare?: (client: MutationClient, command: Command) => Prepared | Promise<Prepared>;
  /** Sends it as a screen would; with different input if `isChanged`. */
  send: (client: MutationClient, isChanged: boolean, prepared: Prepared) => Promise<unknown>;
  /** Cancels what `send` has created. */
  cancel?: (client: MutationClient) => Promise<unknown>;
};

/** Infers the type that `prepare` returns and `send` receives. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export const row = <Prepared>(definition: Row<Prepared>) => definition as Row<any>;
