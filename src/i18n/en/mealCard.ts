import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const mealCardTexts: SameTexts<
  Pick<
    typeof fr,
    | 'foodScreen'
    | 'home'
    | 'foodCard'
    | 'foodCardNotice'
    | 'blockedFoodCardBanner'
    | 'unblockedFoodCardBanner'
    | 'unlockMyFoodCardSteps'
    | 'foodTransactionScreen'
    | 'foodCardScreen'
    | 'foodManageCardScreen'
    | 'bottomSheetModalFoodTransaction'
  >
> = {
  foodScreen: {
    tab: 'Meal vouchers',
    headerTitle: 'Restaurant vouchers',
    balance: 'balance',
    totalBalance: 'totalBalance',
    manageCard: 'manageCard',
    weekendRestricted: 'weekendRestricted',
  },

  home: {
    title: 'Good morning {{name}} 👋',
    currentAmount: 'currentAmount',
    dailyBalance: 'dailyBalance',
    seeShops: 'seeShops',
    days: 'day',
    days_plural: 'days',
    months: 'months',
    foodPromoteTitle: 'foodPromoteTitle',
    foodPromoteCTA: 'foodPromoteCTA',
    expirationDate: 'Next expiration: ',
    distribuablePromoteCTA: 'distribuablePromoteCTA',
    discountPromoteCTA: 'discountPromoteCTA',
    discountPromoteContentDefault: 'Until -{{ratio}} % on your favorite brands!',
    discountPromoteContentMovie: 'discountPromoteContentMovie',
    discountPromoteContentPark: 'discountPromoteContentPark',
    discountPromoteContentTickets: 'discountPromoteContentTickets',
    recommendedCultureTicketShopsTitle: 'recommendedCultureTicketShopsTitle',
    recommendedDiscountShopsTitle: 'recommendedDiscountShopsTitle',
    recommendedParkTicketShopsTitle: 'recommendedParkTicketShopsTitle',
    recommendedMovieTicketShopsTitle: 'recommendedMovieTicketShopsTitle',
    recommendedDefaultShopsTitle: 'recommendedDefaultShopsTitle',
    buyAgainTitle: 'buyAgainTitle',
    seeAllRecommendedShopsButton: 'seeAllRecommendedShopsButton',
    areYouInShopSectionTitle: 'areYouInShopSectionTitle',
    areYouInShopTitle: 'areYouInShopTitle',
    areYouInShopDescription: 'areYouInShopDescription',
    noAmount: 'No amount to spend',
    foodSpendingGauge: {
      title: 'foodSpendingGauge.title',
      description: 'foodSpendingGauge.description',
    },
    foodTransaction: {
      label: 'My latest transactions',
      emptyLabel: 'You have no transactions.',
      seeAllTransactionsButton: 'View all transactions',
    },
    gestionNotice: { title: 'gestionNotice.title', description: 'gestionNotice.description' },
  },

  foodCard: {
    showPin: 'showPin',
    lockCard: 'lockCard',
    unlockCard: 'unlockCard',
    opposeCard: 'opposeCard',
    contactlessPayment: 'contactlessPayment',
    addGpay: 'Adding to Google Wallet',
    addApay: 'Adding to Apple Wallet',
    topup: 'topup',
    snackbarMessageError: 'A technical error has occurred, please try again later.',
    paymentOptions: 'paymentOptions',
  },

  foodCardNotice: {
    cardExpirationApproachingTitle: 'Your card will expire soon',
    cardExpirationApproachingShortTitle: 'Your card is about to expire',
    cardExpirationApproachingDescription: 'cardExpirationApproachingDescription',
    cardExpirationTitle: 'Your card has expired️',
    cardExpirationDescription: 'cardExpirationDescription',
    cardIsBeingPreparedTitle: 'cardIsBeingPreparedTitle',
    cardIsBeingPreparedDescription: 'cardIsBeingPreparedDescription',
  },

  blockedFoodCardBanner: {
    title: 'Your card is blocked',
    description: 'description',
    ctaLabel: 'ctaLabel',
    sidModalTitle: 'sidModalTitle',
    sidModalDescription:
      "Your card has been blocked because you entered an incorrect PIN code three times.\n\n Don't panic, you can unblock it in just three steps 😉",
    sidModalCta: 'sidModalCta',
  },

  unblockedFoodCardBanner: {
    title: 'Go to the distributor',
    description: 'description',
    ctaLabel: 'ctaLabel',
    sidModalTitle: 'sidModalTitle',
    sidModalDescription: 'Are you sure you have completed the unlocking of your card?',
    sidModalCta: 'sidModalCta',
    sidModalCtaCancel: 'sidModalCtaCancel',
  },

  unlockMyFoodCardSteps: {
    stepTitle: 'How to unblock your card?',
    step1Title: 'step1Title',
    step1Description: 'step1Description',
    step2Title: 'step2Title',
    step2Description: 'step2Description',
    step3Title: 'step3Title',
    step3Description: 'step3Description',
    ctaNext: 'ctaNext',
    ctaSubmit: 'Got it',
    unlockMessageSuccess: 'Your card has been successfully unblocked',
    unlockMessageError: 'An error has occurred. Please try again later.',
  },

  foodTransactionScreen: { title: 'Transactions', topupAmountLabel: 'Of which {{value}} in CB' },

  foodCardScreen: {
    title: 'Map',
    labels: {
      active: 'labels.active',
      inactive: 'labels.inactive',
      ordered: 'Ordered',
      notOrdered: 'labels.notOrdered',
      locked: 'labels.locked',
      blocked: 'labels.blocked',
      expired: 'labels.expired',
      lost: 'labels.lost',
      stolen: 'labels.stolen',
      renew: 'To be renewed',
      notReceived: 'labels.notReceived',
    },
    cardExpiration: 'EXPIRE \nAT THE END',
    descriptions: {
      ordered: 'descriptions.ordered',
      notOrdered: 'descriptions.notOrdered',
      inactive: 'Your card is inactive.\nWe invite you to activate it as soon as possible.',
      blocked: 'descriptions.blocked',
      lost: 'The order must be made by the person responsible for restaurant vouchers in your company.',
      expired: 'descriptions.expired',
    },
    labelsCTA: {
      inactive: 'labelsCTA.inactive',
      ordered: 'labelsCTA.ordered',
      blocked: 'labelsCTA.blocked',
      expired: 'labelsCTA.expired',
    },
    lockUnlockModal: {
      titleLock: 'lockUnlockModal.titleLock',
      descriptionLock: 'lockUnlockModal.descriptionLock',
      titleUnlock: 'lockUnlockModal.titleUnlock',
      descriptionUnlock: 'lockUnlockModal.descriptionUnlock',
      labelCTA: 'lockUnlockModal.labelCTA',
      snackbarMessageSuccess_LOCKED: 'Your card has been successfully locked.',
      snackbarMessageSuccess_ACTIVE: 'Your card has been unlocked successfully.',
      snackbarMessageError: 'A technical error has occurred, please try again later.',
    },
    error: {
      description:
        'A technical problem prevents us from accessing the restaurant vouchers benefit. We invite you to try again later.',
      labelCTA: 'Return to home',
    },
  },

  foodManageCardScreen: {
    title: 'Manage my card',
    description: 'description',
    cardLost: 'cardLost',
    cardStolen: 'cardStolen',
    warning:
      'Please note that this action is final. It will therefore be impossible to unblock your card.',
    labelCTA: 'labelCTA',
    snackbarMessageSuccess: 'Your card has been blocked.',
    snackbarMessageError: 'An error has occurred. Please try again later.',
    totalBalance: 'totalBalance',
    dailyBalance: 'dailyBalance',
    weekendModal: {
      title: 'weekendModal.title',
      description: 'weekendModal.description',
      ctaLabel: 'weekendModal.ctaLabel',
    },
  },

  bottomSheetModalFoodTransaction: {
    tivraCard: "Tivra's restaurant menu",
    creditAmount: 'Total Amount: ',
    debitAmount_ACCEPTED: 'Total Expense: ',
    debitAmount_DECLINED: 'Amount refused: ',
    transactionDeclined: 'Transaction declined',
    transactionDeclinedShort: 'transactionDeclinedShort',
    topUpDescription: 'topUpDescription',
    topupLabel: 'topupLabel',
    transactionStatuses: {
      INSUFFICIENT_FUNDS:
        'This payment was not successful because your daily meal voucher balance is insufficient. Remember to activate the bank top-up for your future purchases.',
      INSUFFICIENT_FUNDS_TOPUP_ACTIVATED: 'transactionStatuses.INSUFFICIENT_FUNDS_TOPUP_ACTIVATED',
      INSUFFICIENT_FUNDS_FOOD: 'transactionStatuses.INSUFFICIENT_FUNDS_FOOD',
      INSUFFICIENT_FUNDS_RESTAURANT: 'transactionStatuses.INSUFFICIENT_FUNDS_RESTAURANT',
      DAILY_LIMIT_EXCEEDED: 'transactionStatuses.DAILY_LIMIT_EXCEEDED',
      DAILY_LIMIT_EXCEEDED_FOOD: 'transactionStatuses.DAILY_LIMIT_EXCEEDED_FOOD',
      DAILY_LIMIT_EXCEEDED_RESTAURANT: 'transactionStatuses.DAILY_LIMIT_EXCEEDED_RESTAURANT',
      SHOP: 'transactionStatuses.SHOP',
      REQUIRES_SCA:
        'This payment was not successful because you have made many contactless payments. The next time you make a purchase, insert your restaurant card and enter the PIN code to reactivate contactless payment.',
      NON_ACTIVE: 'transactionStatuses.NON_ACTIVE',
      BLOCKED: 'transactionStatuses.BLOCKED',
      BLOCKED_ONLINE_PIN: 'transactionStatuses.BLOCKED_ONLINE_PIN',
      CONTACTLESS_DISABLED: 'transactionStatuses.CONTACTLESS_DISABLED',
      CVV2_NOT_MATCHING: 'transactionStatuses.CVV2_NOT_MATCHING',
      CVV_DOES_NOT_MATCH: 'transactionStatuses.CVV_DOES_NOT_MATCH',
      MAX_TOPUP_ROLLING_30_DAYS_EXCEEDED:
        'This payment was not successful due to exceeding the 30-day authorized limit of the bank top-up, which is €150.',
      MAX_TOPUP_TRANSACTION_EXCEEDED:
        'This payment was not successful due to exceeding the authorized daily limit of the bank top-up which is €30.',
      TOPUP_TRANSACTION_UNKOWN_ERROR: 'transactionStatuses.TOPUP_TRANSACTION_UNKOWN_ERROR',
      EXPIRY_DATE_MISSING: 'transactionStatuses.EXPIRY_DATE_MISSING',
      CVC2_TRIES_EXCEEDED: 'transactionStatuses.CVC2_TRIES_EXCEEDED',
      CARD_EXPIRY_CHECK_FAILED: 'transactionStatuses.CARD_EXPIRY_CHECK_FAILED',
      INCORRECT_PIN: 'transactionStatuses.INCORRECT_PIN',
      DECLINED_UBER:
        'This payment was not successful because the Tivra restaurant card is not accepted on Uber Eats.',
      NON_WORKING_DAY_ERROR: 'transactionStatuses.NON_WORKING_DAY_ERROR',
      DEFAULT: 'This payment was not successful.',
    },
  },
};
