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
    tabActive: 'Available',
    tabArchive: 'Archived',
    tabExpire: 'Expired',
    description: 'description',
    emptyDescriptionText: 'emptyDescriptionText',
    emptyArchivedDescriptionText: 'emptyArchivedDescriptionText',
    emptyExpiredDescriptionText: 'emptyExpiredDescriptionText',
    emptyDescriptionButton: 'emptyDescriptionButton',
    voucher: {
      manualConsumptionIsExpiredSuccess: 'Order archived.',
      manualConsumptionNotExpiredSuccess: 'Unarchived order',
      consumptionError: 'An error has occurred. Please try again later.',
      purchaseDate: 'voucher.purchaseDate',
      share: 'voucher.share',
      shareDescription: 'voucher.shareDescription',
      archive: 'voucher.archive',
      unarchive: 'voucher.unarchive',
      archiveDescription: 'voucher.archiveDescription',
      physicalCardLabel: 'Physical map',
      defaultLabelForShopLabel: 'voucher.defaultLabelForShopLabel',
      newLabel: 'voucher.newLabel',
      expirationDate: 'Expires on: ',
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
      shippingCancelled: 'Shipment cancelled',
      SnackbarMessageError: 'An error has occurred. Please try again later.',
      purchaseInProgress: 'Currently being finalized...',
      shareSubject: 'Someone has a gift for you',
      shareMessage: "Good news, I'm sharing an e-gift card with you {{shop}} of {{amount}} ! 🎉",
      sharePDFAndWebCodeMessage:
        'To be used in store with the PDF or on the internet with the following codes: \n- Code number: {{primary}} \n- Security code: {{secondary}}',
      sharePDFAndWebCodeMessagePrimary: 'voucher.sharePDFAndWebCodeMessagePrimary',
      shareWebCodeMessage: 'voucher.shareWebCodeMessage',
      shareWebCodeMessagePrimary:
        'To use on the internet with the following code: \n- Code number: {{primary}}',
      shareLinkCodeMessage: 'Follow this link: {{url}}',
      shareHelpMessage: '💡️ Check this page to use it correctly on the internet {{url}}',
    },
  },

  wallet: {
    title: 'title',
    balanceSharing: {
      title: 'balanceSharing.title',
      descriptionText: 'balanceSharing.descriptionText',
    },
    giftCardsAndTickets: {
      title: 'My orders',
      descriptionText: 'giftCardsAndTickets.descriptionText',
    },
    LunchCard: { title: 'LunchCard.title', descriptionText: 'LunchCard.descriptionText' },
  },

  archiveFeatureHighlightModal: {
    title: 'Remember to archive!',
    description: 'description',
    descriptionMedium: ' Slide the command to the left to archive it.',
    ctaLabel: 'ctaLabel',
  },

  partnershipPurchasesLinkCard: {
    title: 'title',
    description: 'Find these orders exclusively on our Tivra ticket office by France Billet',
  },
};
