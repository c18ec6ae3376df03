import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const purchaseDetailTexts: SameTexts<
  Pick<
    typeof fr,
    | 'purchaseDetail'
    | 'purchaseTabInShop'
    | 'purchaseTabInWeb'
    | 'purchaseTabMyCard'
    | 'purchaseTabDetail'
    | 'pdfViewer'
    | 'codeBar'
    | 'cancelModal'
    | 'cardEditPhoneModal'
    | 'oppositionModal'
    | 'unlockMultiModal'
    | 'showPinMultiModal'
    | 'multiActivityModal'
  >
> = {
  purchaseDetail: {
    tabInShop: 'In store',
    tabMyCard: 'tabMyCard',
    tabTransactions: 'Transactions',
    tabInInternet: 'tabInInternet',
    tabDetail: 'tabDetail',
    archiveLabel: 'archiveLabel',
    archiveBottomTitle: 'Archive this order?',
    archiveBottomDescription: 'archiveBottomDescription',
    unarchiveLabel: 'unarchiveLabel',
    unarchiveBottomTitle: 'unarchiveBottomTitle',
    unarchiveBottomDescription: 'unarchiveBottomDescription',
    bottomCancelLabel: 'Cancel',
    bottomConfirmLabel: 'bottomConfirmLabel',
    emptyTransactionsMessage: 'You have no transactions.',
  },

  purchaseTabInShop: {
    pdfButtonLabel: 'Show barcode (PDF)',
    externalLinkButtonLabel: 'externalLinkButtonLabel',
    title: 'title',
    descriptionFirst: 'descriptionFirst',
    descriptionSecond:
      'If the barcode does not work, the cashier must choose the “Gift card” option and enter the numbers displayed above.',
  },

  purchaseTabInWeb: {
    numberLabelCopycard: 'numberLabelCopycard',
    securityCodeLabelCopycard: 'securityCodeLabelCopycard',
    toastSuccess: 'The code has been copied successfully!',
    title: 'title',
    descriptionFirstBefore: 'Visit the website of ',
    descriptionFirstAfter: ' to use your advantage.',
    descriptionSecond: 'descriptionSecond',
    labelLink: 'labelLink',
    externalLinkButtonLabel: 'externalLinkButtonLabel',
    partnershipLabel: 'partnershipLabel',
  },

  purchaseTabMyCard: {
    descriptionIsShipped:
      'Your card will be sent to the following address as soon as it is ready to be shipped. \nThe delivery time is 5 to 7 days.',
    descriptionIsArchived: 'descriptionIsArchived',
    badgeActivate: 'badgeActivate',
    badgeOppose: 'badgeOppose',
    soldTitle: 'Remaining balance',
    showPIN: 'showPIN',
    unlockCard: 'unlockCard',
    cancelCard: 'cancelCard',
    descriptionTitle: 'How to use it when paying?',
    description: 'description',
  },

  purchaseTabDetail: {
    purchaseInfoTitle: 'purchaseInfoTitle',
    purchaseConditionsTitle: 'purchaseConditionsTitle',
    purchaseCardInfoEmptyTextConsumed: 'purchaseCardInfoEmptyTextConsumed',
    purchaseCardDetails: 'purchaseCardDetails',
    purchaseCardPhoneNumber: 'purchaseCardPhoneNumber',
    purchaseCardPhoneNumberDescription:
      'In order to receive your PIN code and information relating to your purchases.',
    purchaseCardInfoEmptyText: 'Information will be available when the card is activated.',
    purchaseCardInfos: 'purchaseCardInfos',
    purchaseCardNumber: 'purchaseCardNumber',
    purchaseCardPIN: 'purchaseCardPIN',
    purchaseCardInitialAmount: 'purchaseCardInitialAmount',
    purchaseDateLabel: 'purchaseDateLabel',
    expirationDateLabel: 'expirationDateLabel',
    shippingAddress: 'shippingAddress',
    amountPaidLabel: 'amountPaidLabel',
    amountSoldLabel: 'Pay : {{amount}}',
    amountUpsellLabel: 'Bank card: {{amount}}',
    archiveCardLabel: 'archiveCardLabel',
    archiveCardLabelTemp: 'Archive',
    unarchiveCardLabel: 'unarchiveCardLabel',
    thumbnailBadgeLabel: 'Active',
  },

  pdfViewer: {
    alertErrorTitle: 'alertErrorTitle',
    alertErrorMsg: 'An error has occurred. Please try again later.',
    alertErrorCTA: 'alertErrorCTA',
  },

  codeBar: { cardNumber: 'Card number: {{cardNumber}}', cardCode: 'Security code: {{cardCode}}' },

  cancelModal: {
    title: 'Cancel sending?',
    description: 'description',
    primaryLabel: 'primaryLabel',
    secondaryLabel: 'secondaryLabel',
    cancelMessageSuccess: 'Your card shipment has been cancelled.',
    cancelMessageError: 'cancelMessageError',
  },

  cardEditPhoneModal: {
    title: 'title',
    description: 'description',
    disclaimer: 'disclaimer',
    buttonLabel: 'Save',
    snackbarMessageSuccess: 'snackbarMessageSuccess',
    snackbarMessageError: 'An error has occurred. Please try again later.',
  },

  oppositionModal: {
    title: 'title',
    content:
      'You will no longer be able to use it and {{oppositionFee}} opposition fees will be applied.',
    secondaryContent: 'Amount remaining after opposition: {{remainingAmount}}',
    primaryLabel: 'primaryLabel',
    secondaryLabel: 'secondaryLabel',
    oppositionMessageSuccess: 'Your card has been successfully opposed and moved to the archives.',
    oppositionMessageError: 'oppositionMessageError',
  },

  unlockMultiModal: {
    title: 'title',
    content: 'content',
    primaryLabel: 'primaryLabel',
    secondaryLabel: 'secondaryLabel',
    unlockMessageSuccess: 'Your card has been successfully unblocked',
    unlockMessageError: 'An error has occurred. Please try again later.',
  },

  showPinMultiModal: {
    title: 'title',
    content: 'Please make sure you never share your PIN code with anyone, not even us 😉',
  },

  multiActivityModal: {
    title: 'title',
    sold: 'sold',
    calculationDate: 'calculationDate',
    upcoming: 'Upcoming movements: {{amount}}',
    upcomingSold: 'Future balance: {{amount}}',
    informations: 'informations',
    cardNumber: 'cardNumber',
    pinCard: 'pinCard',
    initialAmount: 'initialAmount',
    oppositionCTA: 'oppositionCTA',
    shopAvailableLink: 'shopAvailableLink',
  },
};
