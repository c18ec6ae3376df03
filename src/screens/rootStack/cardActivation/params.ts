import type { PurchasedCard } from '@/data/purchasedCards';
import type { CardShowPinFlow, PhysicalCardType } from '@/shared/routes';

/** The card and the purpose of the flow, passed to every screen of the stack. */
export type CardActivationParams = {
  cardId: string;
  cardType: PhysicalCardType;
  cardShowPinFlow: CardShowPinFlow;
  /** Only for multi-shop cards. */
  item?: PurchasedCard;
  amount?: PurchasedCard['price'];
  /** Only for meal cards. `cardNumber` is the code on the back, if it has been scanned. */
  cardInformation?: { expirationDate?: string; cardNumber?: string };
};

export type CardActivationStackParams = {
  CardActivationModeScreen: CardActivationParams;
  FoodCardActivationModal: CardActivationParams;
  /** `hasFailed`: the gateway refused the codes. */
  MultiCardActivationModal: CardActivationParams & { hasFailed?: boolean };
  MultiCardLastDigitsModal: CardActivationParams & { code: string };
  CardScan: CardActivationParams;
  /** The scanned codes, for the user to check. */
  MultiCardActivationScannedDataModal: CardActivationParams & { code: string; lastDigits: string };
  CardActivationSuccess: CardActivationParams;
};
