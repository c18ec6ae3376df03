import type { mealCardTexts as french } from '../fr/mealCard';
import type { SameTexts } from '../textTypes';

const insufficientDailyBalance =
  'Deze betaling is niet gelukt omdat je dagelijkse saldo aan maaltijdcheques te laag is.';
const insufficientTotalBalance =
  'Deze betaling is niet gelukt omdat je totale saldo aan maaltijdcheques te laag is. Activeer de bankaanvulling voor je volgende aankopen.';
const blockedAfterWrongPins =
  'Deze betaling is niet gelukt omdat je drie keer een verkeerde pincode hebt ingevoerd. Voor de veiligheid is je kaart geblokkeerd.';
const wrongCvv =
  'Deze betaling is niet gelukt omdat de ingevoerde CVV niet klopt. Na 3 verkeerde pogingen wordt je kaart geblokkeerd.';

export const mealCardTexts: SameTexts<typeof french> = {
  foodScreen: {
    tab: 'Maaltijdkaart',
    headerTitle: 'Maaltijdkaart',
    balance: 'Daglimiet',
    leftAt: 'Over om {{time}}',
    totalBalance: 'Totaal saldo',
    manageCard: 'Mijn kaart beheren',
    weekendRestricted: 'Niet bruikbaar',
  },

  home: {
    title: 'Hallo {{name}} 👋',
    currentAmount: 'Huidig saldo',
    dailyBalance: 'Daglimiet',
    seeShops: 'Winkels bekijken',
    days: 'dag',
    days_plural: 'dagen',
    months: 'maanden',
    foodPromoteTitle: 'Je maaltijdkaart wacht op je',
    foodPromoteCTA: 'Mijn kaart bekijken',
    expirationDate: 'Vervalt over ',
    distribuablePromoteCTA: 'Mijn budget gebruiken',
    discountPromoteCTA: 'Kortingen bekijken',
    discountPromoteContentDefault: 'Tot -{{ratio}}% bij je favoriete winkels!',
    discountPromoteContentMovie: 'Tot -{{ratio}}% op je bioscooptickets!',
    discountPromoteContentPark: 'Tot -{{ratio}}% op je parktickets!',
    discountPromoteContentTickets: 'Tot -{{ratio}}% op je tickets!',
    recommendedCultureTicketShopsTitle: 'Zin in cultuur?',
    recommendedDiscountShopsTitle: 'De kortingen van nu',
    recommendedParkTicketShopsTitle: 'Op naar de parken',
    recommendedMovieTicketShopsTitle: 'Filmpje pakken?',
    recommendedDefaultShopsTitle: 'Speciaal voor jou',
    buyAgainTitle: 'Opnieuw bestellen',
    seeAllRecommendedShopsButton: 'Alle winkels bekijken',
    areYouInShopSectionTitle: 'Bij jou in de buurt',
    areYouInShopTitle: 'Ben je in een winkel?',
    areYouInShopDescription: 'Maak je e-cadeaukaart en betaal er meteen mee.',
    noAmount: 'Geen bedrag om te besteden',
    foodSpendingGauge: {
      title: 'Je uitgaven van vandaag',
      description: 'Wat je vandaag nog kunt besteden',
    },
    foodTransaction: {
      label: 'Mijn laatste transacties',
      emptyLabel: 'Je hebt geen transacties.',
      seeAllTransactionsButton: 'Alle transacties bekijken',
    },
    gestionNotice: { title: 'Vraag je voordelen aan', description: 'Ontdek waar je recht op hebt' },
  },

  foodCard: {
    showPin: 'Pincode tonen',
    lockCard: 'Mijn kaart vergrendelen',
    unlockCard: 'Mijn kaart ontgrendelen',
    opposeCard: 'Mijn kaart blokkeren',
    contactlessPayment: 'Contactloos betalen',
    addGpay: 'Toevoegen aan Google Wallet',
    addApay: 'Toevoegen aan Apple Wallet',
    topup: 'Bankaanvulling',
    snackbarMessageError: 'Er is een technische fout opgetreden, probeer het later opnieuw',
    paymentOptions: 'Betaalopties',
  },

  foodCardNotice: {
    cardExpirationApproachingTitle: 'Je kaart vervalt binnenkort',
    cardExpirationApproachingShortTitle: 'Je kaart vervalt bijna',
    cardExpirationApproachingDescription: 'Bestel een nieuwe kaart',
    cardExpirationTitle: 'Je kaart is vervallen️',
    cardExpirationDescription: 'Bestel een nieuwe kaart',
    cardIsBeingPreparedTitle: 'Je kaart wordt klaargemaakt! ',
    cardIsBeingPreparedDescription: 'De kaart komt binnen 3 tot 7 werkdagen met de post.',
  },

  blockedFoodCardBanner: {
    title: 'Je kaart is geblokkeerd',
    description: 'Deblokkeer je kaart in een paar stappen',
    ctaLabel: 'Mijn kaart deblokkeren',
    sidModalTitle: 'Deblokkeer je kaart 👇🏻',
    sidModalDescription:
      'Je kaart is geblokkeerd omdat je drie keer een verkeerde pincode hebt ingevoerd.\n\n Geen paniek, deblokkeren kan in drie stappen 😉',
    sidModalCta: 'Beginnen',
  },

  unblockedFoodCardBanner: {
    title: 'Ga naar de geldautomaat',
    description: 'Voer je pincode in bij de geldautomaat om het deblokkeren af te ronden',
    ctaLabel: 'Deblokkeren afronden',
    sidModalTitle: 'Deblokkeer je kaart',
    sidModalDescription: 'Weet je zeker dat je het deblokkeren van je kaart hebt afgerond?',
    sidModalCta: 'Ja, klaar',
    sidModalCtaCancel: 'Annuleren',
  },

  unlockMyFoodCardSteps: {
    stepTitle: 'Hoe deblokkeer je je kaart?',
    step1Title: 'Ga naar een geldautomaat naar keuze',
    step1Description:
      'Om je kaart te deblokkeren moet de chip opnieuw worden gesynchroniseerd. Doe daarvoor alsof je geld opneemt bij een automaat.',
    step2Title: 'Voer je pincode in',
    step2Description:
      'Voer je pincode in en ga door tot je de melding ziet dat geld opnemen niet mogelijk is.',
    step3Title: 'Je kaart is dan gedeblokkeerd',
    step3Description: 'Daarna is je Tivra-maaltijdkaart gedeblokkeerd en weer klaar voor gebruik.',
    ctaNext: 'Volgende',
    ctaSubmit: 'Begrepen',
    unlockMessageSuccess: 'Je kaart is gedeblokkeerd',
    unlockMessageError: 'Er is een fout opgetreden. Probeer het later opnieuw.',
  },

  foodTransactionScreen: {
    title: 'Transacties',
    topupAmountLabel: '{{value}} met bankkaart',
  },

  foodCardScreen: {
    title: 'Kaart',
    labels: {
      active: 'Actief',
      inactive: 'Niet actief',
      ordered: 'Besteld',
      notOrdered: 'Niet besteld',
      locked: 'Vergrendeld',
      blocked: 'Geblokkeerd',
      expired: 'Vervallen',
      lost: 'Verloren',
      stolen: 'Gestolen',
      renew: 'Te vernieuwen',
      notReceived: 'Niet ontvangen',
    },
    cardExpiration: 'VERVALT \nEIND',
    descriptions: {
      ordered: 'Je kaart is besteld en komt zo snel mogelijk naar je toe!',
      notOrdered:
        'De verantwoordelijke voor maaltijdcheques in je bedrijf moet de bestelling plaatsen.',
      inactive: 'Je kaart is niet actief.\nActiveer je kaart zo snel mogelijk.',
      blocked: 'Je kaart is geblokkeerd. Deblokkeren kan in een paar stappen.',
      lost: 'De verantwoordelijke voor maaltijdcheques in je bedrijf moet de bestelling plaatsen.',
      expired: 'Je kaart is vervallen. Bestel een nieuwe om ervan te blijven genieten.',
    },
    labelsCTA: {
      inactive: 'Mijn kaart activeren',
      ordered: 'Kaart ontvangen',
      blocked: 'Mijn kaart deblokkeren',
      expired: 'Een kaart bestellen',
    },
    lockUnlockModal: {
      titleLock: 'Mijn kaart vergrendelen',
      descriptionLock:
        'Je kunt je kaart tijdelijk vergrendelen. Die is dan niet meer bruikbaar in winkels en restaurants.',
      titleUnlock: 'Mijn kaart ontgrendelen',
      descriptionUnlock:
        'Je kunt je kaart op elk moment ontgrendelen. Die is dan weer bruikbaar in winkels en restaurants.',
      labelCTA: 'Bevestigen',
      snackbarMessageSuccess_LOCKED: 'Je kaart is vergrendeld.',
      snackbarMessageSuccess_ACTIVE: 'Je kaart is ontgrendeld.',
      slow_LOCKED: 'Dit duurt langer dan normaal. Je kaart is nog niet vergrendeld.',
      slow_ACTIVE: 'Dit duurt langer dan normaal. Je kaart is nog vergrendeld.',
      snackbarMessageError: 'Er is een technische fout opgetreden, probeer het later opnieuw.',
    },
    error: {
      description:
        'Door een technisch probleem kun je niet bij je maaltijdcheques. Probeer het later opnieuw.',
      labelCTA: 'Terug naar start',
    },
  },

  foodManageCardScreen: {
    title: 'Mijn kaart beheren',
    description: 'Kies waarom je je kaart wilt blokkeren.',
    cardLost: 'Mijn kaart is verloren',
    cardStolen: 'Mijn kaart is gestolen',
    warning: 'Let op: dit is definitief. Je kunt je kaart daarna niet meer deblokkeren.',
    labelCTA: 'Bevestigen',
    snackbarMessageSuccess: 'Je kaart is geblokkeerd.',
    snackbarMessageError: 'Er is een fout opgetreden. Probeer het later opnieuw.',
    totalBalance: 'Maaltijdsaldo',
    dailyBalance: 'Daglimiet',
    weekendModal: {
      title: 'Maaltijdsaldo niet bruikbaar',
      description:
        'Op zon- en feestdagen kun je je maaltijdkaart niet gebruiken. Werk je op die dagen? Neem dan contact op met de beheerder van je account.',
      ctaLabel: 'Begrepen',
    },
  },

  bottomSheetModalFoodTransaction: {
    tivraCard: 'Tivra-maaltijdkaart',
    creditAmount: 'Totaalbedrag: ',
    debitAmount_ACCEPTED: 'Totale uitgave: ',
    debitAmount_DECLINED: 'Geweigerd bedrag: ',
    transactionDeclined: 'Transactie geweigerd',
    transactionDeclinedShort: 'Geweigerd',
    topUpDescription: 'Bij deze transactie is de bankaanvulling gebruikt.',
    topupLabel: 'Bankaanvulling',
    transactionStatuses: {
      INSUFFICIENT_FUNDS:
        'Deze betaling is niet gelukt omdat je dagelijkse saldo aan maaltijdcheques te laag is. Activeer de bankaanvulling voor je volgende aankopen.',
      INSUFFICIENT_FUNDS_TOPUP_ACTIVATED:
        'Deze betaling is niet gelukt omdat je totale saldo aan maaltijdcheques te laag is.',
      INSUFFICIENT_FUNDS_FOOD: insufficientTotalBalance,
      INSUFFICIENT_FUNDS_RESTAURANT: insufficientTotalBalance,
      DAILY_LIMIT_EXCEEDED: insufficientDailyBalance,
      DAILY_LIMIT_EXCEEDED_FOOD: insufficientDailyBalance,
      DAILY_LIMIT_EXCEEDED_RESTAURANT: insufficientDailyBalance,
      SHOP: 'Deze betaling is niet gelukt omdat deze zaak geen maaltijdcheques accepteert.',
      REQUIRES_SCA:
        'Deze betaling is niet gelukt omdat je vaak contactloos hebt betaald. Steek bij je volgende aankoop je maaltijdkaart in de terminal en voer je pincode in om contactloos betalen weer te activeren.',
      NON_ACTIVE: 'Deze betaling is niet gelukt omdat je kaart niet actief is.',
      BLOCKED: blockedAfterWrongPins,
      BLOCKED_ONLINE_PIN: blockedAfterWrongPins,
      CONTACTLESS_DISABLED: 'Deze betaling is niet gelukt omdat contactloos betalen uitstond.',
      CVV2_NOT_MATCHING: wrongCvv,
      CVV_DOES_NOT_MATCH: wrongCvv,
      MAX_TOPUP_ROLLING_30_DAYS_EXCEEDED:
        'Deze betaling is niet gelukt omdat de limiet van de bankaanvulling over 30 dagen, € 150, is overschreden.',
      MAX_TOPUP_TRANSACTION_EXCEEDED:
        'Deze betaling is niet gelukt omdat de daglimiet van de bankaanvulling, € 30, is overschreden.',
      TOPUP_TRANSACTION_UNKOWN_ERROR:
        'Deze betaling met de bankaanvulling is niet gelukt. Probeer het later opnieuw.',
      EXPIRY_DATE_MISSING:
        'Deze betaling is niet gelukt omdat je bij het betalen de vervaldatum van je kaart niet hebt ingevuld.',
      CVC2_TRIES_EXCEEDED:
        'Deze betaling is niet gelukt omdat je drie keer een verkeerde CVV hebt ingevoerd. Voor de veiligheid is je kaart geblokkeerd.',
      CARD_EXPIRY_CHECK_FAILED:
        'Deze betaling is niet gelukt omdat je bij het betalen een verkeerde vervaldatum hebt ingevuld.',
      INCORRECT_PIN:
        'Deze betaling is niet gelukt omdat de ingevoerde pincode niet klopt. Controleer je pincode. Na 3 verkeerde pogingen wordt je kaart geblokkeerd.',
      DECLINED_UBER:
        'Deze betaling is niet gelukt omdat de Tivra-maaltijdkaart niet wordt geaccepteerd bij Uber Eats.',
      NON_WORKING_DAY_ERROR:
        'Deze betaling is niet gelukt omdat je je maaltijdkaart op zon- en feestdagen niet kunt gebruiken. Werk je op die dagen? Neem dan contact op met de beheerder van je account.',
      DEFAULT: 'Deze betaling is niet gelukt.',
    },
  },
};
