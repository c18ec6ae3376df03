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
    headerTitle: 'Requests',
    headingDescription: 'Based on your profile, here are all the benefits you can request',
    incompletePerkTitle: 'Complete your profile',
    incompletePerkDescription: 'Missing information to display all your benefits 🤔',
    inValidationPerkTitle: 'Profile being validated',
    inValidationPerkDescription: 'Once validated, your benefits will be displayed below ✨',
    completePerkTitle: 'completePerkTitle',
    completePerkDescription: 'completePerkDescription',
    askForSubventionTitle: 'Ask for your benefits',
    emptyState: {
      description:
        'Your profile does not currently make you eligible for any benefits. Edit your profile if it has changed or contact your administrator.',
      isNotEligibleDescription:
        'Your benefits will appear here once your administrator has configured them.',
      labelCTA: 'Edit my profile',
    },
    request: {
      firstTitle: 'Follow your requests',
      secondTitle: 'Your requests',
      emptyRequestDescription: 'No pending requests',
      oneRequestOnHoldDescription: '1 request pending',
      manyRequestOnHoldDescription: 'Multiple requests pending',
    },
    catalog: {
      title: 'Explore the rest of the catalog',
      description: 'catalog.description',
      labelCTA: 'See all benefits',
      upto: 'Until',
    },
    mySubventionsCarousel: {
      available: 'Available',
      ticket: '{{quantity}} remaining ticket',
      ticketPlural: '{{quantity}} remaining tickets',
      noLeftAmountStatus: 'Exhausted',
    },
  },

  mySubventionsDetailScreen: {
    descriptionTitle: 'What you need to know about this benefit',
    descriptionModalTitle: 'Description',
    expireDateLabel: 'Expires on {{date}}',
    expireDayLabel: 'In {{value}} day',
    expireDaysLabel: 'In {{value}} days',
    noLeftAmountStatus: 'Exhausted',
    outOfStockStatus: 'Victim of its success',
    soonOutOfStockBadgesText: '{{value}} e-tickets available',
    soonOutOfStockBadgeText: '{{value}} e-ticket available',
    soonOutOfStockBadgeTextForChildren: 'More than {{value}} e-ticket available',
    soonOutOfStockBadgesTextForChildren: 'More than {{value}} e-tickets available',
    outOfStock: 'Out of stock',
    addRibCta: 'Add a RIB',
    profileNotFilled: 'Profile not completed',
    ribNotFilled: 'Your RIB is required to request a refund.',
    noLeftAmountDescription: 'You have used this benefit in full.',
    outOfStockDescription: 'Contact your administrator for more information.',
    labelCTA: 'New request',
    cardTitle: {
      giftHome: '{{value}} remaining',
      giftChild: '{{value}} eligible child',
      giftChildren: '{{value}} eligible children',
      other: 'Available',
      otherExhausted: 'Exhausted',
      ticketsQuantityText: '{{value}} e-ticket',
      ticketsQuantitiesText: '{{value}} e-tickets',
    },
    status: {
      rejected: 'Refused',
      canceled: 'Cancelled',
      validated: 'Validated',
      processed: 'Processed',
      pendingRefund: 'Pending',
    },
    pastRequests: 'Your past requests',
    pastRequestWithoutAmount: 'Your request',
    pastRequestTicketQuantity: '{{value}} e-ticket',
    pastRequestTicketQuantities: '{{value}} e-tickets',
    statusAndDate: '<1>{{status}} <2>{{date}}</2></1>',
    modal: {
      title: 'Only one request possible',
      description:
        'For this benefit, only one request can be made. Please remember to verify all your information before submitting your request.',
      labelCTA: 'Continue',
    },
    successModal: {
      titleWithValidation: "Your request has been sent! What's next?",
      titleWithoutValidation: "Your request has been validated! What's next?",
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
      labelCTA: 'Got it',
    },
    errorModal: {
      title: 'Your request was not successful.',
      titleStripe: 'Failure to pay',
      description:
        "<1>A problem occurred while sending your request. Don't panic, your balance has remained intact, feel free to try again later.</1>",
      descriptionStripe:
        "<1>A problem occurred during your payment. Don't panic, <2>you have not been charged</2> and your balance has remained intact. Please feel free to verify your banking information or try again later.</1>",
      labelCTA: 'Close',
    },
    childrenModal: { title: 'Who will benefit from this request?' },
    detailInformationPattern: '<1>{{firstLabel}} <2>{{secondLabel}}</2></1>',
    reimbursementDetailInformation: {
      informationPercentageText: '{{percentage}}% refunded up to the limit of {{amount}}',
      childLabel: '💖 {{firstname}} -',
      leftAmountLabel: 'remaining',
      labelAvailable: 'Available',
      empty: 'Exhausted',
    },
    ancvDetailInformation: { informationPercentageText: '{{percentage}}% supported' },
    ticketingDetailInformation: {
      informationPercentageText: '{{amount}} by e-ticket, {{percentage}} % supported ',
      informationAdvantageInCharge: '{{percentage}}% supported ',
      leftAmountLabel: 'ticketingDetailInformation.leftAmountLabel',
      labelAvailable: 'Available',
    },
  },

  mySubventionCatalogListScreen: {
    headerTitle: 'Catalog of benefits',
    description:
      'You can view all benefits even if you are not eligible for them. If your information has changed, remember to update your profile.',
  },

  myIneligibleGrantDetailsScreen: {
    headerTitle: 'Welcome gift',
    badgeTitle: 'badgeTitle',
    profileInEligibleTitle: 'Not eligible',
    descriptionOfInEligible:
      'At the moment, your profile does not allow you to access this benefit.',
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
    bannerTitle: 'Benefits just for you',
    bannerDescription: 'bannerDescription',
    completeProfileTitle: 'Complete your profile',
    completeProfileDescription: 'completeProfileDescription',
    redeemSubventionsTitle: 'Ask for your benefits',
    redeemSubventionsDescription: 'redeemSubventionsDescription',
    enjoyTitle: 'And now, enjoy',
    enjoyDescription: 'enjoyDescription',
    issueSubventionTitle: 'Your benefits are not showing?',
    issueSubventionDescription1_bold: 'Your profile is incomplete.',
    issueSubventionDescription1: 'issueSubventionDescription1',
    issueSubventionDescription2_bold:
      'Your profile does not currently make you eligible for any benefits.',
    issueSubventionDescription2:
      'Edit your profile if it has changed or contact your administrator.',
    surveyTitle: 'Did you find this article helpful?',
    surveyYes: 'Yes 👍',
    surveyNo: 'No 👎',
    surveySnackBar: 'Your feedback has been taken into account.',
    completePerkDescription: 'completePerkDescription',
    askForSubventionTitle: 'askForSubventionTitle',
    emptyState: { description: 'emptyState.description', labelCTA: 'emptyState.labelCTA' },
  },
};
