export const purchaseDetailTexts = {
  purchaseDetail: {
    tabInShop: 'En magasin',
    tabMyCard: 'tabMyCard',
    tabTransactions: 'Transactions',
    tabInInternet: 'tabInInternet',
    tabDetail: 'tabDetail',
    archiveLabel: 'archiveLabel',
    archiveBottomTitle: 'Archiver cette commande ?',
    archiveBottomDescription: 'archiveBottomDescription',
    unarchiveLabel: 'unarchiveLabel',
    unarchiveBottomTitle: 'unarchiveBottomTitle',
    unarchiveBottomDescription: 'unarchiveBottomDescription',
    bottomCancelLabel: 'Annuler',
    bottomConfirmLabel: 'bottomConfirmLabel',
    emptyTransactionsMessage: 'Vous n’avez aucune transaction.',
  },

  purchaseTabInShop: {
    pdfButtonLabel: 'Afficher le code-barre (PDF)',
    externalLinkButtonLabel: 'externalLinkButtonLabel',
    title: 'title',
    descriptionFirst: 'descriptionFirst',
    descriptionSecond:
      'Si le code barre ne passe pas, l’agent en caisse doit choisir l’option “Carte cadeau” et saisir les numéros affichés ci-dessus.',
  },

  purchaseTabInWeb: {
    numberLabelCopycard: 'numberLabelCopycard',
    securityCodeLabelCopycard: 'securityCodeLabelCopycard',
    toastSuccess: 'Le code a bien été copié !',
    title: 'title',
    descriptionFirstBefore: 'Rendez-vous sur le site internet de ',
    descriptionFirstAfter: ' pour utiliser votre avantage.',
    descriptionSecond: 'descriptionSecond',
    labelLink: 'labelLink',
    externalLinkButtonLabel: 'externalLinkButtonLabel',
    partnershipLabel: 'partnershipLabel',
  },

  purchaseTabMyCard: {
    descriptionIsShipped:
      'Votre carte sera envoyée à l’adresse suivante dès qu’elle sera prête à être expédiée. \nLe délai est de 5 à 7 jours.',
    descriptionIsArchived: 'descriptionIsArchived',
    badgeActivate: 'badgeActivate',
    badgeOppose: 'badgeOppose',
    soldTitle: 'Solde restant',
    showPIN: 'showPIN',
    unlockCard: 'unlockCard',
    cancelCard: 'cancelCard',
    descriptionTitle: 'Comment l’utiliser lors du paiement ?',
    description: 'description',
  },

  purchaseTabDetail: {
    purchaseInfoTitle: 'purchaseInfoTitle',
    purchaseConditionsTitle: 'purchaseConditionsTitle',
    purchaseCardInfoEmptyTextConsumed: 'purchaseCardInfoEmptyTextConsumed',
    purchaseCardDetails: 'purchaseCardDetails',
    purchaseCardPhoneNumber: 'purchaseCardPhoneNumber',
    purchaseCardPhoneNumberDescription:
      'Afin de recevoir votre code PIN et les informations relatives à vos achats.',
    purchaseCardInfoEmptyText: 'Les informations seront disponibles quand la carte sera activée.',
    purchaseCardInfos: 'purchaseCardInfos',
    purchaseCardNumber: 'purchaseCardNumber',
    purchaseCardPIN: 'purchaseCardPIN',
    purchaseCardInitialAmount: 'purchaseCardInitialAmount',
    purchaseDateLabel: 'purchaseDateLabel',
    expirationDateLabel: 'expirationDateLabel',
    shippingAddress: 'shippingAddress',
    amountPaidLabel: 'amountPaidLabel',
    amountSoldLabel: 'Solde : {{amount}}',
    amountUpsellLabel: 'Carte bancaire : {{amount}}',
    archiveCardLabel: 'archiveCardLabel',
    archiveCardLabelTemp: 'Archivé',
    unarchiveCardLabel: 'unarchiveCardLabel',
    thumbnailBadgeLabel: 'Active',
  },

  pdfViewer: {
    alertErrorTitle: 'alertErrorTitle',
    alertErrorMsg: 'Une erreur est survenue. Réessayez plus tard',
    alertErrorCTA: 'alertErrorCTA',
  },

  codeBar: {
    cardNumber: 'N° de carte : {{cardNumber}}',
    cardCode: 'Code de sécurité : {{cardCode}}',
  },

  cancelModal: {
    title: 'Annuler l’envoi ?',
    description: 'description',
    primaryLabel: 'primaryLabel',
    secondaryLabel: 'secondaryLabel',
    cancelMessageSuccess: 'L’envoi de votre carte a bien été annulé.',
    cancelMessageError: 'cancelMessageError',
  },

  cardEditPhoneModal: {
    title: 'title',
    description: 'description',
    disclaimer: 'disclaimer',
    buttonLabel: 'Enregistrer',
    snackbarMessageSuccess: 'snackbarMessageSuccess',
    snackbarMessageError: 'Une erreur est survenue. Réessayez plus tard.',
  },

  oppositionModal: {
    title: 'title',
    content:
      'Vous ne pourrez plus l’utiliser et {{oppositionFee}} de frais d’opposition seront appliqués.',
    secondaryContent: 'Montant restant après opposition : {{remainingAmount}}',
    primaryLabel: 'primaryLabel',
    secondaryLabel: 'secondaryLabel',
    oppositionMessageSuccess: 'Votre carte a bien été opposée et déplacée dans les archives.',
    oppositionMessageError: 'oppositionMessageError',
  },

  unlockMultiModal: {
    title: 'title',
    content: 'content',
    primaryLabel: 'primaryLabel',
    secondaryLabel: 'secondaryLabel',
    unlockMessageSuccess: 'Votre carte a bien été débloquée',
    unlockMessageError: 'Une erreur est survenue. Réessayez plus tard.',
  },

  showPinMultiModal: {
    title: 'title',
    content: 'Veillez à ne jamais communiquer votre code PIN à qui que ce soit, même pas nous 😉',
  },

  multiActivityModal: {
    title: 'title',
    sold: 'sold',
    calculationDate: 'calculationDate',
    upcoming: 'Mouvements à venir : {{amount}}',
    upcomingSold: 'Solde futur : {{amount}}',
    informations: 'informations',
    cardNumber: 'cardNumber',
    pinCard: 'pinCard',
    initialAmount: 'initialAmount',
    oppositionCTA: 'oppositionCTA',
    shopAvailableLink: 'shopAvailableLink',
  },
} as const;
