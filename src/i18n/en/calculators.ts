import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

const shippingFeeDescription = 'summaryCard.shippingFee.description';
const serviceFeeDescription = 'summaryCard.serviceFee.description';

export const calculatorsTexts: SameTexts<
  Pick<typeof fr, 'calculatorByAmount' | 'calculatorByQuantity' | 'nominativeFormScreen'>
> = {
  calculatorByAmount: {
    title: 'Choice of amount',
    subTitle: 'My kitty: ',
    allAmounts: 'allAmounts',
    availableStepsText: 'availableStepsText',
    confirmButton: 'confirmButton',
    shippingFeesDisclaimer: 'shippingFeesDisclaimer',
    errorMessage: 'errorMessage',
    labelCTA: 'Continue',
    creditCardDisplayError: 'The minimum by bank card is €1',
    enterAmount: 'enterAmount',
    summaryCard: {
      upsell: {
        title: 'summaryCard.upsell.title',
        remainingToPaidTitle: 'summaryCard.upsell.remainingToPaidTitle',
        description: 'summaryCard.upsell.description',
      },
      balance: {
        title: 'summaryCard.balance.title',
        description: 'summaryCard.balance.description',
      },
      isLeveled: {
        title: 'The requested amount is exhausted 😕',
        description: 'summaryCard.isLeveled.description',
        subDescription: 'summaryCard.isLeveled.subDescription',
        labelCTA: 'summaryCard.isLeveled.labelCTA',
        modal: {
          title: 'summaryCard.isLeveled.modal.title',
          subTitle: 'summaryCard.isLeveled.modal.subTitle',
          description: 'summaryCard.isLeveled.modal.description',
          labelCTA: 'summaryCard.isLeveled.modal.labelCTA',
        },
      },
      shippingFee: { description: shippingFeeDescription },
      serviceFee: { description: serviceFeeDescription },
      error: {
        minimumAmount: {
          title: 'summaryCard.error.minimumAmount.title',
          description: 'The minimum amount possible for this sign is {{amount}}.',
        },
        maximumAmount: {
          title: 'summaryCard.error.maximumAmount.title',
          description: 'The maximum amount possible for this sign is {{amount}}.',
        },
        upsell: {
          title: 'summaryCard.error.upsell.title',
          description: 'To continue, please place an order less than or equal to {{amount}}.',
          descriptionShippingFee:
            'Delivery costs of {{shippingAmount}} are added to the value of your order. Please place an order less than or equal to {{amount}}.',
          descriptionServiceFee:
            'A service fee of {{serviceAmount}} are added to the value of your order. Please place an order less than or equal to {{amount}}.',
        },
        maximumCreditCard: { title: 'summaryCard.error.maximumCreditCard.title' },
      },
    },
    error: {
      title: 'error.title',
      content:
        'A technical problem is preventing us from completing your order. Please try again later.',
      labelCTA: 'error.labelCTA',
    },
  },

  calculatorByQuantity: {
    title: 'Choosing e-tickets',
    confirmButton: 'confirmButton',
    balanceOverflowLabel: 'balanceOverflowLabel',
    unavailableLabel: 'unavailableLabel',
    myBalance: 'My kitty: {{value}}',
    bottomSheetModal: {
      title: 'bottomSheetModal.title',
      subTitle: 'Until {{value}} Maximum e-tickets',
    },
    summaryCard: {
      upsell: {
        title: 'To be paid by credit card',
        remaingToPaidTitle: 'summaryCard.upsell.remaingToPaidTitle',
        description: 'summaryCard.upsell.description',
      },
      shippingFee: { description: shippingFeeDescription },
      serviceFee: { description: serviceFeeDescription },
      balance: {
        title: 'summaryCard.balance.title',
        description: 'summaryCard.balance.description',
      },
      error: {
        upsell: {
          title: 'summaryCard.error.upsell.title',
          description: 'summaryCard.error.upsell.description',
          descriptionShippingFee: 'summaryCard.error.upsell.descriptionShippingFee',
          descriptionServiceFee: 'summaryCard.error.upsell.descriptionServiceFee',
        },
        maximumCreditCard: { title: 'To be paid by credit card' },
      },
    },
  },

  nominativeFormScreen: {
    title: 'Inform holders',
    description: 'description',
    saveButtonLabel: 'saveButtonLabel',
    nextButtonLabel: 'nextButtonLabel',
    backButtonLabel: 'backButtonLabel',
    disclaimer:
      'Important: the holder of the e-ticket must be present at the entrance to the park, with proof of identity.',
  },
};
