export const purchaseTexts = {
  purchases: {
    title: 'Mes commandes',
    tabActive: 'Disponibles',
    tabArchive: 'Archivées',
    tabExpire: 'Expirées',
    description: 'Retrouvez toutes vos e-cartes cadeau et vos e-billets.',
    emptyDescriptionText: 'Vous n’avez pas encore passé de commande.',
    emptyArchivedDescriptionText: 'Vous n’avez aucune commande archivée.',
    emptyExpiredDescriptionText: 'Vous n’avez aucune commande expirée.',
    emptyDescriptionButton: 'Découvrir les enseignes',
    voucher: {
      manualConsumptionIsExpiredSuccess: 'Commande archivée.',
      manualConsumptionNotExpiredSuccess: 'Commande désarchivée',
      consumptionError: 'Une erreur est survenue. Réessayez plus tard.',
      purchaseDate: 'Acheté le {{date}}',
      share: 'Partager',
      shareDescription: 'Une e-carte cadeau à offrir ou pour vous faire plaisir',
      archive: 'Archiver',
      unarchive: 'Désarchiver',
      archiveDescription: 'Déplacez votre e-carte cadeau dans la rubrique “archivées”',
      physicalCardLabel: 'Carte physique',
      defaultLabelForShopLabel: 'E-carte cadeau',
      newLabel: 'Nouveau',
      expirationDate: 'Expire le : ',
      expired: 'Expiré le : ',
      cancelled: 'Remboursé le : ',
      opposed: 'Opposé le : ',
      shopLabelCTA: 'Utiliser en magasin',
      internetLabelCTA: 'Utiliser sur internet',
      viewBalanceLabelLink: 'Consultez votre solde sur {{url}}',
      howToUseLabelLink: 'Découvrez comment l’utiliser sur {{url}}',
      howToUseMultiLabelLink: 'Découvrez comment utiliser votre carte sur {{url}}',
      editPhoneNumber: 'Modifier mon numéro de téléphone',
      cancelMultiLabelCTA: 'Annuler l’envoi',
      activateMultiLabelCTA: 'Activer ma carte',
      detailsMultiLabelCTA: 'Voir les détails',
      inProgress: 'En préparation',
      isShipped: 'Expédiée',
      isActive: 'Active',
      emptyBalance: 'Solde épuisé',
      isNew: 'Nouvelle carte',
      isExpiredSoon: 'Expire bientôt',
      archived: 'Archivé',
      oppositionCTA: 'Faire opposition',
      shippingCancelled: 'Envoi annulé',
      SnackbarMessageError: 'Une erreur s’est produite. Veuillez réessayer ultérieurement.',
      purchaseInProgress: 'En cours de finalisation...',
      shareSubject: "Quelqu'un a un cadeau pour vous",
      shareMessage: 'Bonne nouvelle, je te partage une e-carte cadeau {{shop}} de {{amount}} ! 🎉',
      sharePDFAndWebCodeMessage:
        'A utiliser en boutique avec le PDF ou sur internet avec les codes suivants : \n- Numéro du code : {{primary}}\n- Code de sécurité : {{secondary}}',
      sharePDFAndWebCodeMessagePrimary:
        'A utiliser en boutique avec le PDF ou sur internet avec le code suivant : \n- Numéro du code : {{primary}}',
      shareWebCodeMessage:
        'A utiliser sur internet avec les codes suivants : \n- Numéro du code : {{primary}}\n- Code de sécurité : {{secondary}}',
      shareWebCodeMessagePrimary:
        'A utiliser sur internet avec le code suivant : \n- Numéro du code : {{primary}}',
      shareLinkCodeMessage: 'Suivez ce lien : {{url}}',
      shareHelpMessage: '💡️ Consultez cette page pour l’utiliser correctement sur internet {{url}}',
    },
  },

  wallet: {
    title: 'Mon portefeuille',
    balanceSharing: {
      title: 'Partager ma cagnotte',
      descriptionText: 'Faites plaisir à un proche',
    },
    giftCardsAndTickets: {
      title: 'Mes commandes',
      descriptionText: 'Vos e-cartes cadeau et vos e-billets',
    },
    LunchCard: { title: 'Ma carte restaurant', descriptionText: 'Votre solde et vos transactions' },
  },

  archiveFeatureHighlightModal: {
    title: 'Pensez à archiver !',
    description: 'Certaines de vos commandes sont déjà utilisées ?',
    descriptionMedium: ' Glissez la commande vers la gauche pour l’archiver.',
    ctaLabel: 'J’ai compris',
  },

  partnershipPurchasesLinkCard: {
    title: 'Mes commandes billetterie',
    description:
      'Retrouvez ces commandes exclusivement sur notre billetterie Tivra par France Billet',
  },
} as const;
