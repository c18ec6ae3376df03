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
    tab: 'Requests',
    headerTitle: 'headerTitle',
    headingDescription: 'headingDescription',
    incompletePerkTitle: 'incompletePerkTitle',
    incompletePerkDescription: 'incompletePerkDescription',
    inValidationPerkTitle: 'Profile being validated',
    inValidationPerkDescription: 'inValidationPerkDescription',
    completePerkTitle: 'completePerkTitle',
    completePerkDescription: 'completePerkDescription',
    askForSubventionTitle: 'askForSubventionTitle',
    emptyState: {
      description: 'emptyState.description',
      isNotEligibleDescription:
        'Your benefits will appear here once your administrator has configured them.',
      labelCTA: 'emptyState.labelCTA',
    },
    request: {
      firstTitle: 'request.firstTitle',
      secondTitle: 'request.secondTitle',
      emptyRequestDescription: 'No pending requests',
      oneRequestOnHoldDescription: '1 request pending',
      manyRequestOnHoldDescription: 'Multiple requests pending',
    },
    catalog: {
      title: 'catalog.title',
      description: 'catalog.description',
      labelCTA: 'catalog.labelCTA',
      upto: 'Until',
    },
    mySubventionsCarousel: {
      available: 'mySubventionsCarousel.available',
      ticket: '{{quantity}} remaining ticket',
      ticketPlural: '{{quantity}} remaining tickets',
      noLeftAmountStatus: 'mySubventionsCarousel.noLeftAmountStatus',
    },
  },

  mySubventionsDetailScreen: {
    descriptionTitle: 'descriptionTitle',
    descriptionModalTitle: 'descriptionModalTitle',
    expireDateLabel: 'Expires on {{date}}',
    expireDayLabel: 'In {{value}} day',
    expireDaysLabel: 'In {{value}} days',
    noLeftAmountStatus: 'noLeftAmountStatus',
    outOfStockStatus: 'Victim of its success',
    soonOutOfStockBadgesText: '{{value}} e-tickets available',
    soonOutOfStockBadgeText: '{{value}} e-ticket available',
    soonOutOfStockBadgeTextForChildren: 'More than {{value}} e-ticket available',
    soonOutOfStockBadgesTextForChildren: 'soonOutOfStockBadgesTextForChildren',
    outOfStock: 'outOfStock',
    addRibCta: 'addRibCta',
    profileNotFilled: 'profileNotFilled',
    ribNotFilled: 'ribNotFilled',
    noLeftAmountDescription: 'noLeftAmountDescription',
    outOfStockDescription: 'outOfStockDescription',
    labelCTA: 'labelCTA',
    cardTitle: {
      giftHome: '{{value}} remaining',
      giftChild: '{{value}} eligible child',
      giftChildren: '{{value}} eligible children',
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
        '<1>Your administrator will now verify your request. You will be notified when it is validated. Your gift kitty will be credited <2>in a second time</2> .</1>',
      descriptionGiftAndCultureWithoutValidation:
        '<1>Your gift kitty will be credited <2>at a later date</2> . You will be notified when you can spend them at our partner brands.</1>',
      descriptionReimbursement:
        '<1>Your administrator will now verify your request. You will be notified when it is validated. The refund will be made <2>in a second time.</2></1>',
      descriptionTicketing: 'successModal.descriptionTicketing',
      descriptionAncv: 'successModal.descriptionAncv',
      descriptionAncvConnect: 'successModal.descriptionAncvConnect',
      descriptionOtherWithValidation: 'successModal.descriptionOtherWithValidation',
      descriptionOtherWithoutValidation: 'successModal.descriptionOtherWithoutValidation',
      labelCTA: 'successModal.labelCTA',
    },
    errorModal: {
      title: 'Your request was not successful.',
      titleStripe: 'Failure to pay',
      description:
        "<1>A problem occurred while sending your request. Don't panic, your balance has remained intact, feel free to try again later.</1>",
      descriptionStripe:
        "<1>A problem occurred during your payment. Don't panic, <2>you have not been charged</2> and your balance has remained intact. Please feel free to verify your banking information or try again later.</1>",
      labelCTA: 'errorModal.labelCTA',
    },
    childrenModal: { title: 'childrenModal.title' },
    detailInformationPattern: '<1>{{firstLabel}} <2>{{secondLabel}}</2></1>',
    reimbursementDetailInformation: {
      informationPercentageText: '{{percentage}}% refunded up to the limit of {{amount}}',
      childLabel: '💖 {{firstname}} -',
      leftAmountLabel: 'reimbursementDetailInformation.leftAmountLabel',
      labelAvailable: 'reimbursementDetailInformation.labelAvailable',
      empty: 'reimbursementDetailInformation.empty',
    },
    ancvDetailInformation: {
      informationPercentageText: 'ancvDetailInformation.informationPercentageText',
    },
    ticketingDetailInformation: {
      informationPercentageText: '{{amount}} by e-ticket, {{percentage}} % supported ',
      informationAdvantageInCharge: 'ticketingDetailInformation.informationAdvantageInCharge',
      leftAmountLabel: 'ticketingDetailInformation.leftAmountLabel',
      labelAvailable: 'ticketingDetailInformation.labelAvailable',
    },
  },

  mySubventionCatalogListScreen: { headerTitle: 'Catalog of benefits', description: 'description' },

  myIneligibleGrantDetailsScreen: {
    headerTitle: 'Welcome gift',
    badgeTitle: 'badgeTitle',
    profileInEligibleTitle: 'profileInEligibleTitle',
    descriptionOfInEligible: 'descriptionOfInEligible',
    informationText: '<1>ℹ️ <2>{{value}}</2></1>',
    informationUpdateProfileText: 'Update your profile if it has changed',
    whatYouNeedToKnowTitle: 'whatYouNeedToKnowTitle',
    completeMyProfileCta: 'completeMyProfileCta',
  },

  subventionHeaderBadge: {
    GIFT_ENDOWMENT: 'GIFT_ENDOWMENT',
    CULTURE_ENDOWMENT: 'CULTURE_ENDOWMENT',
    REIMBURSEMENT: 'REIMBURSEMENT',
    TICKETING: 'TICKETING',
    EVENT: 'EVENT',
    OTHER: 'Personalized',
    TRAVEL_ENDOWMENT: 'TRAVEL_ENDOWMENT',
    ANCV: { PAPER: 'Paper holiday vouchers', CONNECT: 'Connected holiday vouchers' },
  },

  howItWorksScreen: {
    headerTitle: 'How does it work?',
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
    surveyTitle: 'Did you find this article helpful?',
    surveyYes: 'surveyYes',
    surveyNo: 'surveyNo',
    surveySnackBar: 'Your feedback has been taken into account.',
    completePerkDescription: 'completePerkDescription',
    askForSubventionTitle: 'askForSubventionTitle',
    emptyState: { description: 'emptyState.description', labelCTA: 'emptyState.labelCTA' },
  },
};
