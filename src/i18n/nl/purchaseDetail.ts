import type { purchaseDetailTexts as french } from '../fr/purchaseDetail';
import type { SameTexts } from '../textTypes';

export const purchaseDetailTexts: SameTexts<typeof french> = {
  purchaseDetail: {
    tabInShop: 'In de winkel',
    tabMyCard: 'Mijn kaart',
    tabTransactions: 'Transacties',
    tabInInternet: 'Online',
    tabDetail: 'Details',
    archiveLabel: 'Archiveren',
    archiveBottomTitle: 'Deze bestelling archiveren?',
    archiveBottomDescription:
      'De bestelling gaat naar het tabblad “Gearchiveerd”, waar je die altijd terugvindt.',
    unarchiveLabel: 'Terugzetten',
    unarchiveBottomTitle: 'Deze bestelling terugzetten?',
    unarchiveBottomDescription:
      'De bestelling gaat naar het tabblad “Beschikbaar” en is weer bruikbaar.',
    bottomCancelLabel: 'Annuleren',
    bottomConfirmLabel: 'Bevestigen',
    emptyTransactionsMessage: 'Je hebt geen transacties.',
  },

  purchaseTabInShop: {
    pdfButtonLabel: 'Barcode tonen (pdf)',
    externalLinkButtonLabel: 'Pdf-bestand openen',
    title: 'Hoe gebruik je hem in de winkel?',
    descriptionFirst: 'Toon aan de kassa de barcode van je kaart en laat die scannen.',
    descriptionSecond:
      'Werkt de barcode niet? Laat de kassamedewerker dan de optie “Cadeaukaart” kiezen en de nummers van de kaart invoeren.',
  },

  purchaseTabInWeb: {
    numberLabelCopycard: 'Codenummer',
    securityCodeLabelCopycard: 'Beveiligingscode',
    toastSuccess: 'De code is gekopieerd!',
    title: 'Hoe gebruik je hem online?',
    descriptionFirstBefore: 'Ga naar de website van ',
    descriptionFirstAfter: ' om je voordeel te gebruiken.',
    descriptionSecond: 'Vul bij het betalen de code(s) hierboven in en rond je aankoop af.',
    labelLink: 'Uitleg bekijken',
    externalLinkButtonLabel: 'Naar de website',
    partnershipLabel: 'Naar de tickets',
  },

  purchaseTabMyCard: {
    descriptionIsShipped: 'Je kaart wordt op het volgende adres bezorgd. \nReken op 5 tot 7 dagen.',
    descriptionIsArchived: 'Je kaart is gearchiveerd.',
    badgeActivate: 'Actief',
    badgeOppose: 'Geblokkeerd',
    soldTitle: 'Resterend saldo',
    showPIN: 'Pincode tonen',
    unlockCard: 'Pincode deblokkeren',
    cancelCard: 'Mijn kaart blokkeren',
    descriptionTitle: 'Hoe gebruik je hem bij het betalen?',
    description: 'Je kaart werkt als een bankkaart, met een pincode.',
  },

  purchaseTabDetail: {
    purchaseInfoTitle: 'Informatie over de bestelling',
    purchaseConditionsTitle: 'Voorwaarden van de winkel',
    purchaseCardInfoEmptyTextConsumed: 'Je kaart is gearchiveerd',
    purchaseCardDetails: 'Details van de bestelling',
    purchaseCardPhoneNumber: 'Gekoppeld telefoonnummer',
    purchaseCardPhoneNumberDescription:
      'Om je pincode en de informatie over je aankopen te ontvangen.',
    purchaseCardInfoEmptyText: 'De informatie is beschikbaar zodra de kaart is geactiveerd.',
    purchaseCardInfos: 'Kaartgegevens',
    purchaseCardNumber: 'Kaartcode',
    purchaseCardPIN: 'Pincode',
    purchaseCardInitialAmount: 'Beginbedrag',
    purchaseDateLabel: 'Besteldatum',
    expirationDateLabel: 'Vervaldatum',
    shippingAddress: 'Bezorgadres',
    amountPaidLabel: 'Betaald bedrag',
    amountSoldLabel: 'Saldo: {{amount}}',
    amountUpsellLabel: 'Bankkaart: {{amount}}',
    archiveCardLabel: 'Gearchiveerd op {{date}}',
    archiveCardLabelTemp: 'Gearchiveerd',
    unarchiveCardLabel: 'Terugzetten',
    thumbnailBadgeLabel: 'Actief',
  },

  pdfViewer: {
    alertErrorTitle: 'Oeps...',
    alertErrorMsg: 'Er is een fout opgetreden. Probeer het later opnieuw',
    alertErrorCTA: 'Terug',
  },

  codeBar: {
    cardNumber: 'Kaartnummer: {{cardNumber}}',
    cardCode: 'Beveiligingscode: {{cardCode}}',
  },

  cancelModal: {
    title: 'Verzending annuleren?',
    description:
      'Dit kun je niet ongedaan maken. Je krijgt het bedrag van de kaart volledig terug.',
    primaryLabel: 'Bevestigen',
    secondaryLabel: 'Annuleren',
    cancelMessageSuccess: 'De verzending van je kaart is geannuleerd.',
    cancelMessageError: 'Er is een fout opgetreden. Probeer het later opnieuw.',
  },

  cardEditPhoneModal: {
    title: 'Mijn telefoonnummer wijzigen',
    description: 'We gebruiken dit nummer om je pincode en informatie over je aankopen te sturen.',
    disclaimer: 'De wijziging kan een paar minuten duren.',
    buttonLabel: 'Opslaan',
    snackbarMessageSuccess: 'Je telefoonnummer is gewijzigd.',
    snackbarMessageError: 'Er is een fout opgetreden. Probeer het later opnieuw.',
  },

  oppositionModal: {
    title: 'Mijn kaart blokkeren',
    content:
      'Je kunt de kaart dan niet meer gebruiken en betaalt {{oppositionFee}} blokkeringskosten.',
    secondaryContent: 'Resterend bedrag na blokkering: {{remainingAmount}}',
    primaryLabel: 'Blokkeren',
    secondaryLabel: 'Annuleren',
    oppositionMessageSuccess: 'Je kaart is geblokkeerd en naar het archief verplaatst.',
    oppositionMessageError: 'Er is een fout opgetreden. Probeer het later opnieuw.',
  },

  unlockMultiModal: {
    title: 'Pincode deblokkeren',
    content: 'Je kunt je multiwinkelkaart dan weer gebruiken.',
    primaryLabel: 'Deblokkeren',
    secondaryLabel: 'Annuleren',
    unlockMessageSuccess: 'Je kaart is gedeblokkeerd',
    unlockMessageError: 'Er is een fout opgetreden. Probeer het later opnieuw.',
  },

  showPinMultiModal: {
    title: 'Je pincode',
    content: 'Deel je pincode nooit met iemand, zelfs niet met ons 😉',
  },

  multiActivityModal: {
    title: 'Activiteit van mijn kaart',
    sold: 'Saldo: {{amount}}',
    calculationDate: 'Saldo berekend op {{date}}',
    upcoming: 'Aankomende transacties: {{amount}}',
    upcomingSold: 'Toekomstig saldo: {{amount}}',
    informations: 'Informatie',
    cardNumber: 'Kaartnummer: {{cardNumber}}',
    pinCard: 'Pincode: {{cardPin}}',
    initialAmount: 'Beginbedrag: {{amount}}',
    oppositionCTA: 'Mijn kaart blokkeren',
    shopAvailableLink: 'Deelnemende winkels bekijken',
  },
};
