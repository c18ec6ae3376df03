export const cardActivationTexts = {
  topUpOnBoarding: {
    title: 'Complément bancaire',
    titleDescription: 'Profitez du complément bancaire !',
    description:
      'Si votre solde restaurant est insuffisant ou si vous avez atteint le plafond journalier, votre carte bancaire personnelle comblera automatiquement la différence.\n\n\n',
    cta: 'Associer ma carte bancaire',
    confirmCta: 'Confirmer',
    cardSuffix: 'Carte',
  },

  topUpRegularizePayment: {
    title: 'Régler la dernière transaction',
    titleDescription: 'Une transaction est à régler',
    description:
      'Vous avez une transaction d’un montant de {{amount}} en attente de paiement. Merci de la régulariser.',
    cta: 'Payer',
    ctaConfirm: 'Confirmer le paiement',
    modify: 'Modifier la carte bancaire',
  },

  topUp: {
    title: 'Complément bancaire',
    handleTopUp: 'Complément bancaire',
    cardLabel: 'Carte associée',
    errorDeactivate: "Le complément bancaire n'a pas pu être désactivé.",
    errorUpdate: 'Le complément bancaire n’a pas pu être modifié.',
    expirationDetail: 'Expire le {{date}}',
    informativeTitle: '💡 Informations importantes',
    transactionLimit: '• Montant max. par transaction : {{amount}}',
    dailyLimit: '• Dépassement max. par jour : {{amount}}',
    monthlyLimit: '• Dépassement max. par mois : {{amount}}',
    faqLink: '<1>Pour en savoir plus, rendez-vous sur </1><2>notre FAQ</2>',
    deleteModalTitle: 'Êtes-vous sûr de vouloir supprimer cette carte bancaire ?',
    deleteModalDescription: 'En effectuant cette action, le complément bancaire sera désactivé.',
    deleteModalCancelButton: 'Annuler',
    deleteModalConfirmButton: 'Confirmer',
    errorActivate: 'Le complément bancaire n’a pas pu être activé.',
    successDeleteCard: 'Votre carte a été supprimée et le complément bancaire désactivé.',
    errorDeleteCard: "La carte bancaire n'a pas pu être supprimée.",
    errorDeleteRetry: 'Réessayer',
  },

  topUpActivationSuccess: {
    titleDescription: 'Le complément bancaire a été activé avec succès !',
    description:
      'Vous pouvez maintenant payer au-delà de votre plafond quotidien : le dépassement sera débité de votre carte bancaire personnelle.',
    cta: 'Continuer',
  },

  foodAddressSelection: {
    title: 'Adresse de livraison',
    description: 'Sélectionnez l’adresse à laquelle vous souhaitez recevoir votre carte.',
    actionLinkLabel: 'Ajouter une adresse de domicile',
    feedbackBannerContent: 'Carte expédiée sous 3 à 7 jours ouvrés.',
    labelCTA: 'Commander ma carte',
    successSnackbar: 'Commande réalisée avec succès !',
    errorSnackbar: 'Une erreur est survenue, veuillez réessayer.',
  },

  newCardDeliveryAddressScreen: {
    title: "Modifier l'adresse",
    description: 'Adresse de domicile',
    labelCTA: 'Enregistrer',
  },

  purchaseMultiCardActivation: {
    firstStep: {
      title: 'Entrer l’ID',
      description:
        'Pour commencer, entrez l’ID à 9 chiffres situé au dos de votre carte en bas à droite.',
      placeholder: 'ID',
      activationError: "🧐 Veuillez vérifier l'identifiant renseigné",
    },
    secondStep: {
      title: 'Identifier la carte',
      description:
        'Toujours au dos, entrez les 4 derniers chiffres de la série de 16 chiffres située au centre.',
      placeholder: '4 derniers chiffres',
    },
    labelCTA: 'Suivant',
    errorModal: {
      title: 'Activation échouée',
      description: 'Il semblerait que la combinaison de l’ID et du code ne soit pas correcte.',
      labelCTA: 'Vérifier les informations',
    },
  },

  cardActivationModal: {
    title: 'Activer ma carte',
    description:
      'Vérifiez le code carte à 9 chiffres situé au verso de votre carte en bas à droite.',
    amount: 'Solde : {{amount}}',
    placeholder: 'Code à 9 chiffres',
    buttonLabel: 'Activer',
    helpTitle: 'Où trouver ce code ?',
    helpText: 'Il se trouve au verso de votre carte, en bas à droite.',
    snackbarError: 'Le code saisi est invalide.',
    otherCard:
      'Ce code est celui d’une autre de vos cartes, désormais active : ••••\u00a0{{digits}}. Pour activer celle-ci, saisissez le code inscrit à son dos.',
    pin: {
      title: 'Afficher mon PIN',
      description:
        'Veuillez saisir le code carte à 9 chiffres situé au verso de votre carte en bas à droite.',
      buttonLabel: 'Afficher',
    },
  },

  cardActivationModeScreen: {
    title: 'Activer ma carte',
    subTitle: 'Carte physique • {{amount}}',
    description: 'Pour activer votre carte, deux options s’offrent à vous :',
    scan: 'Scanner ma carte',
    manual: 'Activer manuellement',
    or: 'Ou',
  },

  multiCardActivationScannedDataModal: {
    title: 'Activer ma carte',
    subTitle: 'Vérification des informations',
    description:
      "Vérifiez l'ID à 9 chiffres situé au dos de votre carte en bas à droite. Ainsi que les 4 derniers chiffres de la série de 16 chiffres situés au centre.",
    scan: 'Scanner à nouveau',
    manual: 'Saisir manuellement',
    or: 'Ou',
    id: {
      title: 'ID de la carte',
      placeholder: 'ID',
      activationError: "🧐 Veuillez vérifier l'identifiant renseigné",
    },
    lastDigits: {
      title: 'Numéro de la carte',
      placeholder: '4 derniers chiffres',
      activationError: '🧐 Veuillez vérifier le code à 4 chiffres',
    },
    buttonLabel: 'Continuer',
  },

  foodCardActivationSuccessModal: {
    pin: {
      title: 'Afficher mon PIN',
      buttonLabel: 'Retour à mes cartes',
      descriptionTitle: 'Première utilisation ? ',
      helpPINText:
        'Insérez votre carte et saisissez ce code lors de votre premier achat. Le paiement sans contact sera ensuite activé.',
    },
  },

  MultiCardActivationSuccessModal: {
    title: 'Activation en cours...',
    expirationLabel: 'Expire le {{date}}',
    helpPINTitle: 'Carte physique • {{amount}}',
    helpTitle: 'Comment utiliser ma carte ?',
    'carousel-0':
      'Vérifiez que le montant disponible sur la carte est suffisant pour régler votre achat.',
    'carousel-1': 'Indiquez à l’agent de caisse le montant à débiter avant de payer.',
    'carousel-2': 'Utilisez cette carte comme une carte bancaire, en saisissant votre code PIN.',
    secondaryHelpText: 'Conservez votre carte jusqu’à épuisement du solde.',
    buttonLabel: 'Voir ma carte',
  },

  cardActivationSuccessModal: {
    title: 'Votre carte est activée !',
    titleExpiration: 'Expire le ',
    helpPINTitle: 'Votre code PIN',
    mailDescription: 'Vous recevrez un e-mail de confirmation dans quelques minutes',
    helpPINText: 'Votre code PIN',
    helpTitle: 'Comment utiliser ma carte ?',
    helpText: 'Mémorisez votre code PIN, il vous sera demandé en caisse.',
    secondaryHelpText: 'Vous pouvez le retrouver à tout moment dans l’application.',
    descriptionTitle: 'Avant votre premier achat',
    'carousel-0': 'Lors de votre premier achat, insérez votre carte et saisissez votre code.',
    'carousel-1': 'Une fois cet achat effectué avec votre code, vous pourrez payer sans contact.',
    'carousel-2':
      'Les paiements sont possibles dans la limite de 25€, pensez à bien vérifier le montant !',
    buttonLabel: 'Voir ma carte',
  },

  cardScanScreen: {
    title: 'Scanner ma carte',
    creditCardTitle: 'Scanner ma carte bancaire',
    descriptionText: 'Placez votre carte dans le cadre.',
    descriptionCreditCardText:
      'Placez votre carte bancaire à l’intérieur de l’encart, puis prenez une photo',
    allowPermissionsTitle: 'Autorisations',
    allowPermissionsDescription: 'Veuillez autoriser l’accès aux fonctions de l’appareil photo',
    goToSettings: 'Accéder aux réglages',
    cancelSetting: 'Annuler',
    description: 'Placez le dos de votre carte à l’intérieur de l’encart, puis prenez une photo',
    noCameraFound: "Aucun appareil photo n'a été trouvé",
    activateManually: 'Entrer les chiffres manuellement',
    cardNotValid:
      'Nous n’avons pas réussi à identifier les chiffres de votre carte. Nous vous invitons à réessayer le scan ou entrer manuellement les chiffres de votre carte.',
    pickFromGallery: 'Choisir dans la galerie',
  },
} as const;
