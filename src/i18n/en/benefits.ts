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
    headerTitle: 'Prize pools',
    title:
      'Use your prize pools to obtain e-gift cards from our brands and spend them online or in store',
    poolTab: 'Prize pools',
    historicTab: 'History',
    receivedLabel: 'Received',
    sharedLabel: 'Offered',
  },

  discountScreen: {
    tab: 'Discounts',
    headerTitle: 'Discounts',
    congratsTag: 'saved',
    congratsTag_plural: 'saved',
    title: 'Buy your e-gift cards by credit card from our brands at a reduced price',
  },

  myPaymentsScreen: {
    title: 'My kitty history',
    Used: 'Used',
    Expired: 'Expired',
    willExpire: 'Expires on ',
    isExpire: 'Expired on ',
    reason: 'Reason',
    initialAmount: 'Initial amount',
    leftAmount: 'Remaining amount',
    creationDate: 'Issue date',
    endDate: 'Expiration date',
    sender: 'Sender',
    offer: 'Offered',
    received: 'Received',
    offerActionLabel: 'Offer',
    rememberActionLabel: 'Remind me',
    ActiveItemDescription: 'Active',
    active: 'Active',
    CancelItemDescription: 'Cancelled',
    ExpiredItemDescription: 'Expired',
    noLeftAmount: 'Exhausted',
    sold: 'Pay',
    quickActions: {
      calendar: 'Add a reminder',
      send: 'Offer my balance',
      cancelShare: 'Cancel sharing',
    },
    cancelShareModal: {
      title: 'Are you sure you want to cancel this share?',
      description: 'The shared amount will be transferred to your account',
      confirmButton: 'Confirm',
      cancelButton: 'Cancel',
      successSnack: 'The sharing has been cancelled successfully.',
      errorSnack: 'Cancellation of sharing failed',
    },
  },

  calendar: { expiration: 'Expiration of your Tivra benefit' },

  myPaymentDetailScreen: {
    activeStatus: 'Active',
    expiredStatus: 'Expired',
    cancelStatus: 'Cancelled',
    noLeftAmountStatus: 'Exhausted',
    reason: 'Pattern',
    leftAmount: 'Remaining amount',
    creationDate: 'Issue date',
    sharingDate: 'Share date',
    endDate: 'Expiration date',
    sender: 'Sender',
    recipient: 'RECIPIENT',
    recipientEmail: 'Email',
    activeItemDescription: 'Make the most of your kitty before it expires.',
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
    notifyDescription: 'Be notified via the app when your kitty expires',
    addEventTitle: 'Add to my calendar',
    addEventDescription: "You won't forget to treat yourself 😊",
  },

  sharedDistribution: {
    title: 'Share my kitty',
    header: { step: 'Step {{number}}' },
    walletSelectionScreen: {
      title: 'Select a kitty',
      content: 'The amount to be shared will be taken from the selected kitty.',
      emptyTitle: 'Share unavailable',
      emptyContent: 'You have no kitty to share at the moment.',
      emptyButtonLabel: 'Back to home',
      emptyButtonLabelV2: 'Back to the prize pools',
    },
    balanceWallet: { amountLeft: 'Remaining amount', expire: 'Expires on' },
    recipientsSelectionScreen: {
      title: 'Add recipients',
      availableBalance:
        "Add your recipients' information and verify that the email address is correct.",
      newRecipient: 'New recipient',
      modalTitle: 'New recipient',
      modalAbort: 'Cancel',
      modalValidate: 'To validate',
      modalDelete: 'DELETE',
      validateSummaryFirstPart: 'You are about to share ',
      validateSummaryTo: 'with ',
      validateSummaryLastPart: '{{count}} recipient',
      validateSummaryLastPart_plural: '{{count}} recipients',
      finalizeButton: 'Continue',
      SnackbarMessageError: 'An error has occurred. Please try again later.',
      emailError: 'You cannot share your prize pool on your own account.',
      recipientTitle: 'Recipients',
      selectedPaymentTitle: 'Selected kitty',
      addNewRecipientMessageError: 'You cannot share your prize pool with the same beneficiary.',
    },
    balanceSharingSummary: {
      title: 'Summary',
      description: "One last check to make sure you're pleasing the right person?",
      selectedPaymentTitle: 'Selected kitty',
      sharingDetailsTitle: 'Share Detail',
      recipientListText: 'List of recipients',
      displayListText: 'Show list',
      recipientsNumberText: 'Number of recipients',
      totalAmountToOfferText: 'Amount to offer',
      balanceRemainingText: 'Prize pool after sharing',
      updateModalText: 'To modify',
      finalizeButton: 'Finalize',
    },
    confirmationScreen: {
      title: "It's sent!",
      confirmationSummary: 'You shared {{amount}} to your recipient.',
      confirmationSummary_plural: 'You shared {{amount}} to yours {{count}} recipients.',
      content:
        'They will soon receive an email informing them that their account has been credited.',
      buttonLabelNewBalanceShare: 'Share again',
      buttonLabelBackToWallet: 'Return to the prize pools',
    },
  },

  sharingAndSpendingModal: {
    spendTitle: 'Use my kitty',
    spendDescription: 'Get e-gift cards',
    shareTitle: 'Share my kitty',
    shareDescription: 'To please a loved one',
    quickActions: 'Quick Actions',
  },
};
