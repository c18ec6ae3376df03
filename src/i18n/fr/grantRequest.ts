const administratorWillContact =
  '👉 Demande validée : votre administrateur vous contactera pour indiquer la démarche à suivre.';
const ticketsHandedOver =
  '👉 Demande traitée : vos e-billets vous ont été remis par votre administrateur.';
const awaitingVerification =
  '👉 Demande en attente de vérification : <m>vous serez notifié.e</m> lorsqu’elle sera validée.';

export const grantRequestTexts = {
  ribFormScreen: {
    title: 'Nouveau RIB',
    labelCTA: 'Enregistrer',
    successSnackbarMessage: 'Votre RIB a bien été enregistré.',
    successSnackbarGestionMessage:
      'Votre RIB a bien été enregistré. Vous pouvez maintenant faire une demande',
    errorSnackbarMessage: 'Une erreur est survenue, veuillez réessayer.',
    modal: {
      title: 'Nouveau RIB',
      description:
        'Les anciennes coordonnées bancaires seront supprimées. Vos remboursements arriveront sur ce nouveau compte.',
      cancelCTA: 'Annuler',
      confirmCTA: 'Continuer',
    },
  },

  mySubventionPaymentAndRefundDetails: {
    reimbursementHeaderTitle: 'Remboursement',
    ticketingHeaderTitle: 'Paiement',
    reimbursementTitle: 'Détail du remboursement',
    ticketingTitle: 'Détail du paiement',
    yourBillsText: 'Vos factures',
    yourRequestText: 'Votre demande',
    ticketsQuantityText: '{{number}} e-billet',
    ticketsQuantitiesText: '{{number}} e-billets',
    proofOfInvoiceText: '{{number}} justificatif',
    proofOfInvoicesText: '{{number}} justificatifs',
    amountReimbursedText: 'Montant remboursé',
    amountPaidText: 'Montant payé',
    takingChargeText: 'Prise en charge',
    upToText: 'Dans la limite de {{amount}}',
    upToPercentage: 'À hauteur de {{value}}',
    labelCTA: 'Télécharger le justificatif',
    cancelledLabelCTA: 'Télécharger l’avoir',
    creditCardButton: 'Payer par carte bancaire',
    paymentIsChecked: 'Votre paiement est en cours de vérification.',
    download: 'Télécharger',
    dowloaded: '{{file}} téléchargé',
  },

  mySubventionRequestDetail: {
    header: { title: 'Votre demande', childDescription: 'Pour votre enfant' },
    card: {
      ticketingTitleSingle: '{{value}} e-billet',
      ticketingTitlePlural: '{{value}} e-billets',
      otherTitle: 'Demande',
    },
    attachment: { title: '📄 Justificatifs', voucherTitle: '📄 Factures' },
    descriptionComponent: {
      VALIDATED: {
        GIFT_ENDOWMENT:
          '👉 Demande validée : votre cagnotte cadeau sera créditée <m>dans un second temps.</m>',
        CULTURE_ENDOWMENT:
          '👉 Demande validée : votre cagnotte culture sera créditée <m>dans un second temps.</m>',
        REIMBURSEMENT:
          '👉 Demande validée : votre remboursement sera effectué <m>dans un second temps.</m>',
        TICKETING: administratorWillContact,
        EVENT: administratorWillContact,
        TRAVEL_ENDOWMENT:
          '👉 Demande validée : votre cagnotte voyage sera créditée <m>dans un second temps.</m>',
        ANCV: '👉 Demande validée : vos chèques vacances seront commandés <m>dans un second temps.</m>',
        OTHER: administratorWillContact,
      },
      PROCESSED: {
        GIFT_ENDOWMENT: '👉 Demande traitée : votre cagnotte cadeau a été créditée.',
        CULTURE_ENDOWMENT: '👉 Demande traitée : votre cagnotte culture a été créditée.',
        REIMBURSEMENT: '👉 Demande traitée : votre remboursement a été effectué.',
        TICKETING: ticketsHandedOver,
        EVENT: ticketsHandedOver,
        TRAVEL_ENDOWMENT: '👉 Demande traitée : votre cagnotte voyage a été créditée.',
        ANCV: '👉 Demande traitée : vos chèques vacances ont été commandés par votre administrateur.',
        OTHER: '👉 Demande traitée : votre administrateur s’est occupé de votre avantage.',
      },
      REJECTED: '👉 Demande refusée : consulter le motif de refus pour plus d’informations.',
      CANCELED: '👉 Demande annulée le {{date}}',
      PENDING_REFUND: awaitingVerification,
      NEW: awaitingVerification,
    },
    comment: '💬 Votre commentaire',
    details: 'Détails',
    shipping: 'Livraison',
    cancelled: '(annulé)',
    situation: '⭐️ Avantage concerné',
    reimbursement: { title: '💳 Remboursement', description: 'Voir le détail' },
    payment: {
      title: '💳 Paiement:',
      rejected: '(refusé)',
      canceled: '(annulé)',
      description: 'Voir le paiement',
    },
    cta: { rejected: 'Voir le motif de refus', cancellable: 'Annuler ma demande', close: 'Fermer' },
    rejectedModalTitle: 'Motif de refus',
    cancelModal: {
      title: 'Annuler ma demande',
      description:
        'Vous êtes sur le point d’annuler votre demande : le solde de votre avantage sera recrédité et vous pourrez à tout moment faire une nouvelle demande. \nÊtes-vous sûr de vouloir continuer ?',
      ctaYes: 'Oui',
      ctaNo: 'Non',
      snackbarContentError: 'Une erreur est survenue. Réessayez plus tard',
      snackbarContentSuccess: 'Votre demande a bien été annulée',
    },
  },

  mySubventionRequestListScreen: {
    header: { title: 'Mes demandes', description: 'Avantages' },
    emptyState: {
      title: 'Aucune demande effectuée',
      description:
        'Complétez votre profil pour découvrir les avantages auxquels vous avez droit et en faire la demande 🙂',
    },
  },

  mySubventionAncvRequestPaperScreen: {
    title: 'Choisissez la répartition de vos chèques vacances papier',
    itemList: 'Coupure de {{value}} €',
    remainingAmount: 'Il vous reste {{value}} à répartir',
    remainingAmountExceeded: 'Votre solde a été dépassé de {{value}}',
    ctaLabel: 'Suivant',
    modalTitle: 'Solde total non réparti',
    modalDescription:
      'Attention, vous n’avez pas réparti la totalité de votre solde disponible. Vous ne pourrez plus effectuer d’autre demande par la suite.',
    modalCtaCancel: 'Retour',
    modalCtaNext: 'Continuer',
  },

  mySubventionAncvAddressScreen: {
    maxError: 'Vous avez atteint la limite de {{value}} caractères.',
    labelCTA: 'Suivant',
  },

  mySubventionRequestHeader: { title: 'Nouvelle demande' },

  mySubventionRequestAmountScreen: {
    title: 'Choisissez le montant à demander',
    textField: {
      prefix: '€',
      placeholder: 'Montant',
      error: 'Le montant dépasse votre solde actuel de {{value}}',
    },
    labelCTA: 'Suivant',
  },

  mySubventionRequestReimbursementAmountScreen: {
    title: 'Saisissez le montant total de vos factures',
    labelCTA: 'Suivant',
    summaryCard: {
      title: 'Montant remboursé',
      descriptionByAmount: 'Dans la limite de votre solde restant',
      descriptionByPercentage: '{{value}}% dans la limite de votre solde restant',
    },
  },

  mySubventionRequestTicketingScreen: {
    title: 'Saisissez un nombre d’e-billets',
    labelCTA: 'Suivant',
    labelCTAFinal: 'Valider ma demande',
    textField: {
      placeholder: 'De {{min}} à {{max}}',
      oneTicketError: 'Vous pouvez prendre jusqu’à {{value}} e-billet maximum',
      manyTicketsError: 'Vous pouvez prendre jusqu’à {{value}} e-billets maximum',
      invalidValueError: 'Veuillez saisir un nombre supérieur à 0',
    },
    summaryCard: {
      oneTicketDescription: 'Jusqu’à {{value}} e-billet maximum',
      manyTicketsDescription: 'Jusqu’à {{value}} e-billets maximum',
    },
  },

  mySubventionAncvRequestConnectScreen: {
    title: 'Saisissez le montant souhaité',
    textField: {
      prefix: '€',
      placeholder: 'Montant',
      error: 'Le montant dépasse votre solde actuel de {{value}}',
      errorSingleAmount: 'Montant indisponible, vous pouvez saisir {{value}}.',
      errorMultipleAmount: 'Montant indisponible, vous pouvez saisir {{min}} ou {{max}}.',
      description: 'Le montant saisi doit être un multiple de 10',
    },
    labelCTA: 'Suivant',
  },

  mySubventionAncvContactScreen: {
    placeholder: { phoneNumber: 'Numéro de téléphone (FR)' },
    textField: {
      errorPhoneNumberFormat: 'Ce numéro doit contenir 10 chiffres, sans indicatif pays',
    },
    description:
      '🤔 Pourquoi renseigner ces informations ?\nCes informations vous serviront à récupérer vos chèques ANCV Connect par la suite.',
    labelCTA: 'Suivant',
  },

  mySubventionRequestAttachmentScreen: { title: 'Ajoutez vos justificatifs', labelCTA: 'Suivant' },

  mySubventionRequestCommentScreen: {
    title: 'Quelque chose à ajouter ? ',
    commentPlaceHolder: 'Écrivez votre commentaire ici',
    commentLengthText: 'Jusqu’à 300 caractères',
    commentLengthTextError: 'Vous avez atteint la limite de 300 caractères',
    labelCTA: 'Suivant',
    labelCTAFinal: 'Valider ma demande',
    informativeTitle: '💬 Commentaire facultatif',
    informativeDescription:
      'Si vous n’avez rien à ajouter, tout est prêt ! Vous pouvez valider et accéder à votre récapitulatif.',
  },

  mySubventionRequestSummaryScreen: {
    title: 'Votre récapitulatif',
    yourBillsText: 'Vos factures',
    yourRequestText: 'Votre demande',
    ticketsNumberText: '{{number}} e-billet',
    ticketsNumberTextPlural: '{{number}} e-billets',
    proofOfInvoiceText: '{{number}} justificatif',
    proofOfInvoicesText: '{{number}} justificatifs',
    amountToBeRepaidText: 'Montant à rembourser',
    amountToBePaidText: 'Montant à payer',
    takingChargeText: 'Prise en charge',
    upToText: 'Dans la limite de {{amount}}',
    upToPercentage: 'À hauteur de {{value}}',
    labelCTA: 'Valider ma demande',
    creditCardButton: 'Payer par carte bancaire',
    ancvTitleFirst: 'Valeur totale',
    ancvPaperJustificationFirst: 'Chèques ANCV papier',
    ancvConnectJustificationFirst: 'Chèques ANCV Connect',
    ancvTitleSecond: 'Prise en charge',
    ancvJustificationSecond: 'À hauteur de {{value}}',
  },
} as const;
