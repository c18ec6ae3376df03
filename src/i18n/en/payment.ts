import { supportEmail } from '../addresses';
import type { paymentTexts as french } from '../fr/payment';
import type { SameTexts } from '../textTypes';

const technicalProblem = {
  title: 'Technical problem',
  temp_boldContent:
    'Please check that you have received the confirmation email for your transaction.',
  content: `If it hasn't arrived within 5 minutes, write to us at ${supportEmail} to make sure the transaction went through.`,
  returnButton: 'Back',
};

export const paymentTexts: SameTexts<typeof french> = {
  summaryTransactionScreen: {
    title: 'Summary',
    finalizeButton: 'Finalize the order',
    creditCardButton: 'Pay by credit card',
    priceChanged: 'The amounts have changed. Please check them before you confirm.',
    priceUnknown: 'The price could not be checked, so nothing was ordered. Please try again.',
    cancelButton: 'Cancel the order',
    splitText: 'Your order of {{amount}} will be split into several e-gift cards.',
    disclaimerAmount: 'The minimum order amount is {{amount}}.',
    summaryPaymentDetails: {
      labelQuantity: '{{label}} (x{{value}})',
      totalValue: 'Order value',
      balanceValue: 'My budget',
      discountValue: 'Tivra Discount (-{{amount}} %)',
      grantAmount: 'Support',
      balanceAfterPurchaseLabel: 'Budget after order',
      totalToPaidLabel: 'Total to be paid',
      vatLabel: 'VAT included',
      balanceUsed: 'Gift budget',
    },
    shopCardTypeWording: {
      ANCV: 'ANCV vouchers',
      FUEL_CARD: 'Physical card',
      GIFT_CARD: 'E-gift card',
      MANUAL: 'E-ticket',
      MULTI: 'Multi-brand card',
      PROMO: 'Promotional offer',
      SUBSCRIPTION: 'Subscription',
      TIR_GROUPE: 'Tir Groupé vouchers',
    },
    summaryModal: {
      giftCard: {
        title: 'Why multiple e-gift cards?',
        description:
          "Some brands don't offer an e-gift card for any amount you like, only <m>preset amounts</m>: €5, €10, €25 or €50, for example.\n\nSo we look for the <m>best combination</m> and add up <m>several e-gift cards</m> to reach the amount you want.\n\nGood news: when you pay, they <m>can be combined</m>!",
      },
    },
    summaryTitle: { myOrder: 'Order Detail', paymentDetail: 'Payment details' },
    summaryTransactionFooter: {
      totalToBePaid: 'Total to be paid ',
      tva: '(VAT included)',
      moneySave: 'You save {{amount}}',
    },
    summaryConditionOfUse: {
      title: 'See terms of use',
      shopConditionTitle: 'Terms of Use',
      shopConditionDescription: 'Take a moment to read the conditions of your e-gift card.',
      ctaLabel: 'Got it',
    },
    cardItem: {
      cardItemGiftLabel: 'E-gift card',
      cardItemMultiLabel: 'Multi-brand card',
      shippingModeLabel: 'Delivery method',
      noCostLabel: 'No fees',
      alertVoucherCuttingTitle: '{{cardsLength}} cumulative e-gift cards',
      alertVoucherCuttingDescription:
        'The total amount of {{amount}} was divided into {{cardsLength}} e-gift cards',
      alertVoucherCuttingCta: 'Why multiple e-gift cards?',
      alertGrantNotApplicableTitle: '😔 Support is not applicable',
      alertGrantNotApplicableDescription:
        'Your CSE account must be funded to complete this order. For more information, contact your CSE.',
      freeFees: 'Free',
      whyFees: 'Why these fees?',
      serviceFees: {
        title: 'Service Fees',
        bottomModal: {
          title: 'Good news!',
          description: 'Your CSE covers your service costs.',
          labelCTA: 'Got it',
        },
        maxiModal: {
          title: 'Service charges',
          titleDescription: 'We explain it to you in 15 seconds 🔍',
          description:
            'The brands are our partners: we earn our living from the commissions we negotiate with each of them.\n\nTo keep offering you {{shopName}}, we have to add a service fee to your order.\n\nOther brands offer a similar choice at no extra cost.',
        },
      },
      shippingFees: {
        title: 'Shipping costs',
        bottomModal: {
          title: 'Good news!',
          description: 'Your organization covers the shipping costs.',
        },
        maxiModal: {
          title: 'Shipping costs',
          titleDescription: 'We explain it to you in 15 seconds 🔍',
          description:
            "Shipping costs cover the <b>transport</b> of your order and make sure it <b>reaches you safely</b>.\n\nTo avoid them, choose an <b>e-gift card</b>: it's 100% digital and needs no mail carrier.",
        },
        shippingMode: {
          ACKNOWLEDGED: '(Acknowledgement of receipt)',
          REGISTERED: '(Registered letter)',
          NORMAL_LETTER: '(Green letter)',
          NORMAL_LETTER_FOR_MULTI: '(Tracked letter)',
          TRACKED: '(Tracked letter)',
        },
      },
    },
  },

  shippingScreen: {
    title: 'Delivery address',
    descriptions: 'Your order is just a step away! Fill in your details to receive it.',
    formLabelCardMulti: 'Multi-brand card: {{amount}}',
    save: 'Save',
    next: 'Next step',
    back: 'Previous step',
  },

  purchaseErrorScreen: {
    generic: technicalProblem,
    payment: technicalProblem,
    asyncPayment: technicalProblem,
    purchaseInProgress: {
      title: 'You have an order in progress',
      content: 'Please wait a few moments before making another one.',
      returnButton: 'Back',
    },
    doubleBag: {
      title: 'This order has already been made',
      content:
        'If your e-gift card or e-ticket is not present in your order list, we invite you to contact our support service.',
      returnButton: 'View my orders',
    },
    fundUnavailable: {
      title: 'The selected amount is not available.',
      content:
        'Your CSE account must be funded to complete your order. Please contact your account administrator.',
      returnButton: 'Back to home',
    },
  },

  purchaseErrorSnackbar: { title: 'The order could not be completed.', CTALabel: 'Read more' },

  purchaseConfirmationScreen: {
    title: 'A final reminder before finalizing',
    content:
      "By completing your purchase, you confirm that you have read and accepted the brand's terms and conditions and our ",
    pressableContent: 'terms of use',
    confirmCTA: 'Confirm',
    cancelCTA: 'Cancel',
    purchaseSuccess: 'Your order is placed!',
    purchaseSuccessDescription: 'Find your e-gift cards and e-tickets in your orders.',
    purchasePending: 'Your order is in progress',
    purchasePendingSecondary: 'Please wait...',
    purchasePendingSecondary1: "We're almost there!",
    purchasePendingSecondary2: 'We are refining the last details...',
    purchasePendingSecondary3: 'A few more seconds...',
    snackbarMessageSuccess: 'Your order has been successfully placed!',
    overtimeTitle: 'It takes a little time...',
    overtimeDescription:
      'The order will be processed in the background. \nA notification will be sent as soon as it is ready, so you can continue using the Tivra app!',
    overtimeCTA: 'Got it',
    unknownTitle: 'We do not know yet whether your order went through',
    unknownDescription:
      'Do not order or pay again. \nWe will tell you as soon as we know. Until then you can go on using the Tivra app.',
  },

  creditCardScreen: {
    headerTitle: '100% secure payment',
    title: 'Pay by credit card',
    bankingCardLabel: 'Card {{hashedCode}}',
    expireLabel: 'Expires on {{month}}/{{year}}',
    addBankingCard: 'New card',
    scanCTA: 'Scan my card',
    saveCard: 'Save my card for future orders',
    payCTA: 'Pay',
    deleteCardModalTitle: 'Are you sure you want to delete this bank card?',
    deleteCardModalDescription: 'It will be permanently deleted from your account.',
    confirmDeleteCTA: 'DELETE',
    cancelCTA: 'Cancel',
    deleteSuccess: 'Card deleted successfully!',
    deleteError: 'An error has occurred. Please try again later.',
  },
};
