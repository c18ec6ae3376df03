import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const paymentTexts: SameTexts<
  Pick<
    typeof fr,
    | 'summaryTransactionScreen'
    | 'shippingScreen'
    | 'purchaseErrorScreen'
    | 'purchaseErrorSnackbar'
    | 'purchaseConfirmationScreen'
    | 'creditCardScreen'
  >
> = {
  summaryTransactionScreen: {
    title: 'Summary',
    finalizeButton: 'Finalize the order',
    creditCardButton: 'Pay by credit card',
    cancelButton: 'cancelButton',
    splitText: 'splitText',
    disclaimerAmount: 'disclaimerAmount',
    summaryPaymentDetails: {
      labelQuantity: '{{label}} (x{{value}})',
      totalValue: 'summaryPaymentDetails.totalValue',
      balanceValue: 'summaryPaymentDetails.balanceValue',
      discountValue: 'Tivra Discount (-{{amount}} %)',
      grantAmount: 'summaryPaymentDetails.grantAmount',
      balanceAfterPurchaseLabel: 'Prize pool after order',
      totalToPaidLabel: 'summaryPaymentDetails.totalToPaidLabel',
      vatLabel: 'summaryPaymentDetails.vatLabel',
      balanceUsed: 'Gift kitty',
    },
    shopCardTypeWording: {
      ANCV: 'shopCardTypeWording.ANCV',
      FUEL_CARD: 'shopCardTypeWording.FUEL_CARD',
      GIFT_CARD: 'E-gift card',
      MANUAL: 'shopCardTypeWording.MANUAL',
      MULTI: 'shopCardTypeWording.MULTI',
      PROMO: 'shopCardTypeWording.PROMO',
      SUBSCRIPTION: 'shopCardTypeWording.SUBSCRIPTION',
      TIR_GROUPE: 'Group Shot checks',
    },
    summaryModal: {
      giftCard: {
        title: 'summaryModal.giftCard.title',
        description: 'summaryModal.giftCard.description',
      },
    },
    summaryTitle: { myOrder: 'summaryTitle.myOrder', paymentDetail: 'summaryTitle.paymentDetail' },
    summaryTransactionFooter: {
      totalToBePaid: 'Total to be paid ',
      tva: '(VAT included)',
      moneySave: 'summaryTransactionFooter.moneySave',
    },
    summaryConditionOfUse: {
      title: 'summaryConditionOfUse.title',
      shopConditionTitle: 'summaryConditionOfUse.shopConditionTitle',
      shopConditionDescription: 'summaryConditionOfUse.shopConditionDescription',
      ctaLabel: 'summaryConditionOfUse.ctaLabel',
    },
    cardItem: {
      cardItemGiftLabel: 'cardItem.cardItemGiftLabel',
      cardItemMultiLabel: 'cardItem.cardItemMultiLabel',
      shippingModeLabel: 'cardItem.shippingModeLabel',
      noCostLabel: 'cardItem.noCostLabel',
      alertVoucherCuttingTitle: '{{cardsLength}} cumulative e-gift cards',
      alertVoucherCuttingDescription:
        'The total amount of {{amount}} was divided into {{cardsLength}} e-gift cards',
      alertVoucherCuttingCta: 'cardItem.alertVoucherCuttingCta',
      alertGrantNotApplicableTitle: '😔 Support is not applicable',
      alertGrantNotApplicableDescription:
        'Your CSE account must be funded to complete this order. For more information, contact your CSE.',
      freeFees: 'cardItem.freeFees',
      whyFees: 'cardItem.whyFees',
      serviceFees: {
        title: 'cardItem.serviceFees.title',
        bottomModal: {
          title: 'cardItem.serviceFees.bottomModal.title',
          description: 'cardItem.serviceFees.bottomModal.description',
          labelCTA: 'cardItem.serviceFees.bottomModal.labelCTA',
        },
        maxiModal: {
          title: 'cardItem.serviceFees.maxiModal.title',
          titleDescription: 'cardItem.serviceFees.maxiModal.titleDescription',
          description: 'cardItem.serviceFees.maxiModal.description',
        },
      },
      shippingFees: {
        title: 'Shipping costs',
        bottomModal: {
          title: 'cardItem.shippingFees.bottomModal.title',
          description: 'Your organization covers the shipping costs.',
        },
        maxiModal: {
          title: 'cardItem.shippingFees.maxiModal.title',
          titleDescription: 'cardItem.shippingFees.maxiModal.titleDescription',
          description: 'cardItem.shippingFees.maxiModal.description',
        },
        shippingMode: {
          ACKNOWLEDGED: 'cardItem.shippingFees.shippingMode.ACKNOWLEDGED',
          REGISTERED: 'cardItem.shippingFees.shippingMode.REGISTERED',
          NORMAL_LETTER: '(Green letter)',
          NORMAL_LETTER_FOR_MULTI: 'cardItem.shippingFees.shippingMode.NORMAL_LETTER_FOR_MULTI',
          TRACKED: 'cardItem.shippingFees.shippingMode.TRACKED',
        },
      },
    },
  },

  shippingScreen: {
    title: 'Delivery address',
    descriptions: 'descriptions',
    formLabelCardMulti: 'Multi-brand card: {{amount}}',
    save: 'save',
    next: 'next',
    back: 'back',
  },

  purchaseErrorScreen: {
    generic: {
      title: 'Technical problem',
      temp_boldContent:
        'Please check that you have received the confirmation email for your transaction.',
      content: 'generic.content',
      returnButton: 'generic.returnButton',
    },
    payment: {
      title: 'payment.title',
      temp_boldContent: 'payment.temp_boldContent',
      content: 'payment.content',
      returnButton: 'payment.returnButton',
    },
    asyncPayment: {
      title: 'asyncPayment.title',
      temp_boldContent: 'asyncPayment.temp_boldContent',
      content: 'asyncPayment.content',
      returnButton: 'asyncPayment.returnButton',
    },
    purchaseInProgress: {
      title: 'You have an order in progress',
      content: 'purchaseInProgress.content',
      returnButton: 'purchaseInProgress.returnButton',
    },
    doubleBag: {
      title: 'This order has already been made',
      content: 'doubleBag.content',
      returnButton: 'View my orders',
    },
    fundUnavailable: {
      title: 'The selected amount is not available.',
      content:
        'Your CSE account must be funded to complete your order. Please contact your account administrator.',
      returnButton: 'fundUnavailable.returnButton',
    },
  },

  purchaseErrorSnackbar: { title: 'The command could not be completed.', CTALabel: 'Read more' },

  purchaseConfirmationScreen: {
    title: 'A final reminder before finalizing',
    content:
      'By completing your purchase, you confirm that you have read and accepted the terms and conditions of the company and our terms and conditions of sale. ',
    pressableContent: 'GCU',
    confirmCTA: 'confirmCTA',
    cancelCTA: 'cancelCTA',
    purchaseSuccess: 'purchaseSuccess',
    purchaseSuccessDescription: 'purchaseSuccessDescription',
    purchasePending: 'purchasePending',
    purchasePendingSecondary: 'Please wait...',
    purchasePendingSecondary1: 'purchasePendingSecondary1',
    purchasePendingSecondary2: 'purchasePendingSecondary2',
    purchasePendingSecondary3: 'purchasePendingSecondary3',
    snackbarMessageSuccess: 'Your order has been successfully placed!',
    overtimeTitle: 'overtimeTitle',
    overtimeDescription:
      'The command will be executed in the background. \nA notification will be sent as soon as it is ready, so you can continue using the Tivra app!',
    overtimeCTA: 'overtimeCTA',
  },

  creditCardScreen: {
    headerTitle: '100% secure payment',
    title: 'Pay by credit card',
    bankingCardLabel: 'bankingCardLabel',
    expireLabel: 'Expires on {{month}}/{{year}}',
    addBankingCard: 'addBankingCard',
    scanCTA: 'scanCTA',
    saveCard: 'Save my card for future orders',
    payCTA: 'payCTA',
    deleteCardModalTitle: 'Are you sure you want to delete this bank card?',
    deleteCardModalDescription: 'deleteCardModalDescription',
    confirmDeleteCTA: 'confirmDeleteCTA',
    cancelCTA: 'cancelCTA',
    deleteSuccess: 'deleteSuccess',
    deleteError: 'An error has occurred. Please try again later.',
  },
};
