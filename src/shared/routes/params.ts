import type { NavigatorScreenParams } from '@react-navigation/native';

import type { PurchaseInProgress } from '@/data/purchase';
import type { SchemaType } from '@/graphql/schemaTypes';

/** What each route takes. A route inside a navigator is reached as { screen, params }. */

export type HomeTabsParams = {
  FoodTab: { param?: string } | undefined;
  BenefitsTab: { param?: string } | undefined;
  DiscountTab: { param?: string } | undefined;
  MySubventionTab: { param?: string } | undefined;
  EmptyScreen: undefined;
  MaintenanceScreen: undefined;
};

export type ShopRouteParams = {
  shopId: string;
  walletId: string;
  discountRatio?: number;
};

export type EndowmentStackParams = {
  /** `id` is the wallet's and, at the same time, that of the user's endowment in it. */
  OfferWall: { id: string; categoryId?: string; subCategoryId?: string };
  Partnership: { id: string };
  Shop: ShopRouteParams;
  OfferWallFiltered: { isScrolled: boolean } | undefined;
  Categories: undefined;
};

export type NewPurchaseParams = {
  shop: SchemaType<'Shop'>;
  discountRatio?: number;
  endowment?: SchemaType<'Endowment'>;
};

export type PurchaseStackParams = {
  CalculatorByAmountV2: NewPurchaseParams | undefined;
  CalculatorByQuantity: NewPurchaseParams | undefined;
  NominativeScreen: undefined;
  SummaryTransaction: undefined;
  Shipping: undefined;
  CreditCardScreen: undefined;
  PurchaseConfirmationScreen: PurchaseInProgress | undefined;
  CreditCardScanScreen: { cardType: PhysicalCardType };
};

export type GestionStackParams = {
  HowItWorks: undefined;
  MySubventionRequestList: undefined;
  MySubventionCatalogList: undefined;
  MySubventionsDetail: { situationId: string; organizationId: string };
  MyIneligibleGrantDetails: { situationId: string; organizationId: string };
  MySubventionRequestDetail: {
    situationId: string;
    organizationId: string;
    createTimestamp: string;
  };
  RibForm: { isGestion: boolean };
};

/** The legal pages of the public site, each by the name of its address in the configuration. */
export const AboutWebViewType = {
  LEGAL_NOTICE: 'LEGAL_NOTICE',
  TERM_OF_SERVICE: 'TERM_OF_SERVICE',
  PRIVACY: 'PRIVACY',
} as const;
export type AboutWebViewType = keyof typeof AboutWebViewType;

export type AccountStackParams = {
  Account: { fromQuickActions?: string } | undefined;
  Profile: undefined;
  PersonalInformationDetail: undefined;
  About: undefined;
  SoftwareLicenses: undefined;
  AboutWebView: { type: AboutWebViewType };
  Help: undefined;
};

export type FoodStackParams = {
  FoodCard: { id?: string } | undefined;
  FoodTransactions: { id?: string } | undefined;
};

export type SharedDistributionsStackParams = {
  WalletSelectionScreen: { refetch?: boolean } | undefined;
  RecipientsSelectionScreen: {
    distributionId: string;
    distributionName: string;
    leftAmount: SchemaType<'Money'>;
    isSharingBalanceViaThePaymentScreen: boolean;
  };
};

export type OrderNewCardStackParams = {
  FoodAddressSelection: undefined;
};

/** Which physical card a card flow handles. */
export enum PhysicalCardType {
  Multi,
  Food,
  CreditCard,
}

/** What the card flow does with it. */
export enum CardShowPinFlow {
  Multi_Activate_Card,
  Food_Activate_Card,
  Food_Pin_Code,
}

export type CardActivationParams = {
  screen: 'CardActivationModeScreen' | 'FoodCardActivationModal';
  cardId: string;
  cardType: PhysicalCardType;
  cardShowPinFlow: CardShowPinFlow;
  item?: SchemaType<'PurchasedCard'>;
  amount?: SchemaType<'Money'>;
  cardInformation?: { expirationDate?: string };
};

export const PurchaseErrorType = {
  GENERIC: 'GENERIC',
  PAYMENT: 'PAYMENT',
  DOUBLE_BAG: 'DOUBLE_BAG',
  ALREADY_BAG: 'ALREADY_BAG',
  FUND_UNAVAILABLE: 'FUND_UNAVAILABLE',
} as const;
export type PurchaseErrorType = keyof typeof PurchaseErrorType;

export enum HandleMultiShopCardModalName {
  CancelMultiShopCard,
  OpposeMultiShopCard,
}

/** How far an employer has checked a partner or a child. */
export enum RightOwnerStatus {
  IN_PROGRESS = 1,
  VALIDATED,
}

export type SignedOutParams = {
  Authentication: { query?: string } | undefined;
  OnBoarding: undefined;
};

export type SignedInParams = {
  HomeConnected: NavigatorScreenParams<HomeTabsParams> | undefined;
  TivraBird: undefined;
  DevMenu: undefined;
  DevCache: undefined;
  DevInfos: undefined;
  CardActivation: CardActivationParams;
  GestionStack: NavigatorScreenParams<GestionStackParams>;
  EndowmentStack: NavigatorScreenParams<EndowmentStackParams>;
  DeliveryAddressSettingsForm: {
    deliveryAddressSettingsFormProps: { shippingAddress?: SchemaType<'GiftAddress'> };
  };
  RibForm: { fromEditCta?: boolean } | undefined;
  FoodStack: NavigatorScreenParams<FoodStackParams> | undefined;
};

export type ModalParams = {
  PurchaseDetailModal: { item: SchemaType<'PurchasedCard'>; consumed: boolean };
  FoodManageCard: { cardId: string };
  AccountStack: NavigatorScreenParams<AccountStackParams> | undefined;
  MyPurchases: { refetch?: boolean; resetNav?: boolean } | undefined;
  ErrorScreen:
    | {
        errorType?: PurchaseErrorType;
        /** The shop that "Back" leads to. */
        shop?: ShopRouteParams;
        callback?: () => void;
      }
    | undefined;
  PdfViewerModal: { source: { uri: string; cache: boolean }; shouldRestoreBrightness: boolean };
  AmountErrorModal: {
    inferiorAmount?: string;
    superiorAmount?: string;
    setInferiorAmountCallback?: () => void;
    setSuperiorAmountCallback?: () => void;
  };
  HandleMultiShopCardModal: {
    modalName: HandleMultiShopCardModalName;
    title: string;
    content: string;
    secondaryContent: string;
    primaryLabel: string;
    secondaryLabel: string;
    data: { id: string };
  };
  OfferWallGrantModal: undefined;
  OfferWallSearch: { fromOfferwall: boolean };
  PurchaseStack: NewPurchaseParams | NavigatorScreenParams<PurchaseStackParams>;
  DistributionDetailModal: { distributionId: string };
  OfferDetailModal: { distributionId: string };
  SharedDistributionsStack: NavigatorScreenParams<SharedDistributionsStackParams> | undefined;
  TopUpStack: undefined;
  OrderNewCardStack: NavigatorScreenParams<OrderNewCardStackParams> | undefined;
  RightOwnersStack: {
    orgaId: string;
    rightOwnerType: SchemaType<'PacRightsOwnerType'>;
    badgeStatus?: RightOwnerStatus;
    rightOwnerId?: string;
    rightsOwnerRequestId?: string;
  };
};

export type RootStackParams = SignedOutParams & SignedInParams & ModalParams;

declare global {
  // The navigation library reads the app's routes from here.
  namespace ReactNavigation {
    interface RootParamList extends RootStackParams {}
  }
}
