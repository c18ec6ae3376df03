import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const paymentTexts: SameTexts<
  Pick<
    typeof fr,
    | 'summaryTransactionScreen'
    | 'shippingScreen'
    | 'purchaseErrorScreen'
    | 'purchaseErrorSnackbar'
    | 'purchaseConfirmationScreen'
    | 'creditCardScreen'
  >
> = {
  summaryTransactionScreen: {
    title: 'Récapitulatif',
    finalizeButton: 'Finaliser la commande',
    creditCardButton: 'Payer par carte bancaire',
    cancelButton: 'cancelButton',
    splitText: 'splitText',
    disclaimerAmount: 'disclaimerAmount',
    summaryPaymentDetails: {
      labelQuantity: '{{label}} (x{{value}})',
      totalValue: 'summaryPaymentDetails.totalValue',
      balanceValue: 'summaryPaymentDetails.balanceValue',
      discountValue: 'Réduction Tivra (-{{amount}}%)',
      grantAmount: 'summaryPaymentDetails.grantAmount',
      balanceAfterPurchaseLabel: 'Cagnotte après commande',
      totalToPaidLabel: 'summaryPaymentDetails.totalToPaidLabel',
      vatLabel: 'summaryPaymentDetails.vatLabel',
      balanceUsed: 'Cagnotte cadeau',
    },
    shopCardTypeWording: {
      ANCV: 'shopCardTypeWording.ANCV',
      FUEL_CARD: 'shopCardTypeWording.FUEL_CARD',
      GIFT_CARD: 'E-carte cadeau',
      MANUAL: 'shopCardTypeWording.MANUAL',
      MULTI: 'shopCardTypeWording.MULTI',
      PROMO: 'shopCardTypeWording.PROMO',
      SUBSCRIPTION: 'shopCardTypeWording.SUBSCRIPTION',
      TIR_GROUPE: 'chèques Tir Groupé',
    },
    summaryModal: {
      giftCard: {
        title: 'summaryModal.giftCard.title',
        description: 'summaryModal.giftCard.description',
      },
    },
    summaryTitle: { myOrder: 'summaryTitle.myOrder', paymentDetail: 'summaryTitle.paymentDetail' },
    summaryTransactionFooter: {
      totalToBePaid: 'Total à régler ',
      tva: '(TVA incluse)',
      moneySave: 'summaryTransactionFooter.moneySave',
    },
    summaryConditionOfUse: {
      title: 'summaryConditionOfUse.title',
      shopConditionTitle: 'summaryConditionOfUse.shopConditionTitle',
      shopConditionDescription: 'summaryConditionOfUse.shopConditionDescription',
      ctaLabel: 'summaryConditionOfUse.ctaLabel',
    },
    cardItem: {
      cardItemGiftLabel: 'cardItem.cardItemGiftLabel',
      cardItemMultiLabel: 'cardItem.cardItemMultiLabel',
      shippingModeLabel: 'cardItem.shippingModeLabel',
      noCostLabel: 'cardItem.noCostLabel',
      alertVoucherCuttingTitle: '{{cardsLength}} e-cartes cadeau cumulables',
      alertVoucherCuttingDescription:
        'Le montant total de {{amount}} a été divisé en {{cardsLength}} e-cartes cadeau',
      alertVoucherCuttingCta: 'cardItem.alertVoucherCuttingCta',
      alertGrantNotApplicableTitle: '😔 La prise en charge n’est pas applicable',
      alertGrantNotApplicableDescription:
        'Le compte de votre CSE doit être approvisionné pour finaliser cette commande. Pour plus d’informations contactez votre CSE.',
      freeFees: 'cardItem.freeFees',
      whyFees: 'cardItem.whyFees',
      serviceFees: {
        title: 'cardItem.serviceFees.title',
        bottomModal: {
          title: 'cardItem.serviceFees.bottomModal.title',
          description: 'cardItem.serviceFees.bottomModal.description',
          labelCTA: 'cardItem.serviceFees.bottomModal.labelCTA',
        },
        maxiModal: {
          title: 'cardItem.serviceFees.maxiModal.title',
          titleDescription: 'cardItem.serviceFees.maxiModal.titleDescription',
          description: 'cardItem.serviceFees.maxiModal.description',
        },
      },
      shippingFees: {
        title: 'Frais de livraison',
        bottomModal: {
          title: 'cardItem.shippingFees.bottomModal.title',
          description: 'Votre organisation prend en charge les frais de livraison.',
        },
        maxiModal: {
          title: 'cardItem.shippingFees.maxiModal.title',
          titleDescription: 'cardItem.shippingFees.maxiModal.titleDescription',
          description: 'cardItem.shippingFees.maxiModal.description',
        },
        shippingMode: {
          ACKNOWLEDGED: 'cardItem.shippingFees.shippingMode.ACKNOWLEDGED',
          REGISTERED: 'cardItem.shippingFees.shippingMode.REGISTERED',
          NORMAL_LETTER: '(Lettre verte)',
          NORMAL_LETTER_FOR_MULTI: 'cardItem.shippingFees.shippingMode.NORMAL_LETTER_FOR_MULTI',
          TRACKED: 'cardItem.shippingFees.shippingMode.TRACKED',
        },
      },
    },
  },

  shippingScreen: {
    title: 'Adresse de livraison',
    descriptions: 'descriptions',
    formLabelCardMulti: 'Carte multi-enseignes : {{amount}}',
    save: 'save',
    next: 'next',
    back: 'back',
  },

  purchaseErrorScreen: {
    generic: {
      title: 'Problème technique',
      temp_boldContent:
        "Merci de vérifier que vous avez bien reçu l'e-mail de confirmation de votre transaction.",
      content: 'generic.content',
      returnButton: 'generic.returnButton',
    },
    payment: {
      title: 'payment.title',
      temp_boldContent: 'payment.temp_boldContent',
      content: 'payment.content',
      returnButton: 'payment.returnButton',
    },
    asyncPayment: {
      title: 'asyncPayment.title',
      temp_boldContent: 'asyncPayment.temp_boldContent',
      content: 'asyncPayment.content',
      returnButton: 'asyncPayment.returnButton',
    },
    purchaseInProgress: {
      title: 'Vous avez une commande en cours',
      content: 'purchaseInProgress.content',
      returnButton: 'purchaseInProgress.returnButton',
    },
    doubleBag: {
      title: 'Cette commande a déjà été effectuée',
      content: 'doubleBag.content',
      returnButton: 'Voir mes commandes',
    },
    fundUnavailable: {
      title: "Le montant choisi n'est pas disponible.",
      content:
        "Le compte de votre CSE doit être approvisionné pour finaliser votre commande. Veuillez contacter l'administrateur de votre compte.",
      returnButton: 'fundUnavailable.returnButton',
    },
  },

  purchaseErrorSnackbar: { title: 'La commande n’a pas pu aboutir.', CTALabel: 'En savoir plus' },

  purchaseConfirmationScreen: {
    title: 'Un dernier rappel avant de finaliser',
    content:
      'En finalisant votre achat, vous confirmez avoir lu et accepté les conditions de l’enseigne et nos ',
    pressableContent: 'CGU',
    confirmCTA: 'confirmCTA',
    cancelCTA: 'cancelCTA',
    purchaseSuccess: 'purchaseSuccess',
    purchaseSuccessDescription: 'purchaseSuccessDescription',
    purchasePending: 'purchasePending',
    purchasePendingSecondary: 'Merci de patienter...',
    purchasePendingSecondary1: 'purchasePendingSecondary1',
    purchasePendingSecondary2: 'purchasePendingSecondary2',
    purchasePendingSecondary3: 'purchasePendingSecondary3',
    snackbarMessageSuccess: 'Votre commande a été effectuée avec succès !',
    overtimeTitle: 'overtimeTitle',
    overtimeDescription:
      'La commande va s’effectuer en arrière-plan. \nUne notification sera envoyée dès qu’elle sera prête, ainsi vous pouvez continuer à utiliser l’application Tivra !',
    overtimeCTA: 'overtimeCTA',
  },

  creditCardScreen: {
    headerTitle: 'Paiement 100% sécurisé',
    title: 'Payer en carte bancaire',
    bankingCardLabel: 'bankingCardLabel',
    expireLabel: 'Expire le {{month}}/{{year}}',
    addBankingCard: 'addBankingCard',
    scanCTA: 'scanCTA',
    saveCard: 'Enregistrer ma carte pour mes futures commandes',
    payCTA: 'payCTA',
    deleteCardModalTitle: 'Êtes-vous sûr de supprimer cette carte bancaire ?',
    deleteCardModalDescription: 'deleteCardModalDescription',
    confirmDeleteCTA: 'confirmDeleteCTA',
    cancelCTA: 'cancelCTA',
    deleteSuccess: 'deleteSuccess',
    deleteError: 'Une erreur s’est produite. Veuillez réessayer ultérieurement.',
  },
};
