const shippingFee = {
  description:
    'Des frais de livraison de {{amount}} sont additionnés à la valeur de votre commande. On vous explique en détail à la prochaine étape.',
} as const;
const serviceFee = {
  description:
    'Des frais de service de {{amount}} sont additionnés à la valeur de votre commande. On vous explique en détail à la prochaine étape.',
} as const;
const balance = {
  title: 'Cagnotte après commande',
  description: 'Votre commande est entièrement réglée avec votre cagnotte.',
} as const;
const insufficientBalance = {
  title: 'Cagnotte insuffisante',
  description: 'Pour continuer, veuillez effectuer une commande inférieure ou égale à {{amount}}.',
  descriptionShippingFee:
    'Des frais de livraison de {{shippingAmount}} sont additionnés à la valeur de votre commande. Veuillez effectuer une commande inférieure ou égale à {{amount}}.',
  descriptionServiceFee:
    'Des frais de service de {{serviceAmount}} sont additionnés à la valeur de votre commande. Veuillez effectuer une commande inférieure ou égale à {{amount}}.',
} as const;

export const calculatorTexts = {
  calculatorByAmount: {
    title: 'Choix du montant',
    subTitle: 'Ma cagnotte : ',
    allAmounts: 'Tous les montants sont disponibles, de {{min}} à {{max}}',
    availableStepsText: 'Montants disponibles par tranche de {{stepValue}}',
    confirmButton: 'Valider le montant',
    shippingFeesDisclaimer: 'Hors frais de livraison',
    errorMessage: 'Saisissez un montant compris entre {{min}} et {{max}}.',
    labelCTA: 'Continuer',
    creditCardDisplayError: 'Le minimum par carte bancaire est de 1€',
    enterAmount: 'Saisissez le montant souhaité',
    summaryCard: {
      upsell: {
        title: 'À régler par carte bancaire',
        remainingToPaidTitle: 'Différence à régler par carte bancaire',
        description:
          'Votre cagnotte est utilisée en premier, vous réglez le reste par carte bancaire.',
      },
      balance: balance,
      isLeveled: {
        title: 'Le montant demandé est épuisé 😕',
        description:
          'Voici les montants disponibles les plus proches. Vous pouvez aussi en saisir un autre.',
        subDescription: 'Pourquoi certains montants sont-ils épuisés ?',
        labelCTA: 'En savoir plus',
        modal: {
          title: 'Pourquoi certains montants sont-ils indisponibles ?',
          subTitle: 'On vous l’explique en 15 secondes 🔍',
          description:
            'Certaines enseignes n’émettent que des e-cartes cadeau de montants définis à l’avance. Il arrive que celui que vous souhaitez soit épuisé.\n\nDans ce cas, nous vous proposons les montants disponibles les plus proches, juste en dessous et juste au-dessus.\n\nEt si cela ne suffit pas pour votre achat, les cartes cadeau se cumulent avec un autre moyen de paiement.',
          labelCTA: 'J’ai compris',
        },
      },
      shippingFee: shippingFee,
      serviceFee: serviceFee,
      error: {
        minimumAmount: {
          title: 'Montant minimum non atteint',
          description: 'Le montant minimum possible pour cette enseigne est de {{amount}}.',
        },
        maximumAmount: {
          title: 'Montant maximum dépassé',
          description: 'Le montant maximum possible pour cette enseigne est de {{amount}}.',
        },
        upsell: insufficientBalance,
        maximumCreditCard: { title: 'À régler par CB' },
      },
    },
    error: {
      title: 'Une erreur est survenue.',
      content:
        "Un problème technique nous empêche d'effectuer votre commande. Nous vous invitons à réessayer ultérieurement.",
      labelCTA: 'Retour à l’enseigne',
    },
  },

  calculatorByQuantity: {
    title: 'Choisir des e-billets',
    confirmButton: 'Continuer',
    balanceOverflowLabel: 'Cagnotte insuffisante',
    unavailableLabel: 'Indisponible',
    myBalance: 'Ma cagnotte : {{value}}',
    bottomSheetModal: {
      title: 'Nombre d’e-billets',
      subTitle: "Jusqu'à {{value}} e-billets maximum",
    },
    summaryCard: {
      upsell: {
        title: 'À régler par carte bancaire',
        remaingToPaidTitle: 'Différence à régler par carte bancaire',
        description:
          'Votre cagnotte est utilisée en premier, vous réglez le reste par carte bancaire.',
      },
      shippingFee: shippingFee,
      serviceFee: serviceFee,
      balance: balance,
      error: { upsell: insufficientBalance, maximumCreditCard: { title: 'À régler par CB' } },
    },
  },

  nominativeFormScreen: {
    title: 'Renseignez les titulaires',
    description: 'Les e-billets sont nominatifs, précisez l’identité du ou des titulaires.',
    saveButtonLabel: 'Enregistrer',
    nextButtonLabel: 'Étape suivante',
    backButtonLabel: 'Étape précédente',
    disclaimer:
      "Important : le porteur du e-billet doit être présent à l'entrée du parc, avec une pièce d'identité.",
  },
} as const;
