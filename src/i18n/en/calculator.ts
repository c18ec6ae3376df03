import type { calculatorTexts as french } from '../fr/calculator';
import type { SameTexts } from '../textTypes';

const shippingFee = {
  description:
    'Delivery costs of {{amount}} are added to the value of your order. We will explain this in detail in the next step.',
};
const serviceFee = {
  description:
    'A service fee of {{amount}} is added to the value of your order. We will explain this in detail in the next step.',
};
const balance = {
  title: 'Budget after order',
  description: 'Your order is paid in full with your budget.',
};
const insufficientBalance = {
  title: 'Insufficient budget',
  description: 'To continue, please place an order less than or equal to {{amount}}.',
  descriptionShippingFee:
    'Delivery costs of {{shippingAmount}} are added to the value of your order. Please place an order less than or equal to {{amount}}.',
  descriptionServiceFee:
    'A service fee of {{serviceAmount}} is added to the value of your order. Please place an order less than or equal to {{amount}}.',
};

export const calculatorTexts: SameTexts<typeof french> = {
  calculatorByAmount: {
    title: 'Choice of amount',
    subTitle: 'My budget: ',
    allAmounts: 'Any amount is available, from {{min}} to {{max}}',
    availableStepsText: 'Amounts available in steps of {{stepValue}}',
    confirmButton: 'Confirm the amount',
    shippingFeesDisclaimer: 'Shipping costs not included',
    errorMessage: 'Enter an amount between {{min}} and {{max}}.',
    labelCTA: 'Continue',
    creditCardDisplayError: 'The minimum by bank card is €1',
    enterAmount: 'Enter the desired amount',
    summaryCard: {
      upsell: {
        title: 'To be paid by credit card',
        remainingToPaidTitle: 'Difference to be paid by credit card',
        description: 'Your budget is used first, and you pay the rest by credit card.',
      },
      balance: balance,
      isLeveled: {
        title: 'The requested amount is exhausted 😕',
        description: 'Here are the closest available amounts. You can also type another one.',
        subDescription: 'Why are some amounts sold out?',
        labelCTA: 'Read more',
        modal: {
          title: 'Why are some amounts unavailable?',
          subTitle: 'We explain it to you in 15 seconds 🔍',
          description:
            "Some brands only issue e-gift cards in set amounts. Now and then, the one you want has run out.\n\nWhen that happens, we offer the nearest amounts available, just below and just above.\n\nAnd if that's not enough for your purchase, gift cards can be combined with another means of payment.",
          labelCTA: 'Got it',
        },
      },
      shippingFee: shippingFee,
      serviceFee: serviceFee,
      error: {
        minimumAmount: {
          title: 'Minimum amount not reached',
          description: 'The minimum amount possible for this brand is {{amount}}.',
        },
        maximumAmount: {
          title: 'Maximum amount exceeded',
          description: 'The maximum amount possible for this brand is {{amount}}.',
        },
        upsell: insufficientBalance,
        maximumCreditCard: { title: 'To be paid by credit card' },
      },
    },
    error: {
      title: 'An error has occurred.',
      content:
        'A technical problem is preventing us from completing your order. Please try again later.',
      labelCTA: 'Back to the brand',
    },
  },

  calculatorByQuantity: {
    title: 'Choosing e-tickets',
    confirmButton: 'Continue',
    balanceOverflowLabel: 'Insufficient budget',
    unavailableLabel: 'Unavailable',
    myBalance: 'My budget: {{value}}',
    bottomSheetModal: {
      title: 'Number of e-tickets',
      subTitle: 'Up to {{value}} e-tickets maximum',
    },
    summaryCard: {
      upsell: {
        title: 'To be paid by credit card',
        remaingToPaidTitle: 'Difference to be paid by credit card',
        description: 'Your budget is used first, and you pay the rest by credit card.',
      },
      shippingFee: shippingFee,
      serviceFee: serviceFee,
      balance: balance,
      error: {
        upsell: insufficientBalance,
        maximumCreditCard: { title: 'To be paid by credit card' },
      },
    },
  },

  nominativeFormScreen: {
    title: 'Enter the ticket holders',
    description: 'E-tickets are issued by name, specify the identity of the holder(s).',
    saveButtonLabel: 'Save',
    nextButtonLabel: 'Next step',
    backButtonLabel: 'Previous step',
    disclaimer:
      'Important: the holder of the e-ticket must be present at the entrance to the park, with proof of identity.',
  },
};
