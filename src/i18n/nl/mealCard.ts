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
    tab: 'Titres restau',
    headerTitle: 'Titres restaurant',
    balance: 'balance',
    totalBalance: 'totalBalance',
    manageCard: 'manageCard',
    weekendRestricted: 'weekendRestricted',
  },

  home: {
    title: 'Bonjour {{name}} 👋',
    currentAmount: 'currentAmount',
    dailyBalance: 'dailyBalance',
    seeShops: 'seeShops',
    days: 'jour',
    days_plural: 'jours',
    months: 'months',
    foodPromoteTitle: 'foodPromoteTitle',
    foodPromoteCTA: 'foodPromoteCTA',
    expirationDate: 'Prochaine expiration : ',
    distribuablePromoteCTA: 'distribuablePromoteCTA',
    discountPromoteCTA: 'discountPromoteCTA',
    discountPromoteContentDefault: 'Jusqu’à -{{ratio}}% sur vos enseignes préférées !',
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
    noAmount: 'Aucun montant à dépenser',
    foodSpendingGauge: {
      title: 'foodSpendingGauge.title',
      description: 'foodSpendingGauge.description',
    },
    foodTransaction: {
      label: 'Mes dernières transactions',
      emptyLabel: "Vous n'avez aucune transaction.",
      seeAllTransactionsButton: 'Voir toutes les transactions',
    },
    gestionNotice: { title: 'gestionNotice.title', description: 'gestionNotice.description' },
  },

  foodCard: {
    showPin: 'showPin',
    lockCard: 'lockCard',
    unlockCard: 'unlockCard',
    opposeCard: 'opposeCard',
    contactlessPayment: 'contactlessPayment',
    addGpay: 'Ajout à Google Wallet',
    addApay: 'Ajout à Apple Wallet',
    topup: 'topup',
    snackbarMessageError: "Une erreur technique s'est produite, veuillez réessayer plus tard",
    paymentOptions: 'paymentOptions',
  },

  foodCardNotice: {
    cardExpirationApproachingTitle: 'Votre carte va bientôt expirer',
    cardExpirationApproachingShortTitle: 'Votre carte va expirer',
    cardExpirationApproachingDescription: 'cardExpirationApproachingDescription',
    cardExpirationTitle: 'Votre carte est expirée️',
    cardExpirationDescription: 'cardExpirationDescription',
    cardIsBeingPreparedTitle: 'cardIsBeingPreparedTitle',
    cardIsBeingPreparedDescription: 'cardIsBeingPreparedDescription',
  },

  blockedFoodCardBanner: {
    title: 'Votre carte est bloquée',
    description: 'description',
    ctaLabel: 'ctaLabel',
    sidModalTitle: 'sidModalTitle',
    sidModalDescription:
      'Votre carte a été bloquée car vous avez saisi un code PIN incorrect à trois reprises.\n\n Pas de panique, vous pouvez la débloquer en trois étapes seulement 😉',
    sidModalCta: 'sidModalCta',
  },

  unblockedFoodCardBanner: {
    title: 'Rendez-vous au distributeur',
    description: 'description',
    ctaLabel: 'ctaLabel',
    sidModalTitle: 'sidModalTitle',
    sidModalDescription: 'Êtes-vous sûr(e) d’avoir finalisé le déblocage de votre carte ?',
    sidModalCta: 'sidModalCta',
    sidModalCtaCancel: 'sidModalCtaCancel',
  },

  unlockMyFoodCardSteps: {
    stepTitle: 'Comment débloquer votre carte ?',
    step1Title: 'step1Title',
    step1Description: 'step1Description',
    step2Title: 'step2Title',
    step2Description: 'step2Description',
    step3Title: 'step3Title',
    step3Description: 'step3Description',
    ctaNext: 'ctaNext',
    ctaSubmit: "J'ai compris",
    unlockMessageSuccess: 'Votre carte a bien été débloquée',
    unlockMessageError: 'Une erreur est survenue. Réessayez plus tard.',
  },

  foodTransactionScreen: { title: 'Transactions', topupAmountLabel: 'Dont {{value}} en CB' },

  foodCardScreen: {
    title: 'Carte',
    labels: {
      active: 'labels.active',
      inactive: 'labels.inactive',
      ordered: 'Commandée',
      notOrdered: 'labels.notOrdered',
      locked: 'labels.locked',
      blocked: 'labels.blocked',
      expired: 'labels.expired',
      lost: 'labels.lost',
      stolen: 'labels.stolen',
      renew: 'À renouveler',
      notReceived: 'labels.notReceived',
    },
    cardExpiration: 'EXPIRE \nA FIN',
    descriptions: {
      ordered: 'descriptions.ordered',
      notOrdered: 'descriptions.notOrdered',
      inactive: 'Votre carte est inactive.\nNous vous invitons à l’activer dès que possible.',
      blocked: 'descriptions.blocked',
      lost: 'La commande doit être effectuée par le responsable des titres restaurant de votre entreprise.',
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
      snackbarMessageSuccess_LOCKED: 'Votre carte a bien été verrouillée.',
      snackbarMessageSuccess_ACTIVE: 'Votre carte a bien été déverrouillée.',
      snackbarMessageError: 'Une erreur technique est survenue, veuillez réessayer plus tard.',
    },
    error: {
      description:
        'Un problème technique nous empêche d’accéder à l’avantage titres restaurant. Nous vous invitons à réessayer ultérieurement.',
      labelCTA: 'Retourner à l’accueil',
    },
  },

  foodManageCardScreen: {
    title: 'Gérer ma carte',
    description: 'description',
    cardLost: 'cardLost',
    cardStolen: 'cardStolen',
    warning:
      'Attention, cette action est définitive. Il sera donc impossible de débloquer votre carte.',
    labelCTA: 'labelCTA',
    snackbarMessageSuccess: 'Votre carte a bien été bloquée.',
    snackbarMessageError: 'Une erreur est survenue. Réessayez plus tard.',
    totalBalance: 'totalBalance',
    dailyBalance: 'dailyBalance',
    weekendModal: {
      title: 'weekendModal.title',
      description: 'weekendModal.description',
      ctaLabel: 'weekendModal.ctaLabel',
    },
  },

  bottomSheetModalFoodTransaction: {
    tivraCard: 'Carte restaurant Tivra',
    creditAmount: 'Montant Total : ',
    debitAmount_ACCEPTED: 'Dépense Totale : ',
    debitAmount_DECLINED: 'Montant refusé : ',
    transactionDeclined: 'Transaction refusée',
    transactionDeclinedShort: 'transactionDeclinedShort',
    topUpDescription: 'topUpDescription',
    topupLabel: 'topupLabel',
    transactionStatuses: {
      INSUFFICIENT_FUNDS:
        'Ce paiement n’a pas abouti car votre solde quotidien de titres restaurant est insuffisant. Pensez à activer le complément bancaire pour vos futurs achats.',
      INSUFFICIENT_FUNDS_TOPUP_ACTIVATED: 'transactionStatuses.INSUFFICIENT_FUNDS_TOPUP_ACTIVATED',
      INSUFFICIENT_FUNDS_FOOD: 'transactionStatuses.INSUFFICIENT_FUNDS_FOOD',
      INSUFFICIENT_FUNDS_RESTAURANT: 'transactionStatuses.INSUFFICIENT_FUNDS_RESTAURANT',
      DAILY_LIMIT_EXCEEDED: 'transactionStatuses.DAILY_LIMIT_EXCEEDED',
      DAILY_LIMIT_EXCEEDED_FOOD: 'transactionStatuses.DAILY_LIMIT_EXCEEDED_FOOD',
      DAILY_LIMIT_EXCEEDED_RESTAURANT: 'transactionStatuses.DAILY_LIMIT_EXCEEDED_RESTAURANT',
      SHOP: 'transactionStatuses.SHOP',
      REQUIRES_SCA:
        "Ce paiement n'a pas abouti car vous avez réalisé de nombreux paiements sans contact. Lors de votre prochain achat, insérez votre carte restaurant et saisissez le code PIN afin de réactiver le paiement sans contact.",
      NON_ACTIVE: 'transactionStatuses.NON_ACTIVE',
      BLOCKED: 'transactionStatuses.BLOCKED',
      BLOCKED_ONLINE_PIN: 'transactionStatuses.BLOCKED_ONLINE_PIN',
      CONTACTLESS_DISABLED: 'transactionStatuses.CONTACTLESS_DISABLED',
      CVV2_NOT_MATCHING: 'transactionStatuses.CVV2_NOT_MATCHING',
      CVV_DOES_NOT_MATCH: 'transactionStatuses.CVV_DOES_NOT_MATCH',
      MAX_TOPUP_ROLLING_30_DAYS_EXCEEDED:
        'Ce paiement n’a pas abouti en raison du dépassement de la limite autorisée sur 30 jours du complément bancaire qui est de 150 €.',
      MAX_TOPUP_TRANSACTION_EXCEEDED:
        'Ce paiement n’a pas abouti en raison du dépassement de la limite journalière autorisée du complément bancaire qui est de 30€.',
      TOPUP_TRANSACTION_UNKOWN_ERROR: 'transactionStatuses.TOPUP_TRANSACTION_UNKOWN_ERROR',
      EXPIRY_DATE_MISSING: 'transactionStatuses.EXPIRY_DATE_MISSING',
      CVC2_TRIES_EXCEEDED: 'transactionStatuses.CVC2_TRIES_EXCEEDED',
      CARD_EXPIRY_CHECK_FAILED: 'transactionStatuses.CARD_EXPIRY_CHECK_FAILED',
      INCORRECT_PIN: 'transactionStatuses.INCORRECT_PIN',
      DECLINED_UBER:
        "Ce paiement n'a pas abouti car la carte restaurant Tivra n’est pas acceptée sur Uber Eats.",
      NON_WORKING_DAY_ERROR: 'transactionStatuses.NON_WORKING_DAY_ERROR',
      DEFAULT: "Ce paiement n'a pas abouti.",
    },
  },
};
