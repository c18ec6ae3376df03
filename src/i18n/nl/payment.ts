import { supportEmail } from '../addresses';
import type { paymentTexts as french } from '../fr/payment';
import type { SameTexts } from '../textTypes';

const technicalProblem = {
  title: 'Technisch probleem',
  temp_boldContent: 'Controleer of je de bevestigingsmail van je transactie hebt ontvangen.',
  content: `Heb je hem binnen 5 minuten niet ontvangen? Mail ons dan op ${supportEmail} om na te gaan of de transactie is gelukt.`,
  returnButton: 'Terug',
};

export const paymentTexts: SameTexts<typeof french> = {
  summaryTransactionScreen: {
    title: 'Overzicht',
    finalizeButton: 'Bestelling afronden',
    creditCardButton: 'Met bankkaart betalen',
    priceChanged: 'De bedragen zijn veranderd. Controleer ze voordat je bevestigt.',
    priceUnknown:
      'We konden de prijs niet controleren, dus er is niets besteld. Probeer het opnieuw.',
    cancelButton: 'Bestelling annuleren',
    splitText: 'Je bestelling van {{amount}} wordt verdeeld over meerdere e-cadeaukaarten.',
    disclaimerAmount: 'Het minimale bestelbedrag is {{amount}}.',
    summaryPaymentDetails: {
      labelQuantity: '{{label}} (x{{value}})',
      totalValue: 'Waarde van de bestelling',
      balanceValue: 'Mijn budget',
      discountValue: 'Tivra-korting (-{{amount}}%)',
      grantAmount: 'Tegemoetkoming',
      balanceAfterPurchaseLabel: 'Budget na de bestelling',
      totalToPaidLabel: 'Totaal te betalen',
      vatLabel: 'Inclusief btw',
      balanceUsed: 'Cadeaubudget',
    },
    shopCardTypeWording: {
      ANCV: 'ANCV-cheques',
      FUEL_CARD: 'Fysieke kaart',
      GIFT_CARD: 'E-cadeaukaart',
      MANUAL: 'E-ticket',
      MULTI: 'Multiwinkelkaart',
      PROMO: 'Aanbieding',
      SUBSCRIPTION: 'Abonnement',
      TIR_GROUPE: 'Tir Groupé-cheques',
    },
    summaryModal: {
      giftCard: {
        title: 'Waarom meerdere e-cadeaukaarten?',
        description:
          'Sommige winkels hebben geen e-cadeaukaart voor elk bedrag, maar alleen voor <m>vaste bedragen</m>: 5, 10, 25 of 50 euro bijvoorbeeld.\n\nDaarom zoeken we de <m>beste combinatie</m> en voegen we <m>meerdere e-cadeaukaarten</m> samen tot het bedrag dat je wilt.\n\nGoed nieuws: bij het betalen kun je ze <m>combineren</m>!',
      },
    },
    summaryTitle: {
      myOrder: 'Details van de bestelling',
      paymentDetail: 'Details van de betaling',
    },
    summaryTransactionFooter: {
      totalToBePaid: 'Totaal te betalen ',
      tva: '(inclusief btw)',
      moneySave: 'Je bespaart {{amount}}',
    },
    summaryConditionOfUse: {
      title: 'Gebruiksvoorwaarden bekijken',
      shopConditionTitle: 'Gebruiksvoorwaarden',
      shopConditionDescription:
        'Neem even de tijd om de voorwaarden van je e-cadeaukaart te lezen.',
      ctaLabel: 'Begrepen',
    },
    cardItem: {
      cardItemGiftLabel: 'E-cadeaukaart',
      cardItemMultiLabel: 'Multiwinkelkaart',
      shippingModeLabel: 'Verzendmethode',
      noCostLabel: 'Zonder kosten',
      alertVoucherCuttingTitle: '{{cardsLength}} e-cadeaukaarten om te combineren',
      alertVoucherCuttingDescription:
        'Het totaalbedrag van {{amount}} is verdeeld over {{cardsLength}} e-cadeaukaarten',
      alertVoucherCuttingCta: 'Waarom meerdere e-cadeaukaarten?',
      alertGrantNotApplicableTitle: '😔 De tegemoetkoming kan niet worden toegepast',
      alertGrantNotApplicableDescription:
        'De rekening van je ondernemingsraad moet worden aangevuld om deze bestelling af te ronden. Neem voor meer informatie contact op met je ondernemingsraad.',
      freeFees: 'Gratis',
      whyFees: 'Waarom deze kosten?',
      serviceFees: {
        title: 'Servicekosten',
        bottomModal: {
          title: 'Goed nieuws!',
          description: 'Je ondernemingsraad betaalt de servicekosten.',
          labelCTA: 'Begrepen',
        },
        maxiModal: {
          title: 'Servicekosten',
          titleDescription: 'We leggen het je uit in 15 seconden 🔍',
          description:
            'De winkels zijn onze partners: we leven van de commissies die we met elk van hen afspreken.\n\nOm je {{shopName}} te kunnen blijven aanbieden, rekenen we servicekosten bij je bestelling.\n\nAndere winkels bieden een vergelijkbare keuze zonder extra kosten.',
        },
      },
      shippingFees: {
        title: 'Verzendkosten',
        bottomModal: {
          title: 'Goed nieuws!',
          description: 'Je organisatie betaalt de verzendkosten.',
        },
        maxiModal: {
          title: 'Verzendkosten',
          titleDescription: 'We leggen het je uit in 15 seconden 🔍',
          description:
            'Verzendkosten dekken het <b>vervoer</b> van je bestelling en zorgen dat alles <b>goed aankomt</b>.\n\nWil je ze vermijden? Kies dan een <b>e-cadeaukaart</b>: die is 100% digitaal en heeft geen postbode nodig.',
        },
        shippingMode: {
          ACKNOWLEDGED: '(Met ontvangstbevestiging)',
          REGISTERED: '(Aangetekende brief)',
          NORMAL_LETTER: '(Gewone brief)',
          NORMAL_LETTER_FOR_MULTI: '(Brief met track-and-trace)',
          TRACKED: '(Brief met track-and-trace)',
        },
      },
    },
  },

  shippingScreen: {
    title: 'Bezorgadres',
    descriptions: 'Je bestelling is bijna rond! Vul je gegevens in voor de bezorging.',
    formLabelCardMulti: 'Multiwinkelkaart: {{amount}}',
    save: 'Opslaan',
    next: 'Volgende stap',
    back: 'Vorige stap',
  },

  purchaseErrorScreen: {
    generic: technicalProblem,
    payment: technicalProblem,
    asyncPayment: technicalProblem,
    purchaseInProgress: {
      title: 'Er loopt al een bestelling',
      content: 'Wacht even voordat je een nieuwe plaatst.',
      returnButton: 'Terug',
    },
    doubleBag: {
      title: 'Deze bestelling is al geplaatst',
      content:
        'Staat je e-cadeaukaart of e-ticket niet bij je bestellingen? Neem dan contact op met onze klantenservice.',
      returnButton: 'Mijn bestellingen bekijken',
    },
    fundUnavailable: {
      title: 'Het gekozen bedrag is niet beschikbaar.',
      content:
        'De rekening van je ondernemingsraad moet worden aangevuld om je bestelling af te ronden. Neem contact op met de beheerder van je account.',
      returnButton: 'Terug naar start',
    },
  },

  purchaseErrorSnackbar: { title: 'De bestelling is niet gelukt.', CTALabel: 'Meer informatie' },

  purchaseConfirmationScreen: {
    title: 'Nog één ding voordat je afrondt',
    content:
      'Door je aankoop af te ronden bevestig je dat je de voorwaarden van de winkel hebt gelezen en aanvaard, en ook onze ',
    pressableContent: 'gebruiksvoorwaarden',
    confirmCTA: 'Bevestigen',
    cancelCTA: 'Annuleren',
    purchaseSuccess: 'Je bestelling is geplaatst!',
    purchaseSuccessDescription: 'Je vindt je e-cadeaukaarten en e-tickets bij je bestellingen.',
    purchasePending: 'We verwerken je bestelling',
    purchasePendingSecondary: 'Even geduld...',
    purchasePendingSecondary1: 'We zijn er bijna!',
    purchasePendingSecondary2: 'We leggen de laatste hand...',
    purchasePendingSecondary3: 'Nog een paar seconden...',
    snackbarMessageSuccess: 'Je bestelling is geplaatst!',
    overtimeTitle: 'Het duurt iets langer...',
    overtimeDescription:
      'De bestelling gaat op de achtergrond verder. \nJe krijgt een melding zodra alles klaar is, dus je kunt de Tivra-app gewoon blijven gebruiken!',
    overtimeCTA: 'Begrepen',
    unknownTitle: 'We weten nog niet of je bestelling gelukt is',
    unknownDescription:
      'Bestel en betaal niet nog een keer. \nWe laten het je weten zodra we het weten. Tot die tijd kun je de Tivra-app gewoon blijven gebruiken.',
  },

  creditCardScreen: {
    headerTitle: '100% veilig betalen',
    title: 'Met bankkaart betalen',
    bankingCardLabel: 'Kaart {{hashedCode}}',
    expireLabel: 'Vervalt op {{month}}/{{year}}',
    addBankingCard: 'Nieuwe kaart',
    scanCTA: 'Mijn kaart scannen',
    saveCard: 'Mijn kaart bewaren voor volgende bestellingen',
    payCTA: 'Betalen',
    deleteCardModalTitle: 'Weet je zeker dat je deze bankkaart wilt verwijderen?',
    deleteCardModalDescription: 'De kaart wordt definitief uit je account verwijderd.',
    confirmDeleteCTA: 'Verwijderen',
    cancelCTA: 'Annuleren',
    deleteSuccess: 'Kaart verwijderd!',
    deleteError: 'Er is een fout opgetreden. Probeer het later opnieuw.',
  },
};
