/**
 * What a test asked to go wrong with the next calls of one target: a gateway operation by its name
 * ("getCurrentUser") or any other address by its path ("/identity/token").
 *
 * - `refuse`: answered with an error; a gateway operation with `code` in its extensions
 * - `delay`: acts and answers after `ms`
 * - `cutBefore`: the connection ends before anything has happened
 * - `cutAfter`: the call has its effect, the answer is lost
 * - `refuseAfter`: a gateway operation has its effect, and is answered with an error
 * - `lose`: a gateway operation is answered without what stands at `path`, and with an error that says so
 *
 * A cut lasts until it is lifted: a browser silently sends a request again whose connection broke.
 */
export type Fault = {
  target: string;
  action: 'refuse' | 'delay' | 'cutBefore' | 'cutAfter' | 'refuseAfter' | 'lose';
  ms?: number;
  /** Such as "authenticatedUser.endowments.0". */
  path?: string;
  code?: string;
  status?: number;
  /** How many calls it strikes, unless it is a cut; one unless told, `0` for all until it is lifted. */
  times?: number;
};

const actions = new Set(['refuse', 'delay', 'cutBefore', 'cutAfter', 'refuseAfter', 'lose']);

export class Faults {
  private pending: (Fault & { left: number })[] = [];

  add(value: Record<string, unknown>): void {
    if (typeof value.target !== 'string' || !actions.has(String(value.action))) {
      throw new TypeError(`A fault needs a target and one of ${[...actions].join(', ')}.`);
    }
    const fault = value as Fault;
    const isLasting = fault.times === 0 || fault.action.startsWith('cut');
    this.pending.push({ ...fault, left: isLasting ? Infinity : (fault.times ?? 1) });
  }

  lift(target: unknown): void {
    this.pending = this.pending.filter((one) => one.target !== target);
  }

  /** The fault that strikes this call, if any; taking it uses it up. */
  take(target: string): Fault | undefined {
    const fault = this.pending.find((one) => one.target === target);
    if (!fault) return undefined;
    fault.left -= 1;
    if (fault.left <= 0) this.pending = this.pending.filter((one) => one !== fault);
    return fault;
  }

  clear(): void {
    this.pending = [];
  }
}
