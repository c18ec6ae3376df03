import type { MutationClient } from '@/core/gateway';

type Command = (name: string, body: Record<string, unknown>) => unknown;

/** A mutation of the app. */
export type Row<Prepared = unknown> = {
  operation: string;
  /** A person who can do it. */
  person: string;
  /** Not idempotent: doing it twice creates two. */
  creates?: boolean;
  /** The gateway doesn't reveal whether it was done. */
  isBlind?: boolean;
  /** Creates what it requires, such as something to cancel. The result is passed to `send`. */
  prepare?: (client: MutationClient, command: Command) => Prepared | Promise<Prepared>;
  /** Sends it as a screen would. `isOther` is for different input. */
  send: (client: MutationClient, isOther: boolean, prepared: Prepared) => Promise<unknown>;
  /** Cancels what was created. */
  takeBack?: (client: MutationClient) => Promise<unknown>;
};

/** Infers the type that `prepare` returns and `send` receives. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export const row = <Prepared>(given: Row<Prepared>) => given as Row<any>;
