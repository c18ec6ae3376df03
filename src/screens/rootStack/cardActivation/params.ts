import type { PurchasedCard } from '@/data/purchasedCards';
import type { CardShowPinFlow, PhysicalCardType } from '@/shared/routes';

/** Which card it is about, and what is done with it: each screen of the stack is told. */
export type CardActivationParams = {
  cardId: string;
  cardType: PhysicalCardType;
  cardShowPinFlow: CardShowPinFlow;
  /** Of a multi-shop card. */
  item?: PurchasedCard;
  amount?: PurchasedCard['price'];
  /** Of a meal card. `cardNumber` is the code on its back, when it has been read from a picture. */
  cardInformation?: { expirationDate?: string; cardNumber?: string };
};

export type CardActivationStackParams = {
  CardActivationModeScreen: CardActivationParams;
  FoodCardActivationModal: CardActivationParams;
  /** `hasFailed`: the gateway did not know the code that was entered. */
  MultiCardActivationModal: CardActivationParams & { hasFailed?: boolean };
  MultiCardLastDigitsModal: CardActivationParams & { code: string };
  CardScan: CardActivationParams;
  /** What was read from the card, for the user to check. */
  MultiCardActivationScannedDataModal: CardActivationParams & { code: string; lastDigits: string };
  CardActivationSuccess: CardActivationParams;
};
