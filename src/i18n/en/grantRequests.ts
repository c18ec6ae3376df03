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
    title: 'New RIB',
    labelCTA: 'labelCTA',
    successSnackbarMessage: 'successSnackbarMessage',
    successSnackbarGestionMessage: 'Your RIB has been registered. You can now make a request',
    errorSnackbarMessage: 'An error has occurred, please try again.',
    modal: {
      title: 'modal.title',
      description: 'modal.description',
      cancelCTA: 'modal.cancelCTA',
      confirmCTA: 'modal.confirmCTA',
    },
  },

  mySubventionPaymentAndRefundDetails: {
    reimbursementHeaderTitle: 'Refund',
    ticketingHeaderTitle: 'Payment',
    reimbursementTitle: 'reimbursementTitle',
    ticketingTitle: 'ticketingTitle',
    yourBillsText: 'yourBillsText',
    yourRequestText: 'yourRequestText',
    ticketsQuantityText: 'ticketsQuantityText',
    ticketsQuantitiesText: 'ticketsQuantitiesText',
    proofOfInvoiceText: '{{number}} proof',
    proofOfInvoicesText: '{{number}} supporting documents',
    amountReimbursedText: 'amountReimbursedText',
    amountPaidText: 'amountPaidText',
    takingChargeText: 'takingChargeText',
    upToText: 'Within the limit of {{amount}}',
    upToPercentage: 'At the height of {{value}}',
    labelCTA: 'labelCTA',
    cancelledLabelCTA: 'cancelledLabelCTA',
    creditCardButton: 'creditCardButton',
    download: 'download',
    dowloaded: '{{file}} downloaded',
  },

  mySubventionRequestDetail: {
    header: { title: 'Your request', childDescription: 'header.childDescription' },
    card: {
      ticketingTitleSingle: '{{value}} e-ticket',
      ticketingTitlePlural: '{{value}} e-tickets',
      otherTitle: 'card.otherTitle',
    },
    attachment: { title: 'attachment.title', voucherTitle: 'attachment.voucherTitle' },
    descriptionComponent: {
      VALIDATED: {
        GIFT_ENDOWMENT:
          '👉 Request validated: your gift kitty will be credited<m> in a second time.</m>',
        CULTURE_ENDOWMENT: 'descriptionComponent.VALIDATED.CULTURE_ENDOWMENT',
        REIMBURSEMENT: 'descriptionComponent.VALIDATED.REIMBURSEMENT',
        TICKETING:
          '👉 Request validated: your administrator will contact you to indicate the procedure to follow.',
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
        ANCV: '👉 Request processed: your holiday vouchers have been ordered by your administrator.',
        OTHER: 'descriptionComponent.PROCESSED.OTHER',
      },
      REJECTED: '👉 Request denied: see reason for denial for more information.',
      CANCELED: '👉 Request cancelled on {{date}}',
      PENDING_REFUND: 'descriptionComponent.PENDING_REFUND',
      NEW: '👉 Request awaiting verification:<m> you will be notified.</m> when it is validated.',
    },
    comment: 'comment',
    details: 'details',
    shipping: 'shipping',
    cancelled: '(canceled)',
    situation: 'situation',
    reimbursement: { title: 'reimbursement.title', description: 'reimbursement.description' },
    payment: {
      title: '💳 Payment:',
      rejected: '(denied)',
      canceled: 'payment.canceled',
      description: 'payment.description',
    },
    cta: { rejected: 'cta.rejected', cancellable: 'cta.cancellable', close: 'cta.close' },
    rejectedModalTitle: 'rejectedModalTitle',
    cancelModal: {
      title: 'cancelModal.title',
      description:
        'You are about to cancel your request: the balance of your benefit will be re-credited and you can make a new request at any time. \nAre you sure you want to continue?',
      ctaYes: 'cancelModal.ctaYes',
      ctaNo: 'cancelModal.ctaNo',
      snackbarContentError: 'An error has occurred. Please try again later.',
      snackbarContentSuccess: 'Your request has been successfully cancelled.',
    },
  },

  mySubventionRequestListScreen: {
    header: { title: 'My requests', description: 'header.description' },
    emptyState: { title: 'No request made', description: 'emptyState.description' },
  },

  mySubventionAncvRequestPaperScreen: {
    title: 'title',
    itemList: 'Cut of {{value}} €',
    remainingAmount: 'You have left {{value}} to distribute',
    remainingAmountExceeded: 'Your balance has been exceeded by {{value}}',
    ctaLabel: 'ctaLabel',
    modalTitle: 'modalTitle',
    modalDescription: 'modalDescription',
    modalCtaCancel: 'modalCtaCancel',
    modalCtaNext: 'modalCtaNext',
  },

  mySubventionAncvAddressScreen: {
    maxError: 'You have reached the limit of {{value}} characters.',
    labelCTA: 'labelCTA',
  },

  mySubventionRequestHeader: { title: 'New request' },

  mySubventionRequestAmountScreen: {
    title: 'Choose the amount to request',
    textField: {
      prefix: 'textField.prefix',
      placeholder: 'textField.placeholder',
      error: 'The amount exceeds your current balance by {{value}}',
    },
    labelCTA: 'labelCTA',
  },

  mySubventionRequestReimbursementAmountScreen: {
    title: 'Enter the total amount of your invoices',
    labelCTA: 'labelCTA',
    summaryCard: {
      title: 'summaryCard.title',
      descriptionByAmount: 'summaryCard.descriptionByAmount',
      descriptionByPercentage: '{{value}}% within the limit of your remaining balance',
    },
  },

  mySubventionRequestTicketingScreen: {
    title: 'title',
    labelCTA: 'labelCTA',
    labelCTAFinal: 'labelCTAFinal',
    textField: {
      placeholder: 'textField.placeholder',
      oneTicketError: 'You can take up to {{value}} Maximum e-ticket',
      manyTicketsError: 'You can take up to {{value}} Maximum e-tickets',
      invalidValueError: 'Please enter a number greater than 0',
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
      errorSingleAmount: 'Amount unavailable, you can enter {{value}}.',
      errorMultipleAmount: 'Amount unavailable, you can enter {{min}} Or {{max}}.',
      description: 'The amount entered must be a multiple of 10',
    },
    labelCTA: 'labelCTA',
  },

  mySubventionAncvContactScreen: {
    placeholder: { phoneNumber: 'placeholder.phoneNumber' },
    textField: {
      errorPhoneNumberFormat: 'This number must contain 10 digits, without country code',
    },
    description:
      '🤔 Why provide this information?\nThis information will be used to retrieve your ANCV Connect checks later.',
    labelCTA: 'labelCTA',
  },

  mySubventionRequestAttachmentScreen: {
    title: 'Add your supporting documents',
    labelCTA: 'labelCTA',
  },

  mySubventionRequestCommentScreen: {
    title: 'title',
    commentPlaceHolder: 'commentPlaceHolder',
    commentLengthText: 'Up to 300 characters',
    commentLengthTextError: 'You have reached the 300 character limit',
    labelCTA: 'labelCTA',
    labelCTAFinal: 'Validate my request',
    informativeTitle: 'informativeTitle',
    informativeDescription: 'informativeDescription',
  },

  mySubventionRequestSummaryScreen: {
    title: 'Your summary',
    yourBillsText: 'yourBillsText',
    yourRequestText: 'yourRequestText',
    ticketsNumberText: '{{number}} e-ticket',
    ticketsNumberTextPlural: '{{number}} e-tickets',
    proofOfInvoiceText: 'proofOfInvoiceText',
    proofOfInvoicesText: 'proofOfInvoicesText',
    amountToBeRepaidText: 'amountToBeRepaidText',
    amountToBePaidText: 'amountToBePaidText',
    takingChargeText: 'takingChargeText',
    upToText: 'Within the limit of {{amount}}',
    upToPercentage: 'At the height of {{value}}',
    labelCTA: 'labelCTA',
    creditCardButton: 'Pay by credit card',
    ancvTitleFirst: 'ancvTitleFirst',
    ancvPaperJustificationFirst: 'ancvPaperJustificationFirst',
    ancvConnectJustificationFirst: 'ancvConnectJustificationFirst',
    ancvTitleSecond: 'ancvTitleSecond',
    ancvJustificationSecond: 'ancvJustificationSecond',
  },
};
