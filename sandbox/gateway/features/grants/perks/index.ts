import type { Ledger } from '../../../ledger/orders.ts';
import { brindillePerks } from './brindille.ts';
import { paquebotPerks } from './paquebot.ts';
import type { Perk } from './perk.ts';

export type { Perk, Segment } from './perk.ts';

const perksByLedger = new WeakMap<Ledger['accounts'], Record<string, Perk[]>>();

/** An employer's grants, with dates relative to the last reset. */
export function perksOf(ledger: Ledger, organizationId: string): readonly Perk[] {
  const perks = perksByLedger.get(ledger.accounts) ?? {
    'org-brindille': brindillePerks(ledger.now()),
    'org-paquebot': paquebotPerks(ledger.now()),
  };
  perksByLedger.set(ledger.accounts, perks);
  return perks[organizationId] ?? [];
}
