import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const benefitsTexts: SameTexts<
  Pick<
    typeof fr,
    | 'benefitsScreen'
    | 'discountScreen'
    | 'myPaymentsScreen'
    | 'calendar'
    | 'myPaymentDetailScreen'
    | 'expirationModal'
    | 'sharedDistribution'
    | 'sharingAndSpendingModal'
  >
> = {
  benefitsScreen: {
    tab: 'Cagnottes',
    headerTitle: 'headerTitle',
    title:
      'Utilisez vos cagnottes pour obtenir des e-cartes cadeau auprès de nos enseignes et dépensez-les sur internet ou en magasin',
    poolTab: 'poolTab',
    historicTab: 'historicTab',
    receivedLabel: 'receivedLabel',
    sharedLabel: 'sharedLabel',
  },

  discountScreen: {
    tab: 'tab',
    headerTitle: 'headerTitle',
    congratsTag: 'économisé',
    congratsTag_plural: 'économisés',
    title: 'title',
  },

  myPaymentsScreen: {
    title: 'title',
    Used: 'Used',
    Expired: 'Expired',
    willExpire: 'Expire le ',
    isExpire: 'Expiré le ',
    reason: 'reason',
    initialAmount: 'initialAmount',
    leftAmount: 'leftAmount',
    creationDate: 'creationDate',
    endDate: 'endDate',
    sender: 'sender',
    offer: 'offer',
    received: 'received',
    offerActionLabel: 'offerActionLabel',
    rememberActionLabel: 'rememberActionLabel',
    ActiveItemDescription: 'ActiveItemDescription',
    active: 'active',
    CancelItemDescription: 'Annulé',
    ExpiredItemDescription: 'ExpiredItemDescription',
    noLeftAmount: 'noLeftAmount',
    sold: 'Solde',
    quickActions: {
      calendar: 'quickActions.calendar',
      send: 'Offrir mon solde',
      cancelShare: 'quickActions.cancelShare',
    },
    cancelShareModal: {
      title: 'Êtes-vous sûr d’annuler ce partage ?',
      description: 'cancelShareModal.description',
      confirmButton: 'cancelShareModal.confirmButton',
      cancelButton: 'cancelShareModal.cancelButton',
      successSnack: 'Le partage a bien été annulé',
      errorSnack: "L'annulation du partage a échoué",
    },
  },

  calendar: { expiration: 'Expiration de votre avantage Tivra' },

  myPaymentDetailScreen: {
    activeStatus: 'activeStatus',
    expiredStatus: 'expiredStatus',
    cancelStatus: 'cancelStatus',
    noLeftAmountStatus: 'Épuisé',
    reason: 'reason',
    leftAmount: 'leftAmount',
    creationDate: 'creationDate',
    sharingDate: 'sharingDate',
    endDate: 'endDate',
    sender: 'sender',
    recipient: 'recipient',
    recipientEmail: 'recipientEmail',
    activeItemDescription: 'activeItemDescription',
    cancelItemDescription: 'Annulé le {{date}}',
    isExpired: 'Expiré le {{date}}',
    cancelledDescription:
      "Cette cagnotte a été annulée et nous ignorons la raison de cette annulation. Nous vous recommandons de contacter directement l'émetteur de cette cagnotte.",
    expiredDescription:
      'Votre cagnotte est expirée. Malheureusement, nous ne pouvons pas prolonger sa durée.',
  },

  expirationModal: {
    title: 'Me rappeler',
    notifyTitle: 'Activer les notifications',
    notifyDescription: 'notifyDescription',
    addEventTitle: 'addEventTitle',
    addEventDescription: 'addEventDescription',
  },

  sharedDistribution: {
    title: 'Partager ma cagnotte',
    header: { step: 'header.step' },
    walletSelectionScreen: {
      title: 'Sélectionnez une cagnotte',
      content: 'walletSelectionScreen.content',
      emptyTitle: 'Partage indisponible',
      emptyContent: 'walletSelectionScreen.emptyContent',
      emptyButtonLabel: 'walletSelectionScreen.emptyButtonLabel',
      emptyButtonLabelV2: 'walletSelectionScreen.emptyButtonLabelV2',
    },
    balanceWallet: { amountLeft: 'balanceWallet.amountLeft', expire: 'Expire le' },
    recipientsSelectionScreen: {
      title: 'recipientsSelectionScreen.title',
      availableBalance: 'recipientsSelectionScreen.availableBalance',
      newRecipient: 'recipientsSelectionScreen.newRecipient',
      modalTitle: 'recipientsSelectionScreen.modalTitle',
      modalAbort: 'recipientsSelectionScreen.modalAbort',
      modalValidate: 'recipientsSelectionScreen.modalValidate',
      modalDelete: 'recipientsSelectionScreen.modalDelete',
      validateSummaryFirstPart: 'recipientsSelectionScreen.validateSummaryFirstPart',
      validateSummaryTo: 'recipientsSelectionScreen.validateSummaryTo',
      validateSummaryLastPart: 'recipientsSelectionScreen.validateSummaryLastPart',
      validateSummaryLastPart_plural: 'recipientsSelectionScreen.validateSummaryLastPart_plural',
      finalizeButton: 'recipientsSelectionScreen.finalizeButton',
      SnackbarMessageError: 'Une erreur s’est produite. Veuillez réessayer ultérieurement.',
      emailError: 'Vous ne pouvez pas partager votre cagnotte sur votre propre compte.',
      recipientTitle: 'recipientsSelectionScreen.recipientTitle',
      selectedPaymentTitle: 'recipientsSelectionScreen.selectedPaymentTitle',
      addNewRecipientMessageError:
        'Vous ne pouvez pas partager votre cagnotte au même bénéficiaire.',
    },
    balanceSharingSummary: {
      title: 'balanceSharingSummary.title',
      description: 'balanceSharingSummary.description',
      selectedPaymentTitle: 'balanceSharingSummary.selectedPaymentTitle',
      sharingDetailsTitle: 'balanceSharingSummary.sharingDetailsTitle',
      recipientListText: 'balanceSharingSummary.recipientListText',
      displayListText: 'balanceSharingSummary.displayListText',
      recipientsNumberText: 'balanceSharingSummary.recipientsNumberText',
      totalAmountToOfferText: 'balanceSharingSummary.totalAmountToOfferText',
      balanceRemainingText: 'Cagnotte après partage',
      updateModalText: 'balanceSharingSummary.updateModalText',
      finalizeButton: 'balanceSharingSummary.finalizeButton',
    },
    confirmationScreen: {
      title: 'C’est envoyé !',
      confirmationSummary: 'Vous avez partagé {{amount}} à votre destinataire.',
      confirmationSummary_plural: 'Vous avez partagé {{amount}} à vos {{count}} destinataires.',
      content: 'confirmationScreen.content',
      buttonLabelNewBalanceShare: 'confirmationScreen.buttonLabelNewBalanceShare',
      buttonLabelBackToWallet: 'confirmationScreen.buttonLabelBackToWallet',
    },
  },

  sharingAndSpendingModal: {
    spendTitle: 'Utiliser ma cagnotte',
    spendDescription: 'spendDescription',
    shareTitle: 'shareTitle',
    shareDescription: 'shareDescription',
    quickActions: 'Actions Rapides',
  },
};
