const shippingFeeDescription = 'summaryCard.shippingFee.description';
const serviceFeeDescription = 'summaryCard.serviceFee.description';

export const calculatorsTexts = {
  calculatorByAmount: {
    title: 'Choix du montant',
    subTitle: 'Ma cagnotte : ',
    allAmounts: 'allAmounts',
    availableStepsText: 'availableStepsText',
    confirmButton: 'confirmButton',
    shippingFeesDisclaimer: 'shippingFeesDisclaimer',
    errorMessage: 'errorMessage',
    labelCTA: 'Continuer',
    creditCardDisplayError: 'Le minimum par carte bancaire est de 1€',
    enterAmount: 'enterAmount',
    summaryCard: {
      upsell: {
        title: 'summaryCard.upsell.title',
        remainingToPaidTitle: 'summaryCard.upsell.remainingToPaidTitle',
        description: 'summaryCard.upsell.description',
      },
      balance: {
        title: 'summaryCard.balance.title',
        description: 'summaryCard.balance.description',
      },
      isLeveled: {
        title: 'Le montant demandé est épuisé 😕',
        description: 'summaryCard.isLeveled.description',
        subDescription: 'summaryCard.isLeveled.subDescription',
        labelCTA: 'summaryCard.isLeveled.labelCTA',
        modal: {
          title: 'summaryCard.isLeveled.modal.title',
          subTitle: 'summaryCard.isLeveled.modal.subTitle',
          description: 'summaryCard.isLeveled.modal.description',
          labelCTA: 'summaryCard.isLeveled.modal.labelCTA',
        },
      },
      shippingFee: { description: shippingFeeDescription },
      serviceFee: { description: serviceFeeDescription },
      error: {
        minimumAmount: {
          title: 'summaryCard.error.minimumAmount.title',
          description: 'Le montant minimum possible pour cette enseigne est de {{amount}}.',
        },
        maximumAmount: {
          title: 'summaryCard.error.maximumAmount.title',
          description: 'Le montant maximum possible pour cette enseigne est de {{amount}}.',
        },
        upsell: {
          title: 'summaryCard.error.upsell.title',
          description:
            'Pour continuer, veuillez effectuer une commande inférieure ou égale à {{amount}}.',
          descriptionShippingFee:
            'Des frais de livraison de {{shippingAmount}} sont additionnés à la valeur de votre commande. Veuillez effectuer une commande inférieure ou égale à {{amount}}.',
          descriptionServiceFee:
            'Des frais de service de {{serviceAmount}} sont additionnés à la valeur de votre commande. Veuillez effectuer une commande inférieure ou égale à {{amount}}.',
        },
        maximumCreditCard: { title: 'summaryCard.error.maximumCreditCard.title' },
      },
    },
    error: {
      title: 'error.title',
      content:
        "Un problème technique nous empêche d'effectuer votre commande. Nous vous invitons à réessayer ultérieurement.",
      labelCTA: 'error.labelCTA',
    },
  },

  calculatorByQuantity: {
    title: 'Choisir des e-billets',
    confirmButton: 'confirmButton',
    balanceOverflowLabel: 'balanceOverflowLabel',
    unavailableLabel: 'unavailableLabel',
    myBalance: 'Ma cagnotte : {{value}}',
    bottomSheetModal: {
      title: 'bottomSheetModal.title',
      subTitle: "Jusqu'à {{value}} e-billets maximum",
    },
    summaryCard: {
      upsell: {
        title: 'À régler par carte bancaire',
        remaingToPaidTitle: 'summaryCard.upsell.remaingToPaidTitle',
        description: 'summaryCard.upsell.description',
      },
      shippingFee: { description: shippingFeeDescription },
      serviceFee: { description: serviceFeeDescription },
      balance: {
        title: 'summaryCard.balance.title',
        description: 'summaryCard.balance.description',
      },
      error: {
        upsell: {
          title: 'summaryCard.error.upsell.title',
          description: 'summaryCard.error.upsell.description',
          descriptionShippingFee: 'summaryCard.error.upsell.descriptionShippingFee',
          descriptionServiceFee: 'summaryCard.error.upsell.descriptionServiceFee',
        },
        maximumCreditCard: { title: 'A régler par CB' },
      },
    },
  },

  nominativeFormScreen: {
    title: 'Renseignez les titulaires',
    description: 'description',
    saveButtonLabel: 'saveButtonLabel',
    nextButtonLabel: 'nextButtonLabel',
    backButtonLabel: 'backButtonLabel',
    disclaimer:
      "Important : le porteur du e-billet doit être présent à l'entrée du parc, avec une pièce d'identité.",
  },
} as const;
