import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const benefitsTexts: SameTexts<
  Pick<
    typeof fr,
    | 'benefitsScreen'
    | 'discountScreen'
    | 'myPaymentsScreen'
    | 'calendar'
    | 'myPaymentDetailScreen'
    | 'expirationModal'
    | 'sharedDistribution'
    | 'sharingAndSpendingModal'
  >
> = {
  benefitsScreen: {
    tab: 'Prize pools',
    headerTitle: 'headerTitle',
    title:
      'Use your prize pools to obtain e-gift cards from our brands and spend them online or in store',
    poolTab: 'poolTab',
    historicTab: 'historicTab',
    receivedLabel: 'receivedLabel',
    sharedLabel: 'sharedLabel',
  },

  discountScreen: {
    tab: 'tab',
    headerTitle: 'headerTitle',
    congratsTag: 'saved',
    congratsTag_plural: 'saved',
    title: 'title',
  },

  myPaymentsScreen: {
    title: 'title',
    Used: 'Used',
    Expired: 'Expired',
    willExpire: 'Expires on ',
    isExpire: 'Expired on ',
    reason: 'reason',
    initialAmount: 'initialAmount',
    leftAmount: 'leftAmount',
    creationDate: 'creationDate',
    endDate: 'endDate',
    sender: 'sender',
    offer: 'offer',
    received: 'received',
    offerActionLabel: 'offerActionLabel',
    rememberActionLabel: 'rememberActionLabel',
    ActiveItemDescription: 'ActiveItemDescription',
    active: 'active',
    CancelItemDescription: 'Cancelled',
    ExpiredItemDescription: 'ExpiredItemDescription',
    noLeftAmount: 'noLeftAmount',
    sold: 'Pay',
    quickActions: {
      calendar: 'quickActions.calendar',
      send: 'Offer my balance',
      cancelShare: 'quickActions.cancelShare',
    },
    cancelShareModal: {
      title: 'Are you sure you want to cancel this share?',
      description: 'cancelShareModal.description',
      confirmButton: 'cancelShareModal.confirmButton',
      cancelButton: 'cancelShareModal.cancelButton',
      successSnack: 'The sharing has been cancelled successfully.',
      errorSnack: 'Cancellation of sharing failed',
    },
  },

  calendar: { expiration: 'Expiration of your Tivra benefit' },

  myPaymentDetailScreen: {
    activeStatus: 'activeStatus',
    expiredStatus: 'expiredStatus',
    cancelStatus: 'cancelStatus',
    noLeftAmountStatus: 'Exhausted',
    reason: 'reason',
    leftAmount: 'leftAmount',
    creationDate: 'creationDate',
    sharingDate: 'sharingDate',
    endDate: 'endDate',
    sender: 'sender',
    recipient: 'recipient',
    recipientEmail: 'recipientEmail',
    activeItemDescription: 'activeItemDescription',
    cancelItemDescription: 'Cancelled on {{date}}',
    isExpired: 'Expired on {{date}}',
    cancelledDescription:
      'This fundraiser has been cancelled and we do not know the reason for this cancellation. We recommend that you contact the issuer of this fundraiser directly.',
    expiredDescription:
      'Your prize pool has expired. Unfortunately, we cannot extend its duration.',
  },

  expirationModal: {
    title: 'Remind me',
    notifyTitle: 'Enable notifications',
    notifyDescription: 'notifyDescription',
    addEventTitle: 'addEventTitle',
    addEventDescription: 'addEventDescription',
  },

  sharedDistribution: {
    title: 'Share my kitty',
    header: { step: 'header.step' },
    walletSelectionScreen: {
      title: 'Select a kitty',
      content: 'walletSelectionScreen.content',
      emptyTitle: 'Share unavailable',
      emptyContent: 'walletSelectionScreen.emptyContent',
      emptyButtonLabel: 'walletSelectionScreen.emptyButtonLabel',
      emptyButtonLabelV2: 'walletSelectionScreen.emptyButtonLabelV2',
    },
    balanceWallet: { amountLeft: 'balanceWallet.amountLeft', expire: 'Expires on' },
    recipientsSelectionScreen: {
      title: 'recipientsSelectionScreen.title',
      availableBalance: 'recipientsSelectionScreen.availableBalance',
      newRecipient: 'recipientsSelectionScreen.newRecipient',
      modalTitle: 'recipientsSelectionScreen.modalTitle',
      modalAbort: 'recipientsSelectionScreen.modalAbort',
      modalValidate: 'recipientsSelectionScreen.modalValidate',
      modalDelete: 'recipientsSelectionScreen.modalDelete',
      validateSummaryFirstPart: 'recipientsSelectionScreen.validateSummaryFirstPart',
      validateSummaryTo: 'recipientsSelectionScreen.validateSummaryTo',
      validateSummaryLastPart: 'recipientsSelectionScreen.validateSummaryLastPart',
      validateSummaryLastPart_plural: 'recipientsSelectionScreen.validateSummaryLastPart_plural',
      finalizeButton: 'recipientsSelectionScreen.finalizeButton',
      SnackbarMessageError: 'An error has occurred. Please try again later.',
      emailError: 'You cannot share your prize pool on your own account.',
      recipientTitle: 'recipientsSelectionScreen.recipientTitle',
      selectedPaymentTitle: 'recipientsSelectionScreen.selectedPaymentTitle',
      addNewRecipientMessageError: 'You cannot share your prize pool with the same beneficiary.',
    },
    balanceSharingSummary: {
      title: 'balanceSharingSummary.title',
      description: 'balanceSharingSummary.description',
      selectedPaymentTitle: 'balanceSharingSummary.selectedPaymentTitle',
      sharingDetailsTitle: 'balanceSharingSummary.sharingDetailsTitle',
      recipientListText: 'balanceSharingSummary.recipientListText',
      displayListText: 'balanceSharingSummary.displayListText',
      recipientsNumberText: 'balanceSharingSummary.recipientsNumberText',
      totalAmountToOfferText: 'balanceSharingSummary.totalAmountToOfferText',
      balanceRemainingText: 'Prize pool after sharing',
      updateModalText: 'balanceSharingSummary.updateModalText',
      finalizeButton: 'balanceSharingSummary.finalizeButton',
    },
    confirmationScreen: {
      title: "It's sent!",
      confirmationSummary: 'You shared {{amount}} to your recipient.',
      confirmationSummary_plural: 'You shared {{amount}} to yours {{count}} recipients.',
      content: 'confirmationScreen.content',
      buttonLabelNewBalanceShare: 'confirmationScreen.buttonLabelNewBalanceShare',
      buttonLabelBackToWallet: 'confirmationScreen.buttonLabelBackToWallet',
    },
  },

  sharingAndSpendingModal: {
    spendTitle: 'Use my kitty',
    spendDescription: 'spendDescription',
    shareTitle: 'shareTitle',
    shareDescription: 'shareDescription',
    quickActions: 'Quick Actions',
  },
};
