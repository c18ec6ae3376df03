import type { calculatorTexts as french } from '../fr/calculator';
import type { SameTexts } from '../textTypes';

const shippingFee = {
  description:
    'Bij je bestelling komen {{amount}} verzendkosten. In de volgende stap leggen we dat uit.',
};
const serviceFee = {
  description:
    'Bij je bestelling komen {{amount}} servicekosten. In de volgende stap leggen we dat uit.',
};
const balance = {
  title: 'Budget na de bestelling',
  description: 'Je budget dekt je hele bestelling.',
};
const insufficientBalance = {
  title: 'Onvoldoende budget',
  description: 'Plaats een bestelling van maximaal {{amount}} om door te gaan.',
  descriptionShippingFee:
    'Bij je bestelling komen {{shippingAmount}} verzendkosten. Plaats een bestelling van maximaal {{amount}}.',
  descriptionServiceFee:
    'Bij je bestelling komen {{serviceAmount}} servicekosten. Plaats een bestelling van maximaal {{amount}}.',
};

export const calculatorTexts: SameTexts<typeof french> = {
  calculatorByAmount: {
    title: 'Bedrag kiezen',
    subTitle: 'Mijn budget: ',
    allAmounts: 'Elk bedrag is mogelijk, van {{min}} tot {{max}}',
    availableStepsText: 'Bedragen beschikbaar in stappen van {{stepValue}}',
    confirmButton: 'Bedrag bevestigen',
    shippingFeesDisclaimer: 'Exclusief verzendkosten',
    errorMessage: 'Voer een bedrag tussen {{min}} en {{max}} in.',
    labelCTA: 'Doorgaan',
    creditCardDisplayError: 'Met je bankkaart betaal je minstens € 1',
    enterAmount: 'Voer het gewenste bedrag in',
    summaryCard: {
      upsell: {
        title: 'Te betalen met bankkaart',
        remainingToPaidTitle: 'Verschil te betalen met bankkaart',
        description: 'Eerst gaat je budget eraf, de rest betaal je met je bankkaart.',
      },
      balance: balance,
      isLeveled: {
        title: 'Het gevraagde bedrag is uitverkocht 😕',
        description:
          'Dit zijn de dichtstbijzijnde beschikbare bedragen. Je kunt ook een ander bedrag invoeren.',
        subDescription: 'Waarom zijn sommige bedragen uitverkocht?',
        labelCTA: 'Meer informatie',
        modal: {
          title: 'Waarom zijn sommige bedragen niet beschikbaar?',
          subTitle: 'We leggen het je uit in 15 seconden 🔍',
          description:
            'Sommige winkels geven alleen e-cadeaukaarten met vaste bedragen uit. Soms is het bedrag dat jij wilt op.\n\nDan stellen we de dichtstbijzijnde beschikbare bedragen voor, net eronder en net erboven.\n\nIs dat niet genoeg voor je aankoop? Cadeaukaarten kun je combineren met een ander betaalmiddel.',
          labelCTA: 'Begrepen',
        },
      },
      shippingFee: shippingFee,
      serviceFee: serviceFee,
      error: {
        minimumAmount: {
          title: 'Minimumbedrag niet bereikt',
          description: 'Het minimumbedrag voor deze winkel is {{amount}}.',
        },
        maximumAmount: {
          title: 'Maximumbedrag overschreden',
          description: 'Het maximumbedrag voor deze winkel is {{amount}}.',
        },
        upsell: insufficientBalance,
        maximumCreditCard: { title: 'Te betalen met bankkaart' },
      },
    },
    error: {
      title: 'Er is een fout opgetreden.',
      content:
        'Door een technisch probleem kunnen we je bestelling niet uitvoeren. Probeer het later opnieuw.',
      labelCTA: 'Terug naar de winkel',
    },
  },

  calculatorByQuantity: {
    title: 'E-tickets kiezen',
    confirmButton: 'Doorgaan',
    balanceOverflowLabel: 'Onvoldoende budget',
    unavailableLabel: 'Niet beschikbaar',
    myBalance: 'Mijn budget: {{value}}',
    bottomSheetModal: { title: 'Aantal e-tickets', subTitle: 'Maximaal {{value}} e-tickets' },
    summaryCard: {
      upsell: {
        title: 'Te betalen met bankkaart',
        remaingToPaidTitle: 'Verschil te betalen met bankkaart',
        description: 'Eerst gaat je budget eraf, de rest betaal je met je bankkaart.',
      },
      shippingFee: shippingFee,
      serviceFee: serviceFee,
      balance: balance,
      error: {
        upsell: insufficientBalance,
        maximumCreditCard: { title: 'Te betalen met bankkaart' },
      },
    },
  },

  nominativeFormScreen: {
    title: 'Wie gebruikt de tickets?',
    description: 'E-tickets staan op naam: vul in voor wie ze zijn.',
    saveButtonLabel: 'Opslaan',
    nextButtonLabel: 'Volgende stap',
    backButtonLabel: 'Vorige stap',
    disclaimer:
      'Let op: de houder van het e-ticket moet aan de ingang van het park aanwezig zijn, met een identiteitsbewijs.',
  },
};
