import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const benefitsTexts: SameTexts<
  Pick<
    typeof fr,
    | 'benefitsScreen'
    | 'discountScreen'
    | 'myPaymentsScreen'
    | 'calendar'
    | 'myPaymentDetailScreen'
    | 'expirationModal'
    | 'sharedDistribution'
    | 'sharingAndSpendingModal'
  >
> = {
  benefitsScreen: {
    tab: 'Budgetten',
    headerTitle: 'Budgetten',
    title:
      'Gebruik je budgetten voor e-cadeaukaarten van onze winkels en besteed ze online of in de winkel',
    poolTab: 'Budgetten',
    historicTab: 'Geschiedenis',
    receivedLabel: 'Ontvangen',
    sharedLabel: 'Weggegeven',
  },

  discountScreen: {
    tab: 'Kortingen',
    headerTitle: 'Kortingen',
    congratsTag: 'bespaard',
    congratsTag_plural: 'bespaard',
    title: 'Koop e-cadeaukaarten van onze winkels met korting, met je bankkaart',
  },

  myPaymentsScreen: {
    title: 'Geschiedenis van mijn budgetten',
    Used: 'Gebruikt',
    Expired: 'Vervallen',
    willExpire: 'Vervalt op ',
    isExpire: 'Vervallen op ',
    reason: 'Reden',
    initialAmount: 'Beginbedrag',
    leftAmount: 'Resterend bedrag',
    creationDate: 'Datum van toekenning',
    endDate: 'Vervaldatum',
    sender: 'Afzender',
    offer: 'Weggegeven',
    received: 'Ontvangen',
    offerActionLabel: 'Weggeven',
    rememberActionLabel: 'Herinner me',
    ActiveItemDescription: 'Actief',
    active: 'Actief',
    CancelItemDescription: 'Geannuleerd',
    ExpiredItemDescription: 'Vervallen',
    noLeftAmount: 'Op',
    sold: 'Saldo',
    quickActions: {
      calendar: 'Herinnering toevoegen',
      send: 'Mijn saldo weggeven',
      cancelShare: 'Delen annuleren',
    },
    cancelShareModal: {
      title: 'Weet je zeker dat je het delen wilt annuleren?',
      description: 'Het gedeelde bedrag wordt teruggestort op je account',
      confirmButton: 'Bevestigen',
      cancelButton: 'Annuleren',
      successSnack: 'Het delen is geannuleerd',
      errorSnack: 'Het delen kon niet worden geannuleerd',
    },
  },

  calendar: { expiration: 'Je Tivra-voordeel vervalt' },

  myPaymentDetailScreen: {
    activeStatus: 'Actief',
    expiredStatus: 'Vervallen',
    cancelStatus: 'Geannuleerd',
    noLeftAmountStatus: 'Op',
    reason: 'Reden',
    leftAmount: 'Resterend bedrag',
    creationDate: 'Datum van toekenning',
    sharingDate: 'Datum van delen',
    endDate: 'Vervaldatum',
    sender: 'Afzender',
    recipient: 'Ontvanger',
    recipientEmail: 'E-mail',
    activeItemDescription: 'Geniet van je budget voordat het vervalt.',
    cancelItemDescription: 'Geannuleerd op {{date}}',
    isExpired: 'Vervallen op {{date}}',
    cancelledDescription:
      'Dit budget is geannuleerd. De reden kennen we niet, dus neem het best rechtstreeks contact op met de afzender.',
    expiredDescription: 'Je budget is vervallen. We kunnen het helaas niet verlengen.',
  },

  expirationModal: {
    title: 'Herinner me eraan',
    notifyTitle: 'Meldingen inschakelen',
    notifyDescription: 'Krijg een bericht in de app wanneer je budget vervalt',
    addEventTitle: 'Aan mijn agenda toevoegen',
    addEventDescription: 'Zo vergeet je niet om jezelf te verwennen 😊',
  },

  sharedDistribution: {
    title: 'Mijn budget delen',
    header: { step: 'Stap {{number}}' },
    walletSelectionScreen: {
      title: 'Kies een budget',
      content: 'Het te delen bedrag gaat van het gekozen budget af.',
      emptyTitle: 'Delen niet mogelijk',
      emptyContent: 'Je hebt op dit moment geen budget om te delen.',
      emptyButtonLabel: 'Terug naar het begin',
      emptyButtonLabelV2: 'Terug naar de budgetten',
    },
    balanceWallet: { amountLeft: 'Resterend bedrag', expire: 'Vervalt op' },
    recipientsSelectionScreen: {
      title: 'Voeg ontvangers toe',
      availableBalance:
        'Vul de gegevens van je ontvangers in en controleer of het e-mailadres klopt.',
      newRecipient: 'Nieuwe ontvanger',
      modalTitle: 'Nieuwe ontvanger',
      modalAbort: 'Annuleren',
      modalValidate: 'Bevestigen',
      modalDelete: 'Verwijderen',
      validateSummaryFirstPart: 'Je gaat dit delen: ',
      validateSummaryTo: 'met ',
      validateSummaryLastPart: '{{count}} ontvanger',
      validateSummaryLastPart_plural: '{{count}} ontvangers',
      finalizeButton: 'Doorgaan',
      SnackbarMessageError: 'Er is een fout opgetreden. Probeer het later opnieuw.',
      emailError: 'Je kunt je budget niet met je eigen account delen.',
      recipientTitle: 'Ontvangers',
      selectedPaymentTitle: 'Gekozen budget',
      addNewRecipientMessageError: 'Je kunt je budget niet twee keer met dezelfde persoon delen.',
    },
    balanceSharingSummary: {
      title: 'Overzicht',
      description: 'Nog één keer controleren of je de juiste persoon verwent?',
      selectedPaymentTitle: 'Gekozen budget',
      sharingDetailsTitle: 'Details van het delen',
      recipientListText: 'Lijst met ontvangers',
      displayListText: 'Lijst bekijken',
      recipientsNumberText: 'Aantal ontvangers',
      totalAmountToOfferText: 'Weg te geven bedrag',
      balanceRemainingText: 'Budget na het delen',
      updateModalText: 'Wijzigen',
      finalizeButton: 'Afronden',
    },
    confirmationScreen: {
      title: 'Verstuurd!',
      confirmationSummary: 'Je hebt {{amount}} gedeeld met je ontvanger.',
      confirmationSummary_plural: 'Je hebt {{amount}} gedeeld met je {{count}} ontvangers.',
      content: 'Ze krijgen binnenkort een e-mail dat hun account is aangevuld.',
      buttonLabelNewBalanceShare: 'Opnieuw delen',
      buttonLabelBackToWallet: 'Terug naar de budgetten',
    },
  },

  sharingAndSpendingModal: {
    spendTitle: 'Mijn budget gebruiken',
    spendDescription: 'Kies e-cadeaukaarten',
    shareTitle: 'Mijn budget delen',
    shareDescription: 'Om iemand te verwennen',
    quickActions: 'Snelle acties',
  },
};
