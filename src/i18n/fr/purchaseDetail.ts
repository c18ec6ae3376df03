export const purchaseDetailTexts = {
  purchaseDetail: {
    tabInShop: 'En magasin',
    tabMyCard: 'Ma carte',
    tabTransactions: 'Transactions',
    tabInInternet: 'Sur internet',
    tabDetail: 'Détails',
    archiveLabel: 'Archiver',
    archiveBottomTitle: 'Archiver cette commande ?',
    archiveBottomDescription:
      'Elle sera déplacée dans l’onglet “Archivées” de votre liste de commandes, où vous pourrez la retrouver à tout moment.',
    unarchiveLabel: 'Désarchiver',
    unarchiveBottomTitle: 'Désarchiver cette commande ?',
    unarchiveBottomDescription:
      'Elle sera déplacée dans l’onglet “Disponibles” de votre liste de commandes et sera utilisable.',
    bottomCancelLabel: 'Annuler',
    bottomConfirmLabel: 'Confirmer',
    emptyTransactionsMessage: 'Vous n’avez aucune transaction.',
  },

  purchaseTabInShop: {
    pdfButtonLabel: 'Afficher le code-barres (PDF)',
    externalLinkButtonLabel: 'Accéder au fichier PDF',
    title: 'Comment l’utiliser en magasin ?',
    descriptionFirst:
      'Au moment de payer en caisse, affichez le code-barres de votre carte et faites-le scanner.',
    descriptionSecond:
      'Si le code-barres ne passe pas, l’agent en caisse doit choisir l’option “Carte cadeau” et saisir les numéros de la carte.',
  },

  purchaseTabInWeb: {
    numberLabelCopycard: 'Numéro du code',
    securityCodeLabelCopycard: 'Code de sécurité',
    toastSuccess: 'Le code a bien été copié !',
    title: 'Comment l’utiliser sur internet ?',
    descriptionFirstBefore: 'Rendez-vous sur le site internet de ',
    descriptionFirstAfter: ' pour utiliser votre avantage.',
    descriptionSecond:
      'Au moment du paiement, saisissez le ou les codes ci-dessus et finalisez votre achat.',
    labelLink: 'Voir le tutoriel d’utilisation',
    externalLinkButtonLabel: 'Accéder au site',
    partnershipLabel: 'Accéder à la billetterie',
  },

  purchaseTabMyCard: {
    descriptionIsShipped: 'Votre carte sera livrée à l’adresse suivante. \nComptez 5 à 7 jours.',
    descriptionIsArchived: 'Votre carte a été archivée.',
    badgeActivate: 'Active',
    badgeOppose: 'Opposée',
    soldTitle: 'Solde restant',
    showPIN: 'Afficher le code PIN',
    unlockCard: 'Débloquer ma carte',
    cancelCard: 'Faire opposition',
    descriptionTitle: 'Comment l’utiliser lors du paiement ?',
    description: 'Votre carte s’utilise comme une carte bancaire, avec son code PIN.',
  },

  purchaseTabDetail: {
    purchaseInfoTitle: 'Informations de commande',
    purchaseConditionsTitle: 'Conditions de l’enseigne',
    purchaseCardInfoEmptyTextConsumed: 'Votre carte a été archivée',
    purchaseCardDetails: 'Détails de la commande',
    purchaseCardPhoneNumber: 'Téléphone associé',
    purchaseCardPhoneNumberDescription:
      'Afin de recevoir votre code PIN et les informations relatives à vos achats.',
    purchaseCardInfoEmptyText: 'Les informations seront disponibles quand la carte sera activée.',
    purchaseCardInfos: 'Informations de la carte',
    purchaseCardNumber: 'Code de la carte',
    purchaseCardPIN: 'Code PIN',
    purchaseCardInitialAmount: 'Montant initial',
    purchaseDateLabel: 'Date de commande',
    expirationDateLabel: 'Date d’expiration',
    shippingAddress: 'Adresse de livraison',
    amountPaidLabel: 'Montant payé',
    amountSoldLabel: 'Solde : {{amount}}',
    amountUpsellLabel: 'Carte bancaire : {{amount}}',
    archiveCardLabel: 'Archivé le {{date}}',
    archiveCardLabelTemp: 'Archivé',
    unarchiveCardLabel: 'Désarchiver',
    thumbnailBadgeLabel: 'Active',
  },

  pdfViewer: {
    alertErrorTitle: 'Oups...',
    alertErrorMsg: 'Une erreur est survenue. Réessayez plus tard',
    alertErrorCTA: 'Retour',
  },

  codeBar: {
    cardNumber: 'N° de carte : {{cardNumber}}',
    cardCode: 'Code de sécurité : {{cardCode}}',
  },

  cancelModal: {
    title: 'Annuler l’envoi ?',
    description:
      'Cette action est définitive. Le montant de la carte vous sera intégralement remboursé.',
    primaryLabel: 'Confirmer',
    secondaryLabel: 'Annuler',
    cancelMessageSuccess: 'L’envoi de votre carte a bien été annulé.',
    cancelMessageError: 'Une erreur est survenue. Réessayez plus tard.',
  },

  cardEditPhoneModal: {
    title: 'Modifier mon numéro de téléphone',
    description:
      'Ce numéro nous sert à vous envoyer votre code PIN et les informations sur vos achats.',
    disclaimer: 'Le changement peut prendre quelques minutes.',
    buttonLabel: 'Enregistrer',
    snackbarMessageSuccess: 'Votre numéro de téléphone a bien été modifié.',
    snackbarMessageError: 'Une erreur est survenue. Réessayez plus tard.',
  },

  oppositionModal: {
    title: 'Faire opposition',
    content:
      'Vous ne pourrez plus l’utiliser et {{oppositionFee}} de frais d’opposition seront appliqués.',
    secondaryContent: 'Montant restant après opposition : {{remainingAmount}}',
    primaryLabel: 'Faire opposition',
    secondaryLabel: 'Annuler',
    oppositionMessageSuccess: 'Votre carte a bien été opposée et déplacée dans les archives.',
    oppositionMessageError: 'Une erreur est survenue. Réessayez plus tard.',
  },

  unlockMultiModal: {
    title: 'Débloquer ma carte',
    content: 'Vous pourrez à nouveau utiliser votre carte multi-enseignes.',
    primaryLabel: 'Débloquer',
    secondaryLabel: 'Annuler',
    unlockMessageSuccess: 'Votre carte a bien été débloquée',
    unlockMessageError: 'Une erreur est survenue. Réessayez plus tard.',
  },

  showPinMultiModal: {
    title: 'Votre code PIN',
    content: 'Veillez à ne jamais communiquer votre code PIN à qui que ce soit, même pas nous 😉',
  },

  multiActivityModal: {
    title: 'Activité de ma carte',
    sold: 'Solde : {{amount}}',
    calculationDate: 'Solde calculé le {{date}}',
    upcoming: 'Mouvements à venir : {{amount}}',
    upcomingSold: 'Solde futur : {{amount}}',
    informations: 'Informations',
    cardNumber: 'N° de carte : {{cardNumber}}',
    pinCard: 'Code PIN : {{cardPin}}',
    initialAmount: 'Montant initial : {{amount}}',
    oppositionCTA: 'Faire opposition',
    shopAvailableLink: 'Voir les enseignes partenaires',
  },
} as const;
