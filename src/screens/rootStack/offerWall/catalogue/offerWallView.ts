/** What the offer wall's screen shows. */
export type OfferWallView =
  | 'loading'
  /** The user's wallets cannot be loaded. */
  | 'noWallets'
  | 'unknownWallet'
  | 'noCatalogue'
  | 'noShops'
  | 'shops';

export interface OfferWallLoad {
  /** Undefined until the wallets are loaded, null if this wallet is not among them. */
  endowment: object | null | undefined;
  areWalletsLoading: boolean;
  hasCatalogueFailed: boolean;
  isCatalogueReady: boolean;
  shopCount: number;
}

export function chooseView(load: OfferWallLoad): OfferWallView {
  if (!load.endowment) {
    if (load.areWalletsLoading) return 'loading';
    return load.endowment === null ? 'unknownWallet' : 'noWallets';
  }
  if (load.hasCatalogueFailed) return 'noCatalogue';
  if (!load.isCatalogueReady) return 'loading';
  return load.shopCount === 0 ? 'noShops' : 'shops';
}
