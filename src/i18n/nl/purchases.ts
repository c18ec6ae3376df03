import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const purchasesTexts: SameTexts<
  Pick<
    typeof fr,
    'purchases' | 'wallet' | 'archiveFeatureHighlightModal' | 'partnershipPurchasesLinkCard'
  >
> = {
  purchases: {
    title: 'title',
    tabActive: 'Disponibles',
    tabArchive: 'Archivées',
    tabExpire: 'Expirées',
    description: 'description',
    emptyDescriptionText: 'emptyDescriptionText',
    emptyArchivedDescriptionText: 'emptyArchivedDescriptionText',
    emptyExpiredDescriptionText: 'emptyExpiredDescriptionText',
    emptyDescriptionButton: 'emptyDescriptionButton',
    voucher: {
      manualConsumptionIsExpiredSuccess: 'Commande archivée.',
      manualConsumptionNotExpiredSuccess: 'Commande désarchivée',
      consumptionError: 'Une erreur est survenue. Réessayez plus tard.',
      purchaseDate: 'voucher.purchaseDate',
      share: 'voucher.share',
      shareDescription: 'voucher.shareDescription',
      archive: 'voucher.archive',
      unarchive: 'voucher.unarchive',
      archiveDescription: 'voucher.archiveDescription',
      physicalCardLabel: 'Carte physique',
      defaultLabelForShopLabel: 'voucher.defaultLabelForShopLabel',
      newLabel: 'voucher.newLabel',
      expirationDate: 'Expire le : ',
      expired: 'voucher.expired',
      cancelled: 'voucher.cancelled',
      opposed: 'voucher.opposed',
      shopLabelCTA: 'voucher.shopLabelCTA',
      internetLabelCTA: 'voucher.internetLabelCTA',
      viewBalanceLabelLink: 'voucher.viewBalanceLabelLink',
      howToUseLabelLink: 'voucher.howToUseLabelLink',
      howToUseMultiLabelLink: 'voucher.howToUseMultiLabelLink',
      editPhoneNumber: 'voucher.editPhoneNumber',
      cancelMultiLabelCTA: 'voucher.cancelMultiLabelCTA',
      activateMultiLabelCTA: 'voucher.activateMultiLabelCTA',
      detailsMultiLabelCTA: 'voucher.detailsMultiLabelCTA',
      inProgress: 'voucher.inProgress',
      isShipped: 'voucher.isShipped',
      isActive: 'voucher.isActive',
      emptyBalance: 'voucher.emptyBalance',
      isNew: 'voucher.isNew',
      isExpiredSoon: 'voucher.isExpiredSoon',
      archived: 'voucher.archived',
      oppositionCTA: 'voucher.oppositionCTA',
      shippingCancelled: 'Envoi annulé',
      SnackbarMessageError: 'Une erreur s’est produite. Veuillez réessayer ultérieurement.',
      purchaseInProgress: 'En cours de finalisation...',
      shareSubject: "Quelqu'un a un cadeau pour vous",
      shareMessage: 'Bonne nouvelle, je te partage une e-carte cadeau {{shop}} de {{amount}} ! 🎉',
      sharePDFAndWebCodeMessage:
        'A utiliser en boutique avec le PDF ou sur internet avec les codes suivants : \n- Numéro du code : {{primary}}\n- Code de sécurité : {{secondary}}',
      sharePDFAndWebCodeMessagePrimary: 'voucher.sharePDFAndWebCodeMessagePrimary',
      shareWebCodeMessage: 'voucher.shareWebCodeMessage',
      shareWebCodeMessagePrimary:
        'A utiliser sur internet avec le code suivant : \n- Numéro du code : {{primary}}',
      shareLinkCodeMessage: 'Suivez ce lien : {{url}}',
      shareHelpMessage: '💡️ Consultez cette page pour l’utiliser correctement sur internet {{url}}',
    },
  },

  wallet: {
    title: 'title',
    balanceSharing: {
      title: 'balanceSharing.title',
      descriptionText: 'balanceSharing.descriptionText',
    },
    giftCardsAndTickets: {
      title: 'Mes commandes',
      descriptionText: 'giftCardsAndTickets.descriptionText',
    },
    LunchCard: { title: 'LunchCard.title', descriptionText: 'LunchCard.descriptionText' },
  },

  archiveFeatureHighlightModal: {
    title: 'Pensez à archiver !',
    description: 'description',
    descriptionMedium: ' Glissez la commande vers la gauche pour l’archiver.',
    ctaLabel: 'ctaLabel',
  },

  partnershipPurchasesLinkCard: {
    title: 'title',
    description:
      'Retrouvez ces commandes exclusivement sur notre billetterie Tivra par France Billet',
  },
};
