import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const cardActivationTexts: SameTexts<
  Pick<
    typeof fr,
    | 'topUpOnBoarding'
    | 'topUpRegularizePayment'
    | 'topUp'
    | 'topUpActivationSuccess'
    | 'foodAddressSelection'
    | 'newCardDeliveryAddressScreen'
    | 'purchaseMultiCardActivation'
    | 'cardActivationModal'
    | 'cardActivationModeScreen'
    | 'multiCardActivationScannedDataModal'
    | 'foodCardActivationSuccessModal'
    | 'MultiCardActivationSuccessModal'
    | 'cardActivationSuccessModal'
    | 'cardScanScreen'
  >
> = {
  topUpOnBoarding: {
    title: 'Bank supplement',
    titleDescription: 'titleDescription',
    description:
      'If your restaurant balance is insufficient or if you have reached the daily limit, your personal bank card will automatically make up the difference.\n\n\n',
    cta: 'cta',
    confirmCta: 'confirmCta',
    cardSuffix: 'Map',
  },

  topUpRegularizePayment: {
    title: 'Settle the last transaction',
    titleDescription: 'titleDescription',
    description:
      'You have a transaction for an amount of {{amount}} awaiting payment. Please regularize it.',
    cta: 'cta',
    ctaConfirm: 'ctaConfirm',
    modify: 'modify',
  },

  topUp: {
    title: 'Bank supplement',
    handleTopUp: 'handleTopUp',
    cardLabel: 'cardLabel',
    errorDeactivate: 'errorDeactivate',
    errorUpdate: 'errorUpdate',
    expirationDetail: 'Expires on {{date}}',
    informativeTitle: 'informativeTitle',
    transactionLimit: '• Max. amount per transaction: {{amount}}',
    dailyLimit: '• Maximum excess per day: {{amount}}',
    monthlyLimit: '• Maximum excess per month: {{amount}}',
    faqLink: '<1>For more information, visit</1> <2>our FAQ</2>',
    deleteModalTitle: 'deleteModalTitle',
    deleteModalDescription: 'deleteModalDescription',
    deleteModalCancelButton: 'deleteModalCancelButton',
    deleteModalConfirmButton: 'deleteModalConfirmButton',
    errorActivate: 'errorActivate',
    successDeleteCard: 'successDeleteCard',
    errorDeleteCard: 'The bank card could not be deleted.',
    errorDeleteRetry: 'errorDeleteRetry',
  },

  topUpActivationSuccess: {
    titleDescription: 'The banking add-on has been successfully activated!',
    description: 'description',
    cta: 'cta',
  },

  foodAddressSelection: {
    title: 'Delivery address',
    description: 'description',
    actionLinkLabel: 'actionLinkLabel',
    feedbackBannerContent: 'Card shipped within 3 to 7 working days.',
    labelCTA: 'labelCTA',
    successSnackbar: 'Order successfully completed!',
    errorSnackbar: 'An error has occurred, please try again.',
  },

  newCardDeliveryAddressScreen: {
    title: 'Change address',
    description: 'description',
    labelCTA: 'labelCTA',
  },

  purchaseMultiCardActivation: {
    firstStep: {
      title: 'Enter ID',
      description: 'firstStep.description',
      placeholder: 'firstStep.placeholder',
      activationError: '🧐 Please check the entered ID',
    },
    secondStep: {
      title: 'Identify the card',
      description: 'secondStep.description',
      placeholder: 'secondStep.placeholder',
    },
    labelCTA: 'labelCTA',
    errorModal: {
      title: 'Activation failed',
      description: 'errorModal.description',
      labelCTA: 'errorModal.labelCTA',
    },
  },

  cardActivationModal: {
    title: 'Activate my card',
    description:
      'Check the 9-digit card code located on the back of your card at the bottom right.',
    amount: 'amount',
    placeholder: 'placeholder',
    buttonLabel: 'buttonLabel',
    helpTitle: 'helpTitle',
    helpText: 'helpText',
    snackbarError: 'The code entered is invalid.',
    pin: { title: 'Show my PIN', description: 'pin.description', buttonLabel: 'pin.buttonLabel' },
  },

  cardActivationModeScreen: {
    title: 'Activate my card',
    subTitle: 'Physical map • {{amount}}',
    description: 'description',
    scan: 'scan',
    manual: 'manual',
    or: 'or',
  },

  multiCardActivationScannedDataModal: {
    title: 'title',
    subTitle: 'subTitle',
    description:
      'Check the 9-digit ID located on the back of your card at the bottom right. As well as the last 4 digits of the 16-digit series located in the center.',
    scan: 'scan',
    manual: 'manual',
    or: 'or',
    id: {
      title: 'id.title',
      placeholder: 'id.placeholder',
      activationError: '🧐 Please check the entered ID',
    },
    lastDigits: {
      title: 'lastDigits.title',
      placeholder: 'lastDigits.placeholder',
      activationError: '🧐 Please check the 4-digit code',
    },
    buttonLabel: 'buttonLabel',
  },

  foodCardActivationSuccessModal: {
    pin: {
      title: 'Show my PIN',
      buttonLabel: 'pin.buttonLabel',
      descriptionTitle: 'pin.descriptionTitle',
      helpPINText: 'pin.helpPINText',
    },
  },

  MultiCardActivationSuccessModal: {
    title: 'Activation in progress...',
    expirationLabel: 'expirationLabel',
    helpPINTitle: 'Physical map • {{amount}}',
    helpTitle: 'helpTitle',
    'carousel-0':
      'Check that the amount available on the card is sufficient to pay for your purchase.',
    'carousel-1': 'carousel-1',
    'carousel-2': 'carousel-2',
    secondaryHelpText: 'secondaryHelpText',
    buttonLabel: 'buttonLabel',
  },

  cardActivationSuccessModal: {
    title: 'title',
    titleExpiration: 'Expires on ',
    helpPINTitle: 'helpPINTitle',
    mailDescription: 'You will receive a confirmation email within a few minutes',
    helpPINText: 'Your PIN code',
    helpTitle: 'helpTitle',
    helpText: 'helpText',
    secondaryHelpText: 'secondaryHelpText',
    descriptionTitle: 'descriptionTitle',
    'carousel-0': 'carousel-0',
    'carousel-1': 'carousel-1',
    'carousel-2':
      'Payments are possible up to a limit of €25, remember to check the amount carefully!',
    buttonLabel: 'buttonLabel',
  },

  cardScanScreen: {
    title: 'Scan my card',
    creditCardTitle: 'Scan my bank card',
    descriptionText: 'descriptionText',
    descriptionCreditCardText: 'descriptionCreditCardText',
    allowPermissionsTitle: 'allowPermissionsTitle',
    allowPermissionsDescription: 'allowPermissionsDescription',
    goToSettings: 'goToSettings',
    cancelSetting: 'cancelSetting',
    description: 'description',
    noCameraFound: 'No camera found',
    activateManually: 'activateManually',
    cardNotValid:
      'We were unable to identify your card numbers. Please try scanning again or manually enter your card numbers.',
    pickFromGallery: 'pickFromGallery',
  },
};
