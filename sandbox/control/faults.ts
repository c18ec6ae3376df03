/**
 * A failure injected into the next calls to one target: a gateway operation by its name
 * ("getCurrentUser") or any other endpoint by its path ("/identity/token").
 *
 * - `refuse`: returns an error; for a gateway operation, with `code` in its extensions
 * - `delay`: handles the call after `ms`
 * - `cutBefore`: drops the connection before anything has happened
 * - `cutAfter`: executes the call, then drops the connection
 * - `refuseAfter`: executes a gateway operation, but returns an error
 * - `lose`: nulls the field at `path` in a gateway operation's response and reports it as an error
 *
 * A cut lasts until it is lifted: a browser silently retries a request whose connection broke.
 */
export type Fault = {
  target: string;
  action: 'refuse' | 'delay' | 'cutBefore' | 'cutAfter' | 'refuseAfter' | 'lose';
  ms?: number;
  /** Such as "authenticatedUser.endowments.0". */
  path?: string;
  code?: string;
  status?: number;
  /** How many calls are affected: 1 by default, 0 for all until it is lifted. Cuts ignore it. */
  times?: number;
};

const actions = new Set(['refuse', 'delay', 'cutBefore', 'cutAfter', 'refuseAfter', 'lose']);

export class Faults {
  /** `remaining` is the number of calls that the fault still affects. */
  private active: (Fault & { remaining: number })[] = [];

  add(value: Record<string, unknown>): void {
    if (typeof value.target !== 'string' || !actions.has(String(value.action))) {
      throw new TypeError(`A fault needs a target and one of ${[...actions].join(', ')}.`);
    }
    const fault = value as Fault;
    const isLasting = fault.times === 0 || fault.action.startsWith('cut');
    this.active.push({ ...fault, remaining: isLasting ? Infinity : (fault.times ?? 1) });
  }

  lift(target: unknown): void {
    this.active = this.active.filter((fault) => fault.target !== target);
  }

  /** Returns the fault for this call, if any, and uses up one of its `times`. */
  take(target: string): Fault | undefined {
    const fault = this.active.find((fault) => fault.target === target);
    if (!fault) return undefined;
    fault.remaining -= 1;
    if (fault.remaining <= 0) this.active = this.active.filter((other) => other !== fault);
    return fault;
  }

  clear(): void {
    this.active = [];
  }
}
