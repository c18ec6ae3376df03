import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const shellTexts: SameTexts<
  Pick<
    typeof fr,
    | 'forceUpdate'
    | 'emptyScreen'
    | 'authenticationScreen'
    | 'onBoardingScreen'
    | 'offlineScreen'
    | 'amountErrorModal'
    | 'genericErrorScreen'
    | 'genericEmptyState'
    | 'notificationModal'
    | 'uploadDocument'
    | 'foodStack'
  >
> = {
  forceUpdate: {
    title: 'Update required',
    message1: 'message1',
    message2: "Update your app to discover what's new with Tivra!",
    button: 'Update',
  },

  emptyScreen: { title: "It's a bit empty here...", description: 'description' },

  authenticationScreen: {
    title: 'title',
    description: 'description',
    cardTitle: 'Welcome to Tivra!',
    cardTitleConnected: 'Shall we connect?',
    cardText: 'Access your account',
    buttonLabel: 'buttonLabel',
    welcomeMessage1: 'The app for your purchasing power, with the added <b>pleasure</b>!',
    welcomeMessage2: "<b>Simple and instant,</b> you'll love e-cards for gifts",
    welcomeMessage3: 'With the restaurant card, you can enjoy <b>anywhere</b>.',
    welcomeMessage4: 'Good deals, Ticketing, enjoy crazy prices all year round!',
  },

  onBoardingScreen: { skip: 'Pass' },

  offlineScreen: {
    title: 'Internet connection problem',
    description:
      'The content on this page cannot be displayed correctly. Even without logging in, access your e-gift cards and e-tickets to use them in store.',
    purchasesAccessButton: 'purchasesAccessButton',
  },

  amountErrorModal: {
    title: 'Adjustment of the amount',
    inferiorAmountAvailable:
      'The selected amount is not available. However, a lower amount ({{amount}}) is available.',
    superiorAmountAvailable:
      'The selected amount is not available. However, a higher amount ({{amount}}) is available.',
    bothAmountAvailable:
      'The selected amount is not available. However, lower amounts ({{lowAmount}}) and above ({{highAmount}}) are available.',
    inferiorAmountButton: 'Lower amount',
    superiorAmountButton: 'superiorAmountButton',
    cancel: 'cancel',
  },

  genericErrorScreen: {
    title: 'A technical problem has occurred',
    content:
      'We apologize, we are unable to respond to your request at this time. Please try again later.',
    goBackButtonLabel: 'Back',
    refetchButtonLabel: 'Try again',
    apiProblem: {
      title: 'We are back soon',
      content:
        'All our teams are mobilized to give you access to your application as quickly as possible. See you soon!',
    },
  },

  genericEmptyState: {
    calculatorByQuantity: {
      title: 'Sign unavailable',
      description: 'calculatorByQuantity.description',
      labelCTA: 'calculatorByQuantity.labelCTA',
    },
    home: { title: 'home.title', description: 'home.description' },
    purchase: {
      available: {
        title: "It's a bit empty here...",
        description: 'purchase.available.description',
      },
      archive: { title: 'No archived orders', description: 'purchase.archive.description' },
      expire: { title: 'No expired orders', description: 'purchase.expire.description' },
    },
    myPayments: { title: 'No prize pool credited', description: 'myPayments.description' },
    myPaymentsOffer: { title: 'No shared kitty', description: 'myPaymentsOffer.description' },
    offerwall: {
      title: 'No sign available',
      description: 'offerwall.description',
      labelCTA: 'offerwall.labelCTA',
    },
    wallet: { title: 'wallet.title', description: 'wallet.description' },
    default: { labelCTA: 'Back' },
  },

  notificationModal: {
    title: 'Enable notifications?',
    description: 'description',
    ctaAuthorizeLabel: 'ctaAuthorizeLabel',
    ctaAskMeLaterLabel: 'ctaAskMeLaterLabel',
  },

  uploadDocument: {
    alertTitle: 'Camera access',
    alertMessage:
      'To be able to take a photo, please allow access to the camera in your device settings.',
    params: 'params',
  },

  foodStack: { title: 'Restaurant vouchers' },
};
