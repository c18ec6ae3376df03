import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const grantRequestsTexts: SameTexts<
  Pick<
    typeof fr,
    | 'ribFormScreen'
    | 'mySubventionPaymentAndRefundDetails'
    | 'mySubventionRequestDetail'
    | 'mySubventionRequestListScreen'
    | 'mySubventionAncvRequestPaperScreen'
    | 'mySubventionAncvAddressScreen'
    | 'mySubventionRequestHeader'
    | 'mySubventionRequestAmountScreen'
    | 'mySubventionRequestReimbursementAmountScreen'
    | 'mySubventionRequestTicketingScreen'
    | 'mySubventionAncvRequestConnectScreen'
    | 'mySubventionAncvContactScreen'
    | 'mySubventionRequestAttachmentScreen'
    | 'mySubventionRequestCommentScreen'
    | 'mySubventionRequestSummaryScreen'
  >
> = {
  ribFormScreen: {
    title: 'Nouveau RIB',
    labelCTA: 'labelCTA',
    successSnackbarMessage: 'successSnackbarMessage',
    successSnackbarGestionMessage:
      'Votre RIB a bien été enregistré. Vous pouvez maintenant faire une demande',
    errorSnackbarMessage: 'Une erreur est survenue, veuillez réessayer.',
    modal: {
      title: 'modal.title',
      description: 'modal.description',
      cancelCTA: 'modal.cancelCTA',
      confirmCTA: 'modal.confirmCTA',
    },
  },

  mySubventionPaymentAndRefundDetails: {
    reimbursementHeaderTitle: 'Remboursement',
    ticketingHeaderTitle: 'Paiement',
    reimbursementTitle: 'reimbursementTitle',
    ticketingTitle: 'ticketingTitle',
    yourBillsText: 'yourBillsText',
    yourRequestText: 'yourRequestText',
    ticketsQuantityText: 'ticketsQuantityText',
    ticketsQuantitiesText: 'ticketsQuantitiesText',
    proofOfInvoiceText: '{{number}} justificatif',
    proofOfInvoicesText: '{{number}} justificatifs',
    amountReimbursedText: 'amountReimbursedText',
    amountPaidText: 'amountPaidText',
    takingChargeText: 'takingChargeText',
    upToText: 'Dans la limite de {{amount}}',
    upToPercentage: 'A hauteur de {{value}}',
    labelCTA: 'labelCTA',
    cancelledLabelCTA: 'cancelledLabelCTA',
    creditCardButton: 'creditCardButton',
    download: 'download',
    dowloaded: '{{file}} téléchargé',
  },

  mySubventionRequestDetail: {
    header: { title: 'Votre demande', childDescription: 'header.childDescription' },
    card: {
      ticketingTitleSingle: '{{value}} e-billet',
      ticketingTitlePlural: '{{value}} e-billets',
      otherTitle: 'card.otherTitle',
    },
    attachment: { title: 'attachment.title', voucherTitle: 'attachment.voucherTitle' },
    descriptionComponent: {
      VALIDATED: {
        GIFT_ENDOWMENT:
          '👉 Demande validée : votre cagnotte cadeau sera créditée <m>dans un second temps.</m>',
        CULTURE_ENDOWMENT: 'descriptionComponent.VALIDATED.CULTURE_ENDOWMENT',
        REIMBURSEMENT: 'descriptionComponent.VALIDATED.REIMBURSEMENT',
        TICKETING:
          '👉 Demande validée : votre administrateur vous contactera pour indiquer la démarche à suivre.',
        EVENT: 'descriptionComponent.VALIDATED.EVENT',
        TRAVEL_ENDOWMENT: 'descriptionComponent.VALIDATED.TRAVEL_ENDOWMENT',
        ANCV: 'descriptionComponent.VALIDATED.ANCV',
        OTHER: 'descriptionComponent.VALIDATED.OTHER',
      },
      PROCESSED: {
        GIFT_ENDOWMENT: 'descriptionComponent.PROCESSED.GIFT_ENDOWMENT',
        CULTURE_ENDOWMENT: 'descriptionComponent.PROCESSED.CULTURE_ENDOWMENT',
        REIMBURSEMENT: 'descriptionComponent.PROCESSED.REIMBURSEMENT',
        TICKETING: 'descriptionComponent.PROCESSED.TICKETING',
        EVENT: 'descriptionComponent.PROCESSED.EVENT',
        TRAVEL_ENDOWMENT: 'descriptionComponent.PROCESSED.TRAVEL_ENDOWMENT',
        ANCV: '👉 Demande traitée : vos chèques vacances ont été commandés par votre administrateur.',
        OTHER: 'descriptionComponent.PROCESSED.OTHER',
      },
      REJECTED: '👉 Demande refusée : consulter le motif de refus pour plus d’informations.',
      CANCELED: '👉 Demande annulée le {{date}}',
      PENDING_REFUND: 'descriptionComponent.PENDING_REFUND',
      NEW: '👉 Demande en attente de vérification : <m>vous serez notifié.e</m> lorsqu’elle sera validée.',
    },
    comment: 'comment',
    details: 'details',
    shipping: 'shipping',
    cancelled: '(annulé)',
    situation: 'situation',
    reimbursement: { title: 'reimbursement.title', description: 'reimbursement.description' },
    payment: {
      title: '💳 Paiement:',
      rejected: '(refusé)',
      canceled: 'payment.canceled',
      description: 'payment.description',
    },
    cta: { rejected: 'cta.rejected', cancellable: 'cta.cancellable', close: 'cta.close' },
    rejectedModalTitle: 'rejectedModalTitle',
    cancelModal: {
      title: 'cancelModal.title',
      description:
        'Vous êtes sur le point d’annuler votre demande : le solde de votre avantage sera recrédité et vous pourrez à tout moment faire une nouvelle demande. \nÊtes-vous sûr de vouloir continuer ?',
      ctaYes: 'cancelModal.ctaYes',
      ctaNo: 'cancelModal.ctaNo',
      snackbarContentError: 'Une erreur est survenue. Réessayez plus tard',
      snackbarContentSuccess: 'Votre demande a bien été annulée',
    },
  },

  mySubventionRequestListScreen: {
    header: { title: 'Mes demandes', description: 'header.description' },
    emptyState: { title: 'Aucune demande effectuée', description: 'emptyState.description' },
  },

  mySubventionAncvRequestPaperScreen: {
    title: 'title',
    itemList: 'Coupure de {{value}} €',
    remainingAmount: 'Il vous reste {{value}} à répartir',
    remainingAmountExceeded: 'Votre solde a été dépassé de {{value}}',
    ctaLabel: 'ctaLabel',
    modalTitle: 'modalTitle',
    modalDescription: 'modalDescription',
    modalCtaCancel: 'modalCtaCancel',
    modalCtaNext: 'modalCtaNext',
  },

  mySubventionAncvAddressScreen: {
    maxError: 'Vous avez atteint la limite de {{value}} caractères.',
    labelCTA: 'labelCTA',
  },

  mySubventionRequestHeader: { title: 'Nouvelle demande' },

  mySubventionRequestAmountScreen: {
    title: 'Choisissez le montant à demander',
    textField: {
      prefix: 'textField.prefix',
      placeholder: 'textField.placeholder',
      error: 'Le montant dépasse votre solde actuel de {{value}}',
    },
    labelCTA: 'labelCTA',
  },

  mySubventionRequestReimbursementAmountScreen: {
    title: 'Saisissez le montant total de vos factures',
    labelCTA: 'labelCTA',
    summaryCard: {
      title: 'summaryCard.title',
      descriptionByAmount: 'summaryCard.descriptionByAmount',
      descriptionByPercentage: '{{value}}% dans la limite de votre solde restant',
    },
  },

  mySubventionRequestTicketingScreen: {
    title: 'title',
    labelCTA: 'labelCTA',
    labelCTAFinal: 'labelCTAFinal',
    textField: {
      placeholder: 'textField.placeholder',
      oneTicketError: 'Vous pouvez prendre jusqu’à {{value}} e-billet maximum',
      manyTicketsError: 'Vous pouvez prendre jusqu’à {{value}} e-billets maximum',
      invalidValueError: 'Veuillez saisir un nombre supérieur à 0',
    },
    summaryCard: {
      oneTicketDescription: 'summaryCard.oneTicketDescription',
      manyTicketsDescription: 'summaryCard.manyTicketsDescription',
    },
  },

  mySubventionAncvRequestConnectScreen: {
    title: 'title',
    textField: {
      prefix: 'textField.prefix',
      placeholder: 'textField.placeholder',
      error: 'textField.error',
      errorSingleAmount: 'Montant indisponible, vous pouvez saisir {{value}}.',
      errorMultipleAmount: 'Montant indisponible, vous pouvez saisir {{min}} ou {{max}}.',
      description: 'Le montant saisi doit être un multiple de 10',
    },
    labelCTA: 'labelCTA',
  },

  mySubventionAncvContactScreen: {
    placeholder: { phoneNumber: 'placeholder.phoneNumber' },
    textField: {
      errorPhoneNumberFormat: 'Ce numéro doit contenir 10 chiffres, sans indicatif pays',
    },
    description:
      '🤔 Pourquoi renseigner ces informations ?\nCes informations vous serviront à récupérer vos chèques ANCV Connect par la suite.',
    labelCTA: 'labelCTA',
  },

  mySubventionRequestAttachmentScreen: { title: 'Ajoutez vos justificatifs', labelCTA: 'labelCTA' },

  mySubventionRequestCommentScreen: {
    title: 'title',
    commentPlaceHolder: 'commentPlaceHolder',
    commentLengthText: 'Jusqu’à 300 caractères',
    commentLengthTextError: 'Vous avez atteint la limite de 300 caractères',
    labelCTA: 'labelCTA',
    labelCTAFinal: 'Valider ma demande',
    informativeTitle: 'informativeTitle',
    informativeDescription: 'informativeDescription',
  },

  mySubventionRequestSummaryScreen: {
    title: 'Votre récapitulatif',
    yourBillsText: 'yourBillsText',
    yourRequestText: 'yourRequestText',
    ticketsNumberText: '{{number}} e-billet',
    ticketsNumberTextPlural: '{{number}} e-billets',
    proofOfInvoiceText: 'proofOfInvoiceText',
    proofOfInvoicesText: 'proofOfInvoicesText',
    amountToBeRepaidText: 'amountToBeRepaidText',
    amountToBePaidText: 'amountToBePaidText',
    takingChargeText: 'takingChargeText',
    upToText: 'Dans la limite de {{amount}}',
    upToPercentage: 'A hauteur de {{value}}',
    labelCTA: 'labelCTA',
    creditCardButton: 'Payer par carte bancaire',
    ancvTitleFirst: 'ancvTitleFirst',
    ancvPaperJustificationFirst: 'ancvPaperJustificationFirst',
    ancvConnectJustificationFirst: 'ancvConnectJustificationFirst',
    ancvTitleSecond: 'ancvTitleSecond',
    ancvJustificationSecond: 'ancvJustificationSecond',
  },
};
