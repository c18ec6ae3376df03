import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const grantsTexts: SameTexts<
  Pick<
    typeof fr,
    | 'mySubventionScreen'
    | 'mySubventionsDetailScreen'
    | 'mySubventionCatalogListScreen'
    | 'myIneligibleGrantDetailsScreen'
    | 'subventionHeaderBadge'
    | 'howItWorksScreen'
  >
> = {
  mySubventionScreen: {
    tab: 'Demandes',
    headerTitle: 'headerTitle',
    headingDescription: 'headingDescription',
    incompletePerkTitle: 'incompletePerkTitle',
    incompletePerkDescription: 'incompletePerkDescription',
    inValidationPerkTitle: 'Profil en cours de validation',
    inValidationPerkDescription: 'inValidationPerkDescription',
    completePerkTitle: 'completePerkTitle',
    completePerkDescription: 'completePerkDescription',
    askForSubventionTitle: 'askForSubventionTitle',
    emptyState: {
      description: 'emptyState.description',
      isNotEligibleDescription:
        'Vos avantages s’afficheront ici une fois que votre administrateur les aura configurés.',
      labelCTA: 'emptyState.labelCTA',
    },
    request: {
      firstTitle: 'request.firstTitle',
      secondTitle: 'request.secondTitle',
      emptyRequestDescription: 'Aucune demande en attente',
      oneRequestOnHoldDescription: '1 demande en attente',
      manyRequestOnHoldDescription: 'Plusieurs demandes en attente',
    },
    catalog: {
      title: 'catalog.title',
      description: 'catalog.description',
      labelCTA: 'catalog.labelCTA',
      upto: 'Jusqu’à',
    },
    mySubventionsCarousel: {
      available: 'mySubventionsCarousel.available',
      ticket: '{{quantity}} billet restant',
      ticketPlural: '{{quantity}} billets restants',
      noLeftAmountStatus: 'mySubventionsCarousel.noLeftAmountStatus',
    },
  },

  mySubventionsDetailScreen: {
    descriptionTitle: 'descriptionTitle',
    descriptionModalTitle: 'descriptionModalTitle',
    expireDateLabel: 'Expire le {{date}}',
    expireDayLabel: 'Dans {{value}} jour',
    expireDaysLabel: 'Dans {{value}} jours',
    noLeftAmountStatus: 'noLeftAmountStatus',
    outOfStockStatus: 'Victime de son succès',
    soonOutOfStockBadgesText: '{{value}} e-billets disponibles',
    soonOutOfStockBadgeText: '{{value}} e-billet disponible',
    soonOutOfStockBadgeTextForChildren: 'Plus que {{value}} e-billet disponible',
    soonOutOfStockBadgesTextForChildren: 'soonOutOfStockBadgesTextForChildren',
    outOfStock: 'outOfStock',
    addRibCta: 'addRibCta',
    profileNotFilled: 'profileNotFilled',
    ribNotFilled: 'ribNotFilled',
    noLeftAmountDescription: 'noLeftAmountDescription',
    outOfStockDescription: 'outOfStockDescription',
    labelCTA: 'labelCTA',
    cardTitle: {
      giftHome: '{{value}} restant',
      giftChild: '{{value}} enfant éligible',
      giftChildren: '{{value}} enfants éligibles',
      other: 'cardTitle.other',
      otherExhausted: 'cardTitle.otherExhausted',
      ticketsQuantityText: 'cardTitle.ticketsQuantityText',
      ticketsQuantitiesText: 'cardTitle.ticketsQuantitiesText',
    },
    status: {
      rejected: 'status.rejected',
      canceled: 'status.canceled',
      validated: 'status.validated',
      processed: 'status.processed',
      pendingRefund: 'status.pendingRefund',
    },
    pastRequests: 'pastRequests',
    pastRequestWithoutAmount: 'pastRequestWithoutAmount',
    pastRequestTicketQuantity: 'pastRequestTicketQuantity',
    pastRequestTicketQuantities: 'pastRequestTicketQuantities',
    statusAndDate: '<1>{{status}} <2>{{date}}</2></1>',
    modal: { title: 'modal.title', description: 'modal.description', labelCTA: 'modal.labelCTA' },
    successModal: {
      titleWithValidation: 'successModal.titleWithValidation',
      titleWithoutValidation: 'successModal.titleWithoutValidation',
      descriptionGiftAndCultureWithValidation:
        '<1>Votre administrateur va maintenant vérifier votre demande. Vous serez notifié lorsqu’elle sera validée. Votre cagnotte cadeau sera créditée <2>dans un second temps</2>.</1>',
      descriptionGiftAndCultureWithoutValidation:
        '<1>Votre cagnotte cadeau sera créditée <2>dans un second temps</2>. Vous serez notifié lorsque vous pourrez les dépenser chez nos enseignes partenaires.</1>',
      descriptionReimbursement:
        '<1>Votre administrateur va maintenant vérifier votre demande. Vous serez notifié.e lorsqu’elle sera validée. Le remboursement sera effectué <2>dans un second temps.</2></1>',
      descriptionTicketing: 'successModal.descriptionTicketing',
      descriptionAncv: 'successModal.descriptionAncv',
      descriptionAncvConnect: 'successModal.descriptionAncvConnect',
      descriptionOtherWithValidation: 'successModal.descriptionOtherWithValidation',
      descriptionOtherWithoutValidation: 'successModal.descriptionOtherWithoutValidation',
      labelCTA: 'successModal.labelCTA',
    },
    errorModal: {
      title: 'Votre demande n’a pas abouti',
      titleStripe: 'Échec de paiement',
      description:
        '<1>Un problème est survenu lors de l’envoi de votre demande. Pas de panique, votre solde est resté intact, n’hésitez pas à réessayer plus tard.</1>',
      descriptionStripe:
        '<1>Un problème est survenu lors de votre paiement. Pas de panique, <2>vous n’avez pas été débité</2> et votre solde est resté intact. N’hésitez pas à vérifier vos informations bancaire ou à réessayer plus tard.</1>',
      labelCTA: 'errorModal.labelCTA',
    },
    childrenModal: { title: 'childrenModal.title' },
    detailInformationPattern: '<1>{{firstLabel}} <2>{{secondLabel}}</2></1>',
    reimbursementDetailInformation: {
      informationPercentageText: '{{percentage}}% remboursé dans la limite de {{amount}}',
      childLabel: '💖 {{firstname}} -',
      leftAmountLabel: 'reimbursementDetailInformation.leftAmountLabel',
      labelAvailable: 'reimbursementDetailInformation.labelAvailable',
      empty: 'reimbursementDetailInformation.empty',
    },
    ancvDetailInformation: {
      informationPercentageText: 'ancvDetailInformation.informationPercentageText',
    },
    ticketingDetailInformation: {
      informationPercentageText: '{{amount}} par e-billet, {{percentage}}% pris en charge ',
      informationAdvantageInCharge: 'ticketingDetailInformation.informationAdvantageInCharge',
      leftAmountLabel: 'ticketingDetailInformation.leftAmountLabel',
      labelAvailable: 'ticketingDetailInformation.labelAvailable',
    },
  },

  mySubventionCatalogListScreen: {
    headerTitle: 'Catalogue des avantages',
    description: 'description',
  },

  myIneligibleGrantDetailsScreen: {
    headerTitle: 'Cadeau de bienvenue',
    badgeTitle: 'badgeTitle',
    profileInEligibleTitle: 'profileInEligibleTitle',
    descriptionOfInEligible: 'descriptionOfInEligible',
    informationText: '<1>ℹ️ <2>{{value}}</2></1>',
    informationUpdateProfileText: 'Mettez votre profil à jour s’il a évolué',
    whatYouNeedToKnowTitle: 'whatYouNeedToKnowTitle',
    completeMyProfileCta: 'completeMyProfileCta',
  },

  subventionHeaderBadge: {
    GIFT_ENDOWMENT: 'GIFT_ENDOWMENT',
    CULTURE_ENDOWMENT: 'CULTURE_ENDOWMENT',
    REIMBURSEMENT: 'REIMBURSEMENT',
    TICKETING: 'TICKETING',
    EVENT: 'EVENT',
    OTHER: 'Personnalisé',
    TRAVEL_ENDOWMENT: 'TRAVEL_ENDOWMENT',
    ANCV: { PAPER: 'Chèques vacances papier', CONNECT: 'Chèques vacances connect' },
  },

  howItWorksScreen: {
    headerTitle: 'Comment ça marche ?',
    bannerTitle: 'bannerTitle',
    bannerDescription: 'bannerDescription',
    completeProfileTitle: 'completeProfileTitle',
    completeProfileDescription: 'completeProfileDescription',
    redeemSubventionsTitle: 'redeemSubventionsTitle',
    redeemSubventionsDescription: 'redeemSubventionsDescription',
    enjoyTitle: 'enjoyTitle',
    enjoyDescription: 'enjoyDescription',
    issueSubventionTitle: 'issueSubventionTitle',
    issueSubventionDescription1_bold: 'issueSubventionDescription1_bold',
    issueSubventionDescription1: 'issueSubventionDescription1',
    issueSubventionDescription2_bold: 'issueSubventionDescription2_bold',
    issueSubventionDescription2: 'issueSubventionDescription2',
    surveyTitle: 'Avez-vous trouvé cet article utile ?',
    surveyYes: 'surveyYes',
    surveyNo: 'surveyNo',
    surveySnackBar: 'Votre retour a bien été pris en compte.',
    completePerkDescription: 'completePerkDescription',
    askForSubventionTitle: 'askForSubventionTitle',
    emptyState: { description: 'emptyState.description', labelCTA: 'emptyState.labelCTA' },
  },
};
