import type { grantTexts as french } from '../fr/grant';
import type { SameTexts } from '../textTypes';

export const grantTexts: SameTexts<typeof french> = {
  mySubventionScreen: {
    tab: 'Aanvragen',
    headerTitle: 'Aanvragen',
    headingDescription: 'Op basis van je profiel kun je deze voordelen aanvragen',
    incompletePerkTitle: 'Vul je profiel aan',
    incompletePerkDescription: 'Er ontbreken gegevens om al je voordelen te tonen 🤔',
    inValidationPerkTitle: 'Profiel wordt gecontroleerd',
    inValidationPerkDescription: 'Na goedkeuring verschijnen je voordelen hieronder ✨',
    completePerkTitle: 'Profiel gecontroleerd',
    completePerkDescription: 'Al je voordelen staan hieronder',
    askForSubventionTitle: 'Vraag je voordelen aan',
    emptyState: {
      description:
        'Met je huidige profiel kom je voor geen enkel voordeel in aanmerking. Pas je profiel aan als het is veranderd of neem contact op met je beheerder.',
      isNotEligibleDescription:
        'Je voordelen verschijnen hier zodra je beheerder ze heeft ingesteld.',
      labelCTA: 'Mijn profiel wijzigen',
    },
    request: {
      firstTitle: 'Volg je aanvragen',
      secondTitle: 'Je aanvragen',
      emptyRequestDescription: 'Geen lopende aanvragen',
      oneRequestOnHoldDescription: '1 lopende aanvraag',
      manyRequestOnHoldDescription: 'Meerdere lopende aanvragen',
    },
    catalog: {
      title: 'Ontdek de rest van de catalogus',
      description: 'Alle voordelen van je organisatie',
      labelCTA: 'Alle voordelen bekijken',
      upto: 'Tot',
    },
    mySubventionsCarousel: {
      available: 'Beschikbaar',
      ticket: 'Nog {{quantity}} ticket',
      ticketPlural: 'Nog {{quantity}} tickets',
      noLeftAmountStatus: 'Op',
    },
  },

  mySubventionsDetailScreen: {
    descriptionTitle: 'Wat je over dit voordeel moet weten',
    descriptionModalTitle: 'Beschrijving',
    expireDateLabel: 'Vervalt op {{date}}',
    expireDayLabel: 'Over {{value}} dag',
    expireDaysLabel: 'Over {{value}} dagen',
    noLeftAmountStatus: 'Op',
    outOfStockStatus: 'Uitverkocht',
    soonOutOfStockBadgesText: '{{value}} e-tickets beschikbaar',
    soonOutOfStockBadgeText: '{{value}} e-ticket beschikbaar',
    soonOutOfStockBadgeTextForChildren: 'Nog maar {{value}} e-ticket beschikbaar',
    soonOutOfStockBadgesTextForChildren: 'Nog maar {{value}} e-tickets beschikbaar',
    outOfStock: 'Uitverkocht',
    addRibCta: 'Bankgegevens toevoegen',
    bankDetailsUnread: 'Je bankgegevens konden niet worden gelezen.',
    profileNotFilled: 'Profiel niet ingevuld',
    ribNotFilled: 'We hebben je bankgegevens nodig voor een terugbetaling.',
    noLeftAmountDescription: 'Je hebt dit voordeel volledig gebruikt.',
    outOfStockDescription: 'Neem voor meer informatie contact op met je beheerder.',
    labelCTA: 'Nieuwe aanvraag',
    cardTitle: {
      giftHome: 'Nog {{value}}',
      giftChild: '{{value}} kind komt in aanmerking',
      giftChildren: '{{value}} kinderen komen in aanmerking',
      other: 'Beschikbaar',
      otherExhausted: 'Op',
      ticketsQuantityText: '{{value}} e-ticket',
      ticketsQuantitiesText: '{{value}} e-tickets',
    },
    status: {
      rejected: 'Geweigerd',
      canceled: 'Geannuleerd',
      validated: 'Goedgekeurd',
      processed: 'Verwerkt',
      pendingRefund: 'In afwachting',
    },
    pastRequests: 'Je eerdere aanvragen',
    pastRequestWithoutAmount: 'Je aanvraag',
    pastRequestTicketQuantity: '{{value}} e-ticket',
    pastRequestTicketQuantities: '{{value}} e-tickets',
    statusAndDate: '<1>{{status}} <2>{{date}}</2></1>',
    modal: {
      title: 'Maar één aanvraag mogelijk',
      description:
        'Dit voordeel kun je maar één keer aanvragen. Controleer al je gegevens goed voordat je je aanvraag verstuurt.',
      labelCTA: 'Doorgaan',
    },
    successModal: {
      titleWithValidation: 'Je aanvraag is verstuurd! En nu?',
      titleWithoutValidation: 'Je aanvraag is goedgekeurd! En nu?',
      descriptionGiftAndCultureWithValidation:
        '<1>Je beheerder controleert nu je aanvraag. Je krijgt een melding zodra die is goedgekeurd. Je cadeaubudget wordt <2>op een later moment</2> aangevuld.</1>',
      descriptionGiftAndCultureWithoutValidation:
        '<1>Je cadeaubudget wordt <2>op een later moment</2> aangevuld. Je krijgt een melding zodra je het bij onze partnerwinkels kunt besteden.</1>',
      descriptionReimbursement:
        '<1>Je beheerder controleert nu je aanvraag. Je krijgt een melding zodra die is goedgekeurd. De terugbetaling volgt <2>op een later moment.</2></1>',
      descriptionTicketing:
        '<1>Je krijgt je e-tickets <2>op een later moment</2>. Je beheerder neemt contact met je op om uit te leggen wat je moet doen.</1>',
      descriptionAncv:
        '<1>Je vakantiecheques worden <2>op een later moment</2> verstuurd. Je ontvangt ze op het adres dat je hebt opgegeven.</1>',
      descriptionAncvCollected:
        '<1>Je vakantiecheques worden <2>op een later moment</2> geleverd. Je beheerder laat je weten waar je ze kunt ophalen.</1>',
      descriptionAncvConnect:
        '<1>Je Connect-vakantiecheques worden <2>op een later moment</2> bijgeschreven. Je vindt ze in de app van ANCV.</1>',
      descriptionOtherWithValidation:
        '<1>Je beheerder controleert nu je aanvraag. Je krijgt een melding zodra die is goedgekeurd.</1>',
      descriptionOtherWithoutValidation:
        '<1>Je beheerder neemt contact met je op om uit te leggen wat je moet doen.</1>',
      labelCTA: 'Begrepen',
    },
    errorModal: {
      title: 'Je aanvraag is niet gelukt',
      titleStripe: 'Betaling mislukt',
      description:
        '<1>Er ging iets mis bij het versturen van je aanvraag. Geen paniek, je saldo is niet veranderd. Probeer het later gerust opnieuw.</1>',
      descriptionStripe:
        '<1>Er ging iets mis bij je betaling. Geen paniek, <2>er is niets afgeschreven</2> en je saldo is niet veranderd. Controleer je bankgegevens of probeer het later opnieuw.</1>',
      labelCTA: 'Sluiten',
    },
    childrenModal: { title: 'Voor wie is deze aanvraag?' },
    detailInformationPattern: '<1>{{firstLabel}} <2>{{secondLabel}}</2></1>',
    reimbursementDetailInformation: {
      informationPercentageText: '{{percentage}}% terugbetaald tot {{amount}}',
      childLabel: '💖 {{firstname}} -',
      leftAmountLabel: 'over',
      labelAvailable: 'Beschikbaar',
      empty: 'Op',
    },
    ancvDetailInformation: { informationPercentageText: '{{percentage}}% vergoed' },
    ticketingDetailInformation: {
      informationPercentageText: '{{amount}} per e-ticket, {{percentage}}% vergoed ',
      informationAdvantageInCharge: '{{percentage}}% vergoed ',
      leftAmountLabel: 'e-tickets over',
      labelAvailable: 'Beschikbaar',
    },
  },

  mySubventionCatalogListScreen: {
    headerTitle: 'Catalogus met voordelen',
    description:
      'Je kunt alle voordelen bekijken, ook als je er niet voor in aanmerking komt. Zijn je gegevens veranderd? Werk dan je profiel bij.',
  },

  myIneligibleGrantDetailsScreen: {
    headerTitle: 'Welkomstcadeau',
    badgeTitle: 'Niet beschikbaar voor jou',
    profileInEligibleTitle: 'Komt niet in aanmerking',
    descriptionOfInEligible: 'Met je huidige profiel heb je geen toegang tot dit voordeel.',
    informationText: '<1>ℹ️ <2>{{value}}</2></1>',
    informationUpdateProfileText: 'Werk je profiel bij als het is veranderd',
    whatYouNeedToKnowTitle: 'Wat je moet weten',
    completeMyProfileCta: 'Mijn profiel aanvullen',
  },

  subventionHeaderBadge: {
    GIFT_ENDOWMENT: 'Cadeaubudget',
    CULTURE_ENDOWMENT: 'Cultuurbudget',
    REIMBURSEMENT: 'Terugbetaling',
    TICKETING: 'Tickets',
    EVENT: 'Evenement',
    OTHER: 'Op maat',
    TRAVEL_ENDOWMENT: 'Reisbudget',
    ANCV: { PAPER: 'Papieren vakantiecheques', CONNECT: 'Digitale vakantiecheques' },
  },

  howItWorksScreen: {
    headerTitle: 'Hoe werkt het?',
    bannerTitle: 'Voordelen speciaal voor jou',
    bannerDescription: 'Hieronder leggen we alles uit 👇',
    completeProfileTitle: '👤 Vul je profiel aan',
    completeProfileDescription:
      'Vul de gegevens in waar je beheerder om vraagt en ontdek welke voordelen er voor jou zijn.',
    redeemSubventionsTitle: '🎁 Vraag je voordelen aan',
    redeemSubventionsDescription:
      'Zodra je profiel is gecontroleerd, kies je je voordelen en vraag je ze in een paar stappen aan.',
    enjoyTitle: '🎉 En nu genieten',
    enjoyDescription:
      'Je krijgt je voordeel zodra je beheerder je aanvraag heeft goedgekeurd en verwerkt.',
    issueSubventionTitle: '🤔 Zie je je voordelen niet?',
    issueSubventionDescription1_bold: 'Je profiel is niet volledig.',
    issueSubventionDescription1: 'Volg de stappen hierboven om het aan te vullen.',
    issueSubventionDescription2_bold:
      'Met je huidige profiel kom je voor geen enkel voordeel in aanmerking.',
    issueSubventionDescription2:
      'Pas je profiel aan als het is veranderd of neem contact op met je beheerder.',
    surveyTitle: 'Vond je dit artikel nuttig?',
    surveyYes: 'Ja 👍',
    surveyNo: 'Nee 👎',
    surveySnackBar: 'Bedankt, we hebben je feedback ontvangen.',
    completePerkDescription: 'Al je voordelen worden getoond',
    askForSubventionTitle: 'Vraag je voordelen aan',
    emptyState: {
      description: 'Er zijn op dit moment geen voordelen beschikbaar.',
      labelCTA: 'Mijn profiel wijzigen',
    },
  },
};
