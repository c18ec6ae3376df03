import type { cardActivationTexts as french } from '../fr/cardActivation';
import type { SameTexts } from '../textTypes';

export const cardActivationTexts: SameTexts<typeof french> = {
  topUpOnBoarding: {
    title: 'Bankaanvulling',
    titleDescription: 'Profiteer van de bankaanvulling!',
    description:
      'Is je maaltijdsaldo te laag of heb je je daglimiet bereikt? Dan past je eigen bankkaart automatisch het verschil bij.\n\n\n',
    cta: 'Mijn bankkaart koppelen',
    confirmCta: 'Bevestigen',
    cardSuffix: 'Kaart',
  },

  topUpRegularizePayment: {
    title: 'Laatste transactie betalen',
    titleDescription: 'Er staat een transactie open',
    description: 'Er staat een transactie van {{amount}} open. Betaal die om verder te gaan.',
    cta: 'Betalen',
    ctaConfirm: 'Betaling bevestigen',
    modify: 'Bankkaart wijzigen',
  },

  topUp: {
    title: 'Bankaanvulling',
    handleTopUp: 'Bankaanvulling',
    cardLabel: 'Gekoppelde kaart',
    errorDeactivate: 'De bankaanvulling kon niet worden uitgeschakeld.',
    errorUpdate: 'De bankaanvulling kon niet worden gewijzigd.',
    expirationDetail: 'Vervalt op {{date}}',
    informativeTitle: '💡 Belangrijke informatie',
    transactionLimit: '• Max. bedrag per transactie: {{amount}}',
    dailyLimit: '• Max. overschrijding per dag: {{amount}}',
    monthlyLimit: '• Max. overschrijding per maand: {{amount}}',
    faqLink: '<1>Meer weten? Ga naar </1><2>onze FAQ</2>',
    deleteModalTitle: 'Weet je zeker dat je deze bankkaart wilt verwijderen?',
    deleteModalDescription: 'De bankaanvulling wordt dan uitgeschakeld.',
    deleteModalCancelButton: 'Annuleren',
    deleteModalConfirmButton: 'Bevestigen',
    errorActivate: 'De bankaanvulling kon niet worden ingeschakeld.',
    successDeleteCard: 'Je kaart is verwijderd en de bankaanvulling is uitgeschakeld.',
    errorDeleteCard: 'De bankkaart kon niet worden verwijderd.',
    errorDeleteRetry: 'Opnieuw proberen',
  },

  topUpActivationSuccess: {
    titleDescription: 'De bankaanvulling is ingeschakeld!',
    description:
      'Je kunt nu meer betalen dan je daglimiet: het verschil gaat van je eigen bankkaart af.',
    cta: 'Doorgaan',
  },

  foodAddressSelection: {
    title: 'Bezorgadres',
    description: 'Kies het adres waarop je je kaart wilt ontvangen.',
    actionLinkLabel: 'Een thuisadres toevoegen',
    feedbackBannerContent: 'Kaart verzonden binnen 3 tot 7 werkdagen.',
    labelCTA: 'Mijn kaart bestellen',
    successSnackbar: 'Je bestelling is geplaatst!',
    errorSnackbar: 'Er is een fout opgetreden, probeer het opnieuw.',
  },

  newCardDeliveryAddressScreen: {
    title: 'Adres wijzigen',
    description: 'Thuisadres',
    labelCTA: 'Opslaan',
  },

  purchaseMultiCardActivation: {
    firstStep: {
      title: 'ID invoeren',
      description:
        'Voer om te beginnen het 9-cijferige ID in dat rechtsonder op de achterkant van je kaart staat.',
      placeholder: 'ID',
      activationError: '🧐 Controleer het ingevoerde ID',
    },
    secondStep: {
      title: 'Kaart identificeren',
      description:
        'Voer de laatste 4 cijfers in van de reeks van 16 cijfers in het midden van de achterkant.',
      placeholder: 'Laatste 4 cijfers',
    },
    labelCTA: 'Volgende',
    errorModal: {
      title: 'Activering mislukt',
      description: 'Het lijkt erop dat de combinatie van ID en code niet klopt.',
      labelCTA: 'Gegevens controleren',
    },
  },

  cardActivationModal: {
    title: 'Mijn kaart activeren',
    description: 'Controleer de 9-cijferige kaartcode rechtsonder op de achterkant van je kaart.',
    amount: 'Saldo: {{amount}}',
    placeholder: '9-cijferige code',
    buttonLabel: 'Activeren',
    helpTitle: 'Waar vind ik deze code?',
    helpText: 'Hij staat rechtsonder op de achterkant van je kaart.',
    snackbarError: 'De ingevoerde code is ongeldig.',
    otherCard:
      'Deze code hoort bij een andere kaart van je, die nu actief is: ••••\u00a0{{digits}}. Voer voor deze kaart de code op de eigen achterkant in.',
    pin: {
      title: 'Mijn pincode tonen',
      description:
        'Voer de 9-cijferige kaartcode in die rechtsonder op de achterkant van je kaart staat.',
      buttonLabel: 'Tonen',
    },
  },

  cardActivationModeScreen: {
    title: 'Mijn kaart activeren',
    subTitle: 'Fysieke kaart • {{amount}}',
    description: 'Je kunt je kaart op twee manieren activeren:',
    scan: 'Mijn kaart scannen',
    manual: 'Handmatig activeren',
    or: 'Of',
  },

  multiCardActivationScannedDataModal: {
    title: 'Mijn kaart activeren',
    subTitle: 'Gegevens controleren',
    description:
      'Controleer het 9-cijferige ID rechtsonder op de achterkant van je kaart. En ook de laatste 4 cijfers van de reeks van 16 cijfers in het midden.',
    scan: 'Opnieuw scannen',
    manual: 'Handmatig invoeren',
    or: 'Of',
    id: {
      title: 'Kaart-ID',
      placeholder: 'ID',
      activationError: '🧐 Controleer het ingevoerde ID',
    },
    lastDigits: {
      title: 'Kaartnummer',
      placeholder: 'Laatste 4 cijfers',
      activationError: '🧐 Controleer de 4-cijferige code',
    },
    buttonLabel: 'Doorgaan',
  },

  foodCardActivationSuccessModal: {
    pin: {
      title: 'Mijn pincode tonen',
      buttonLabel: 'Terug naar mijn kaarten',
      descriptionTitle: 'Eerste keer? ',
      helpPINText:
        'Steek je kaart in de terminal en voer deze code in bij je eerste aankoop. Daarna kun je contactloos betalen.',
    },
  },

  MultiCardActivationSuccessModal: {
    title: 'Kaart wordt geactiveerd...',
    expirationLabel: 'Vervalt op {{date}}',
    helpPINTitle: 'Fysieke kaart • {{amount}}',
    helpTitle: 'Hoe gebruik ik mijn kaart?',
    'carousel-0': 'Controleer of het bedrag op de kaart genoeg is voor je aankoop.',
    'carousel-1': 'Zeg voor het betalen aan de kassa welk bedrag eraf mag.',
    'carousel-2': 'Gebruik deze kaart als een bankkaart, met je pincode.',
    secondaryHelpText: 'Bewaar je kaart tot het saldo op is.',
    buttonLabel: 'Mijn kaart bekijken',
  },

  cardActivationSuccessModal: {
    title: 'Je kaart is geactiveerd!',
    titleExpiration: 'Vervalt op ',
    helpPINTitle: 'Je pincode',
    mailDescription: 'Je krijgt binnen een paar minuten een bevestigingsmail',
    helpPINText: 'Je pincode',
    helpTitle: 'Hoe gebruik ik mijn kaart?',
    helpText: 'Onthoud je pincode, je hebt hem nodig aan de kassa.',
    secondaryHelpText: 'Je vindt hem altijd terug in de app.',
    descriptionTitle: 'Voor je eerste aankoop',
    'carousel-0': 'Steek bij je eerste aankoop je kaart in de terminal en voer je code in.',
    'carousel-1': 'Daarna kun je contactloos betalen.',
    'carousel-2': 'Je kunt betalen tot € 25, dus controleer het bedrag goed!',
    buttonLabel: 'Mijn kaart bekijken',
  },

  cardScanScreen: {
    title: 'Mijn kaart scannen',
    creditCardTitle: 'Mijn bankkaart scannen',
    descriptionText: 'Leg je kaart in het kader.',
    descriptionCreditCardText: 'Leg je bankkaart in het kader en maak een foto',
    allowPermissionsTitle: 'Toestemming',
    allowPermissionsDescription: 'Geef toegang tot de camera',
    goToSettings: 'Naar instellingen',
    cancelSetting: 'Annuleren',
    description: 'Leg je kaart met de achterkant naar boven in het kader en maak een foto',
    noCameraFound: 'Geen camera gevonden',
    activateManually: 'Cijfers handmatig invoeren',
    cardNotValid:
      'We konden de cijfers van je kaart niet herkennen. Scan opnieuw of voer de cijfers van je kaart handmatig in.',
    pickFromGallery: 'Uit galerij kiezen',
  },
};
