import { supportEmail } from '../addresses';

const technicalProblem = {
  title: 'Problème technique',
  temp_boldContent:
    "Merci de vérifier que vous avez bien reçu l'e-mail de confirmation de votre transaction.",
  content: `Si vous ne l’avez pas reçu d’ici 5 minutes, écrivez-nous à ${supportEmail} pour vous assurer que la transaction a bien été effectuée.`,
  returnButton: 'Retour',
} as const;

export const paymentTexts = {
  summaryTransactionScreen: {
    title: 'Récapitulatif',
    finalizeButton: 'Finaliser la commande',
    creditCardButton: 'Payer par carte bancaire',
    priceChanged: 'Les montants ont changé. Vérifiez-les avant de confirmer.',
    priceUnknown: 'Le prix n’a pas pu être vérifié : rien n’a été commandé. Veuillez réessayer.',
    cancelButton: 'Annuler la commande',
    splitText: 'Votre commande de {{amount}} sera divisée en plusieurs e-cartes cadeau.',
    disclaimerAmount: 'Le montant minimum de commande est de {{amount}}.',
    summaryPaymentDetails: {
      labelQuantity: '{{label}} (x{{value}})',
      totalValue: 'Valeur de la commande',
      balanceValue: 'Ma cagnotte',
      discountValue: 'Réduction Tivra (-{{amount}}%)',
      grantAmount: 'Prise en charge',
      balanceAfterPurchaseLabel: 'Cagnotte après commande',
      totalToPaidLabel: 'Total à régler',
      vatLabel: 'TVA incluse',
      balanceUsed: 'Cagnotte cadeau',
    },
    shopCardTypeWording: {
      ANCV: 'Chèques ANCV',
      FUEL_CARD: 'Carte physique',
      GIFT_CARD: 'E-carte cadeau',
      MANUAL: 'E-billet',
      MULTI: 'Carte multi-enseignes',
      PROMO: 'Offre promotionnelle',
      SUBSCRIPTION: 'Abonnement',
      TIR_GROUPE: 'chèques Tir Groupé',
    },
    summaryModal: {
      giftCard: {
        title: 'Pourquoi plusieurs e-cartes cadeau ?',
        description:
          'Certaines enseignes ne proposent pas d’e-carte cadeau au montant de votre choix, mais des <m>montants prédéfinis</m> : 5, 10, 25 ou 50 €, par exemple.\n\nNous cherchons alors la <m>meilleure combinaison</m> et réunissons <m>plusieurs e-cartes cadeau</m> pour atteindre le montant souhaité.\n\nBonne nouvelle : au moment de payer, elles sont <m>cumulables</m> !',
      },
    },
    summaryTitle: { myOrder: 'Détail de la commande', paymentDetail: 'Détail du paiement' },
    summaryTransactionFooter: {
      totalToBePaid: 'Total à régler ',
      tva: '(TVA incluse)',
      moneySave: 'Vous économisez {{amount}}',
    },
    summaryConditionOfUse: {
      title: 'Voir les conditions d’utilisation',
      shopConditionTitle: 'Conditions d’utilisation',
      shopConditionDescription: 'Prenez le temps de lire les conditions de votre e-carte cadeau.',
      ctaLabel: 'J’ai compris',
    },
    cardItem: {
      cardItemGiftLabel: 'E-carte cadeau',
      cardItemMultiLabel: 'Carte multi-enseignes',
      shippingModeLabel: 'Mode de livraison',
      noCostLabel: 'Sans frais',
      alertVoucherCuttingTitle: '{{cardsLength}} e-cartes cadeau cumulables',
      alertVoucherCuttingDescription:
        'Le montant total de {{amount}} a été divisé en {{cardsLength}} e-cartes cadeau',
      alertVoucherCuttingCta: 'Pourquoi plusieurs e-cartes cadeau ?',
      alertGrantNotApplicableTitle: '😔 La prise en charge n’est pas applicable',
      alertGrantNotApplicableDescription:
        'Le compte de votre CSE doit être approvisionné pour finaliser cette commande. Pour plus d’informations contactez votre CSE.',
      freeFees: 'Offerts',
      whyFees: 'Pourquoi ces frais ?',
      serviceFees: {
        title: 'Frais de service',
        bottomModal: {
          title: 'Bonne nouvelle !',
          description: 'Votre CSE prend en charge les frais de service.',
          labelCTA: 'J’ai compris',
        },
        maxiModal: {
          title: 'Frais de service',
          titleDescription: 'On vous l’explique en 15 secondes 🔍',
          description:
            'Les enseignes sont nos partenaires : nous vivons des <b>commissions négociées</b> avec chacune d’elles.\n\nPour continuer à vous proposer {{shopName}}, nous devons ajouter des <b>frais de service</b> à votre commande.\n\nD’autres enseignes offrent un choix similaire <b>sans frais supplémentaires</b>.',
        },
      },
      shippingFees: {
        title: 'Frais de livraison',
        bottomModal: {
          title: 'Bonne nouvelle !',
          description: 'Votre organisation prend en charge les frais de livraison.',
        },
        maxiModal: {
          title: 'Frais de livraison',
          titleDescription: 'On vous l’explique en 15 secondes 🔍',
          description:
            'Les frais de livraison couvrent le <b>transport</b> de votre commande et sa <b>bonne réception</b>.\n\nPour les éviter, choisissez une <b>e-carte cadeau</b> : elle est 100% digitale et n’a pas besoin de facteur.',
        },
        shippingMode: {
          ACKNOWLEDGED: '(Accusé de réception)',
          REGISTERED: '(Lettre recommandée)',
          NORMAL_LETTER: '(Lettre verte)',
          NORMAL_LETTER_FOR_MULTI: '(Lettre suivie)',
          TRACKED: '(Lettre suivie)',
        },
      },
    },
  },

  shippingScreen: {
    title: 'Adresse de livraison',
    descriptions:
      'Votre commande n’est plus qu’à un pas ! Renseignez vos coordonnées pour la recevoir.',
    formLabelCardMulti: 'Carte multi-enseignes : {{amount}}',
    save: 'Enregistrer',
    next: 'Étape suivante',
    back: 'Étape précédente',
  },

  purchaseErrorScreen: {
    generic: technicalProblem,
    payment: technicalProblem,
    asyncPayment: technicalProblem,
    purchaseInProgress: {
      title: 'Vous avez une commande en cours',
      content: 'Merci de patienter quelques instants avant d’en effectuer une autre.',
      returnButton: 'Retour',
    },
    doubleBag: {
      title: 'Cette commande a déjà été effectuée',
      content:
        'Si votre e-carte cadeau ou votre e-billet n’apparaît pas dans vos commandes, contactez notre service d’assistance.',
      returnButton: 'Voir mes commandes',
    },
    fundUnavailable: {
      title: "Le montant choisi n'est pas disponible.",
      content:
        "Le compte de votre CSE doit être approvisionné pour finaliser votre commande. Veuillez contacter l'administrateur de votre compte.",
      returnButton: 'Retourner à l’accueil',
    },
  },

  purchaseErrorSnackbar: { title: 'La commande n’a pas pu aboutir.', CTALabel: 'En savoir plus' },

  purchaseConfirmationScreen: {
    title: 'Un dernier rappel avant de finaliser',
    content:
      'En finalisant votre achat, vous confirmez avoir lu et accepté les conditions de l’enseigne et nos ',
    pressableContent: 'CGU',
    confirmCTA: 'Confirmer',
    cancelCTA: 'Annuler',
    purchaseSuccess: 'Votre commande est passée !',
    purchaseSuccessDescription:
      'Retrouvez vos e-cartes cadeau et vos e-billets dans vos commandes.',
    purchasePending: 'Votre commande est en cours',
    purchasePendingSecondary: 'Merci de patienter...',
    purchasePendingSecondary1: 'On y est presque !',
    purchasePendingSecondary2: 'On peaufine les derniers détails...',
    purchasePendingSecondary3: 'Encore quelques secondes...',
    snackbarMessageSuccess: 'Votre commande a été effectuée avec succès !',
    overtimeTitle: 'Ça prend un peu de temps...',
    overtimeDescription:
      'La commande va s’effectuer en arrière-plan. \nUne notification sera envoyée dès qu’elle sera prête, ainsi vous pouvez continuer à utiliser l’application Tivra !',
    overtimeCTA: 'J’ai compris',
    unknownTitle: 'Nous ne savons pas encore si votre commande est passée',
    unknownDescription:
      'Ne commandez pas et ne payez pas une seconde fois. \nNous vous préviendrons dès que nous le saurons. En attendant, vous pouvez continuer à utiliser l’application Tivra.',
  },

  creditCardScreen: {
    headerTitle: 'Paiement 100% sécurisé',
    title: 'Payer en carte bancaire',
    bankingCardLabel: 'Carte {{hashedCode}}',
    expireLabel: 'Expire le {{month}}/{{year}}',
    addBankingCard: 'Nouvelle carte',
    scanCTA: 'Scanner ma carte',
    saveCard: 'Enregistrer ma carte pour mes futures commandes',
    payCTA: 'Payer',
    deleteCardModalTitle: 'Êtes-vous sûr de vouloir supprimer cette carte bancaire ?',
    deleteCardModalDescription: 'Elle sera définitivement supprimée de votre compte.',
    confirmDeleteCTA: 'Supprimer',
    cancelCTA: 'Annuler',
    deleteSuccess: 'Carte supprimée avec succès !',
    deleteError: 'Une erreur s’est produite. Veuillez réessayer ultérieurement.',
  },
} as const;
