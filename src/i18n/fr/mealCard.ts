const insufficientDailyBalance =
  'Ce paiement n’a pas abouti car votre solde quotidien de titres restaurant est insuffisant.';
const insufficientTotalBalance =
  'Ce paiement n’a pas abouti car votre solde total de titres restaurant est insuffisant. Pensez à activer le complément bancaire pour vos futurs achats.';
const blockedAfterWrongPins =
  'Ce paiement n’a pas abouti car vous avez saisi un code PIN incorrect à trois reprises. Par mesure de sécurité, votre carte a été bloquée.';
const wrongCvv =
  'Ce paiement n’a pas abouti car le CVV saisi est incorrect. Après 3 saisies incorrectes, votre carte sera bloquée.';

export const mealCardTexts = {
  foodScreen: {
    tab: 'Titres restau',
    headerTitle: 'Titres restaurant',
    balance: 'Plafond quotidien',
    leftAt: 'Restant à {{time}}',
    totalBalance: 'Solde total',
    manageCard: 'Gérer ma carte',
    weekendRestricted: 'Inutilisable',
  },

  home: {
    title: 'Bonjour {{name}} 👋',
    currentAmount: 'Solde actuel',
    dailyBalance: 'Plafond quotidien',
    seeShops: 'Voir les enseignes',
    days: 'jour',
    days_plural: 'jours',
    months: 'mois',
    foodPromoteTitle: 'Votre carte restaurant vous attend',
    foodPromoteCTA: 'Voir ma carte',
    expirationDate: 'Prochaine expiration : ',
    distribuablePromoteCTA: 'Utiliser ma cagnotte',
    discountPromoteCTA: 'Voir les réductions',
    discountPromoteContentDefault: 'Jusqu’à -{{ratio}}% sur vos enseignes préférées !',
    discountPromoteContentMovie: 'Jusqu’à -{{ratio}}% sur vos places de cinéma !',
    discountPromoteContentPark: 'Jusqu’à -{{ratio}}% sur vos entrées de parcs !',
    discountPromoteContentTickets: 'Jusqu’à -{{ratio}}% sur vos billets !',
    recommendedCultureTicketShopsTitle: 'Une envie de culture ?',
    recommendedDiscountShopsTitle: 'Les réductions du moment',
    recommendedParkTicketShopsTitle: 'Direction les parcs',
    recommendedMovieTicketShopsTitle: 'On se fait un ciné ?',
    recommendedDefaultShopsTitle: 'Rien que pour vous',
    buyAgainTitle: 'Commander à nouveau',
    seeAllRecommendedShopsButton: 'Voir toutes les enseignes',
    areYouInShopSectionTitle: 'Autour de vous',
    areYouInShopTitle: 'Vous êtes en magasin ?',
    areYouInShopDescription: 'Créez votre e-carte cadeau et payez avec, tout de suite.',
    noAmount: 'Aucun montant à dépenser',
    foodSpendingGauge: {
      title: 'Vos dépenses du jour',
      description: 'Ce qu’il vous reste à dépenser aujourd’hui',
    },
    foodTransaction: {
      label: 'Mes dernières transactions',
      emptyLabel: "Vous n'avez aucune transaction.",
      seeAllTransactionsButton: 'Voir toutes les transactions',
    },
    gestionNotice: {
      title: 'Demandez vos avantages',
      description: 'Découvrez ceux auxquels vous avez droit',
    },
  },

  foodCard: {
    showPin: 'Afficher le code PIN',
    lockCard: 'Verrouiller ma carte',
    unlockCard: 'Déverrouiller ma carte',
    opposeCard: 'Faire opposition',
    contactlessPayment: 'Paiement sans contact',
    addGpay: 'Ajout à Google Wallet',
    addApay: 'Ajout à Apple Wallet',
    topup: 'Complément bancaire',
    snackbarMessageError: "Une erreur technique s'est produite, veuillez réessayer plus tard",
    paymentOptions: 'Options de paiement',
  },

  foodCardNotice: {
    cardExpirationApproachingTitle: 'Votre carte va bientôt expirer',
    cardExpirationApproachingShortTitle: 'Votre carte va expirer',
    cardExpirationApproachingDescription: 'Commandez une nouvelle carte',
    cardExpirationTitle: 'Votre carte est expirée️',
    cardExpirationDescription: 'Commandez une nouvelle carte',
    cardIsBeingPreparedTitle: 'Votre carte est en préparation ! ',
    cardIsBeingPreparedDescription: 'Elle vous sera envoyée par courrier sous 3 à 7 jours ouvrés.',
  },

  blockedFoodCardBanner: {
    title: 'Votre carte est bloquée',
    description: 'Débloquez-la en quelques étapes',
    ctaLabel: 'Débloquer ma carte',
    sidModalTitle: 'Débloquez votre carte 👇🏻',
    sidModalDescription:
      'Votre carte a été bloquée car vous avez saisi un code PIN incorrect à trois reprises.\n\n Pas de panique, vous pouvez la débloquer en trois étapes seulement 😉',
    sidModalCta: 'Commencer',
  },

  unblockedFoodCardBanner: {
    title: 'Rendez-vous au distributeur',
    description: 'Saisissez votre code PIN au distributeur pour finaliser le déblocage',
    ctaLabel: 'Finaliser le déblocage',
    sidModalTitle: 'Débloquez votre carte',
    sidModalDescription: 'Êtes-vous sûr(e) d’avoir finalisé le déblocage de votre carte ?',
    sidModalCta: 'Oui, c’est fait',
    sidModalCtaCancel: 'Annuler',
  },

  unlockMyFoodCardSteps: {
    stepTitle: 'Comment débloquer votre carte ?',
    step1Title: 'Rendez-vous au distributeur de votre choix',
    step1Description:
      'Pour débloquer votre carte, il est obligatoire de resynchroniser la puce. Pour cela, vous devez simuler un retrait à un distributeur de billets.',
    step2Title: 'Saisissez votre code PIN',
    step2Description:
      'Saisissez votre code PIN et allez au bout de la procédure, jusqu’à voir le message indiquant que le retrait est impossible.',
    step3Title: 'Votre carte sera alors débloquée',
    step3Description:
      'Une fois ces actions effectuées, votre carte restaurant Tivra sera débloquée et vous pourrez à nouveau l’utiliser.',
    ctaNext: 'Suivant',
    ctaSubmit: "J'ai compris",
    unlockMessageSuccess: 'Votre carte a bien été débloquée',
    unlockMessageError: 'Une erreur est survenue. Réessayez plus tard.',
  },

  foodTransactionScreen: { title: 'Transactions', topupAmountLabel: 'Dont {{value}} en CB' },

  foodCardScreen: {
    title: 'Carte',
    labels: {
      active: 'Active',
      inactive: 'Inactive',
      ordered: 'Commandée',
      notOrdered: 'Non commandée',
      locked: 'Verrouillée',
      blocked: 'Bloquée',
      expired: 'Expirée',
      lost: 'Perdue',
      stolen: 'Volée',
      renew: 'À renouveler',
      notReceived: 'Non reçue',
    },
    cardExpiration: 'EXPIRE \nA FIN',
    descriptions: {
      ordered: 'Votre carte est commandée. Vous la recevrez dès que possible !',
      notOrdered:
        'La commande doit être effectuée par le responsable des titres restaurant de votre entreprise.',
      inactive: 'Votre carte est inactive.\nNous vous invitons à l’activer dès que possible.',
      blocked: 'Votre carte est bloquée. Quelques étapes suffisent pour la débloquer.',
      lost: 'La commande doit être effectuée par le responsable des titres restaurant de votre entreprise.',
      expired: 'Votre carte est expirée. Commandez-en une nouvelle pour continuer à en profiter.',
    },
    labelsCTA: {
      inactive: 'Activer ma carte',
      ordered: 'Carte reçue',
      blocked: 'Débloquer ma carte',
      expired: 'Commander une carte',
    },
    lockUnlockModal: {
      titleLock: 'Verrouiller ma carte',
      descriptionLock:
        'Vous pouvez verrouiller temporairement votre carte. Elle ne sera plus utilisable en magasin ni au restaurant.',
      titleUnlock: 'Déverrouiller ma carte',
      descriptionUnlock:
        'Vous pouvez déverrouiller votre carte à tout moment. Elle sera à nouveau utilisable en magasin et au restaurant.',
      labelCTA: 'Valider',
      snackbarMessageSuccess_LOCKED: 'Votre carte a bien été verrouillée.',
      snackbarMessageSuccess_ACTIVE: 'Votre carte a bien été déverrouillée.',
      slow_LOCKED:
        'Cela prend plus de temps que d’habitude. Votre carte n’est pas encore verrouillée.',
      slow_ACTIVE: 'Cela prend plus de temps que d’habitude. Votre carte est encore verrouillée.',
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
    description: 'Choisissez la raison pour laquelle vous souhaitez faire opposition.',
    cardLost: 'Ma carte est perdue',
    cardStolen: 'Ma carte a été volée',
    warning:
      'Attention, cette action est définitive. Il sera donc impossible de débloquer votre carte.',
    labelCTA: 'Valider',
    snackbarMessageSuccess: 'Votre carte a bien été bloquée.',
    snackbarMessageError: 'Une erreur est survenue. Réessayez plus tard.',
    totalBalance: 'Solde restaurant',
    dailyBalance: 'Plafond quotidien',
    weekendModal: {
      title: 'Solde restaurant inutilisable',
      description:
        'Vous ne pouvez pas utiliser votre carte restaurant les dimanches et jours fériés. Si vous travaillez ces jours-là, nous vous invitons à contacter l’administrateur de votre compte.',
      ctaLabel: 'J’ai compris',
    },
  },

  bottomSheetModalFoodTransaction: {
    tivraCard: 'Carte restaurant Tivra',
    creditAmount: 'Montant Total : ',
    debitAmount_ACCEPTED: 'Dépense Totale : ',
    debitAmount_DECLINED: 'Montant refusé : ',
    transactionDeclined: 'Transaction refusée',
    transactionDeclinedShort: 'Refusée',
    topUpDescription: 'Cette transaction a fait appel au complément bancaire.',
    topupLabel: 'Complément bancaire',
    transactionStatuses: {
      INSUFFICIENT_FUNDS:
        'Ce paiement n’a pas abouti car votre solde quotidien de titres restaurant est insuffisant. Pensez à activer le complément bancaire pour vos futurs achats.',
      INSUFFICIENT_FUNDS_TOPUP_ACTIVATED:
        'Ce paiement n’a pas abouti car votre solde total de titres restaurant est insuffisant.',
      INSUFFICIENT_FUNDS_FOOD: insufficientTotalBalance,
      INSUFFICIENT_FUNDS_RESTAURANT: insufficientTotalBalance,
      DAILY_LIMIT_EXCEEDED: insufficientDailyBalance,
      DAILY_LIMIT_EXCEEDED_FOOD: insufficientDailyBalance,
      DAILY_LIMIT_EXCEEDED_RESTAURANT: insufficientDailyBalance,
      SHOP: 'Ce paiement n’a pas abouti car l’établissement choisi n’accepte pas les titres restaurant.',
      REQUIRES_SCA:
        "Ce paiement n'a pas abouti car vous avez réalisé de nombreux paiements sans contact. Lors de votre prochain achat, insérez votre carte restaurant et saisissez le code PIN afin de réactiver le paiement sans contact.",
      NON_ACTIVE: 'Ce paiement n’a pas abouti car votre carte est inactive.',
      BLOCKED: blockedAfterWrongPins,
      BLOCKED_ONLINE_PIN: blockedAfterWrongPins,
      CONTACTLESS_DISABLED:
        'Ce paiement n’a pas abouti car le paiement sans contact était désactivé.',
      CVV2_NOT_MATCHING: wrongCvv,
      CVV_DOES_NOT_MATCH: wrongCvv,
      MAX_TOPUP_ROLLING_30_DAYS_EXCEEDED:
        'Ce paiement n’a pas abouti en raison du dépassement de la limite autorisée sur 30 jours du complément bancaire qui est de 150 €.',
      MAX_TOPUP_TRANSACTION_EXCEEDED:
        'Ce paiement n’a pas abouti en raison du dépassement de la limite journalière autorisée du complément bancaire qui est de 30€.',
      TOPUP_TRANSACTION_UNKOWN_ERROR:
        'Ce paiement n’a pas abouti alors qu’il faisait appel au complément bancaire. Réessayez plus tard.',
      EXPIRY_DATE_MISSING:
        'Ce paiement n’a pas abouti car vous n’avez pas saisi la date d’expiration de votre carte lors du paiement.',
      CVC2_TRIES_EXCEEDED:
        'Ce paiement n’a pas abouti car vous avez saisi un CVV incorrect à trois reprises. Par mesure de sécurité, votre carte a été bloquée.',
      CARD_EXPIRY_CHECK_FAILED:
        'Ce paiement n’a pas abouti car vous avez saisi une date d’expiration incorrecte lors du paiement.',
      INCORRECT_PIN:
        'Ce paiement n’a pas abouti car le code PIN saisi est incorrect. Vérifiez votre code PIN. Après 3 saisies incorrectes, votre carte sera bloquée.',
      DECLINED_UBER:
        "Ce paiement n'a pas abouti car la carte restaurant Tivra n’est pas acceptée sur Uber Eats.",
      NON_WORKING_DAY_ERROR:
        'Ce paiement n’a pas abouti car vous ne pouvez pas utiliser votre carte restaurant les dimanches et jours fériés. Si vous travaillez ces jours-là, nous vous invitons à contacter l’administrateur de votre compte.',
      DEFAULT: "Ce paiement n'a pas abouti.",
    },
  },
} as const;
