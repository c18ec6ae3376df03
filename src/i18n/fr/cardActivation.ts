export const cardActivationTexts = {
  topUpOnBoarding: {
    title: 'Complément bancaire',
    titleDescription: 'titleDescription',
    description:
      'Si votre solde restaurant est insuffisant ou si vous avez atteint le plafond journalier, votre carte bancaire personnelle comblera automatiquement la différence.\n\n\n',
    cta: 'cta',
    confirmCta: 'confirmCta',
    cardSuffix: 'Carte',
  },

  topUpRegularizePayment: {
    title: 'Régler la dernière transaction',
    titleDescription: 'titleDescription',
    description:
      'Vous avez une transaction d’un montant de {{amount}} en attente de paiement. Merci de la régulariser.',
    cta: 'cta',
    ctaConfirm: 'ctaConfirm',
    modify: 'modify',
  },

  topUp: {
    title: 'Complément bancaire',
    handleTopUp: 'handleTopUp',
    cardLabel: 'cardLabel',
    errorDeactivate: 'errorDeactivate',
    errorUpdate: 'errorUpdate',
    expirationDetail: 'Expire le {{date}}',
    informativeTitle: 'informativeTitle',
    transactionLimit: '• Montant max. par transaction : {{amount}}',
    dailyLimit: '• Dépassement max. par jour : {{amount}}',
    monthlyLimit: '• Dépassement max. par mois : {{amount}}',
    faqLink: '<1>Pour en savoir plus, rendez-vous sur </1><2>notre FAQ</2>',
    deleteModalTitle: 'deleteModalTitle',
    deleteModalDescription: 'deleteModalDescription',
    deleteModalCancelButton: 'deleteModalCancelButton',
    deleteModalConfirmButton: 'deleteModalConfirmButton',
    errorActivate: 'errorActivate',
    successDeleteCard: 'successDeleteCard',
    errorDeleteCard: "La carte bancaire n'a pas pu être supprimée.",
    errorDeleteRetry: 'errorDeleteRetry',
  },

  topUpActivationSuccess: {
    titleDescription: 'Le complément bancaire a été activé avec succès !',
    description: 'description',
    cta: 'cta',
  },

  foodAddressSelection: {
    title: 'Adresse de livraison',
    description: 'description',
    actionLinkLabel: 'actionLinkLabel',
    feedbackBannerContent: 'Carte expédiée sous 3 à 7 jours ouvrés.',
    labelCTA: 'labelCTA',
    successSnackbar: 'Commande réalisée avec succès !',
    errorSnackbar: 'Une erreur est survenue, veuillez réessayer.',
  },

  newCardDeliveryAddressScreen: {
    title: "Modifier l'adresse",
    description: 'description',
    labelCTA: 'labelCTA',
  },

  purchaseMultiCardActivation: {
    firstStep: {
      title: 'Entrer l’ID',
      description: 'firstStep.description',
      placeholder: 'firstStep.placeholder',
      activationError: "🧐 Veuillez vérifier l'identifiant renseigné",
    },
    secondStep: {
      title: 'Identifier la carte',
      description: 'secondStep.description',
      placeholder: 'secondStep.placeholder',
    },
    labelCTA: 'labelCTA',
    errorModal: {
      title: 'Activation échouée',
      description: 'errorModal.description',
      labelCTA: 'errorModal.labelCTA',
    },
  },

  cardActivationModal: {
    title: 'Activer ma carte',
    description:
      'Vérifiez le code carte à 9 chiffres situé au verso de votre carte en bas à droite.',
    amount: 'amount',
    placeholder: 'placeholder',
    buttonLabel: 'buttonLabel',
    helpTitle: 'helpTitle',
    helpText: 'helpText',
    snackbarError: 'Le code saisi est invalide.',
    pin: {
      title: 'Afficher mon PIN',
      description: 'pin.description',
      buttonLabel: 'pin.buttonLabel',
    },
  },

  cardActivationModeScreen: {
    title: 'Activer ma carte',
    subTitle: 'Carte physique • {{amount}}',
    description: 'description',
    scan: 'scan',
    manual: 'manual',
    or: 'or',
  },

  multiCardActivationScannedDataModal: {
    title: 'title',
    subTitle: 'subTitle',
    description:
      "Vérifiez l'ID à 9 chiffres situé au dos de votre carte en bas à droite. Ainsi que les 4 derniers chiffres de la série de 16 chiffres situés au centre.",
    scan: 'scan',
    manual: 'manual',
    or: 'or',
    id: {
      title: 'id.title',
      placeholder: 'id.placeholder',
      activationError: "🧐 Veuillez vérifier l'identifiant renseigné",
    },
    lastDigits: {
      title: 'lastDigits.title',
      placeholder: 'lastDigits.placeholder',
      activationError: '🧐 Veuillez vérifier le code à 4 chiffres',
    },
    buttonLabel: 'buttonLabel',
  },

  foodCardActivationSuccessModal: {
    pin: {
      title: 'Afficher mon PIN',
      buttonLabel: 'pin.buttonLabel',
      descriptionTitle: 'pin.descriptionTitle',
      helpPINText: 'pin.helpPINText',
    },
  },

  MultiCardActivationSuccessModal: {
    title: 'Activation en cours...',
    expirationLabel: 'expirationLabel',
    helpPINTitle: 'Carte physique • {{amount}}',
    helpTitle: 'helpTitle',
    'carousel-0':
      'Vérifiez que le montant disponible sur la carte est suffisant pour régler votre achat.',
    'carousel-1': 'carousel-1',
    'carousel-2': 'carousel-2',
    secondaryHelpText: 'secondaryHelpText',
    buttonLabel: 'buttonLabel',
  },

  cardActivationSuccessModal: {
    title: 'title',
    titleExpiration: 'Expire le ',
    helpPINTitle: 'helpPINTitle',
    mailDescription: 'Vous recevrez un e-mail de confirmation dans quelques minutes',
    helpPINText: 'Votre code PIN',
    helpTitle: 'helpTitle',
    helpText: 'helpText',
    secondaryHelpText: 'secondaryHelpText',
    descriptionTitle: 'descriptionTitle',
    'carousel-0': 'carousel-0',
    'carousel-1': 'carousel-1',
    'carousel-2':
      'Les paiements sont possibles dans la limite de 25€, pensez à bien vérifier le montant !',
    buttonLabel: 'buttonLabel',
  },

  cardScanScreen: {
    title: 'Scanner ma carte',
    creditCardTitle: 'Scanner ma carte bancaire',
    descriptionText: 'descriptionText',
    descriptionCreditCardText: 'descriptionCreditCardText',
    allowPermissionsTitle: 'allowPermissionsTitle',
    allowPermissionsDescription: 'allowPermissionsDescription',
    goToSettings: 'goToSettings',
    cancelSetting: 'cancelSetting',
    description: 'description',
    noCameraFound: "Aucun appareil photo n'a été trouvé",
    activateManually: 'activateManually',
    cardNotValid:
      'Nous n’avons pas réussi à identifier les chiffres de votre carte. Nous vous invitons à réessayer le scan ou entrer manuellement les chiffres de votre carte.',
    pickFromGallery: 'pickFromGallery',
  },
} as const;
