import type { purchaseTexts as french } from '../fr/purchase';
import type { SameTexts } from '../textTypes';

export const purchaseTexts: SameTexts<typeof french> = {
  purchases: {
    title: 'Mijn bestellingen',
    tabActive: 'Beschikbaar',
    tabArchive: 'Gearchiveerd',
    tabExpire: 'Vervallen',
    description: 'Vind al je e-cadeaukaarten en e-tickets terug.',
    emptyDescriptionText: 'Je hebt nog niets besteld.',
    emptyArchivedDescriptionText: 'Je hebt geen gearchiveerde bestellingen.',
    emptyExpiredDescriptionText: 'Je hebt geen vervallen bestellingen.',
    emptyDescriptionButton: 'Ontdek de winkels',
    voucher: {
      manualConsumptionIsExpiredSuccess: 'Bestelling gearchiveerd.',
      manualConsumptionNotExpiredSuccess: 'Bestelling uit het archief gehaald',
      consumptionError: 'Er is een fout opgetreden. Probeer het later opnieuw.',
      purchaseDate: 'Gekocht op {{date}}',
      share: 'Delen',
      shareDescription: 'Een e-cadeaukaart om weg te geven of jezelf te verwennen',
      archive: 'Archiveren',
      unarchive: 'Terugzetten',
      archiveDescription: 'Verplaats je e-cadeaukaart naar “gearchiveerd”',
      physicalCardLabel: 'Fysieke kaart',
      defaultLabelForShopLabel: 'E-cadeaukaart',
      newLabel: 'Nieuw',
      expirationDate: 'Vervalt op: ',
      expired: 'Vervallen op: ',
      cancelled: 'Terugbetaald op: ',
      opposed: 'Geblokkeerd op: ',
      shopLabelCTA: 'In de winkel gebruiken',
      internetLabelCTA: 'Online gebruiken',
      viewBalanceLabelLink: 'Bekijk je saldo op {{url}}',
      howToUseLabelLink: 'Lees op {{url}} hoe je hem gebruikt',
      howToUseMultiLabelLink: 'Lees op {{url}} hoe je je kaart gebruikt',
      editPhoneNumber: 'Mijn telefoonnummer wijzigen',
      cancelMultiLabelCTA: 'Verzending annuleren',
      activateMultiLabelCTA: 'Mijn kaart activeren',
      detailsMultiLabelCTA: 'Details bekijken',
      inProgress: 'In voorbereiding',
      isShipped: 'Verzonden',
      isActive: 'Actief',
      emptyBalance: 'Saldo op',
      isNew: 'Nieuwe kaart',
      isExpiredSoon: 'Vervalt binnenkort',
      archived: 'Gearchiveerd',
      oppositionCTA: 'Mijn kaart blokkeren',
      shippingCancelled: 'Verzending geannuleerd',
      SnackbarMessageError: 'Er is een fout opgetreden. Probeer het later opnieuw.',
      purchaseInProgress: 'Wordt afgerond...',
      paymentToConfirm: 'Bevestig je betaling',
      shareSubject: 'Iemand heeft een cadeau voor je',
      shareMessage:
        'Goed nieuws, ik deel een e-cadeaukaart van {{shop}} ter waarde van {{amount}} met je! 🎉',
      sharePDFAndWebCodeMessage:
        'Te gebruiken in de winkel met de pdf of online met deze codes: \n- Codenummer: {{primary}}\n- Beveiligingscode: {{secondary}}',
      sharePDFAndWebCodeMessagePrimary:
        'Te gebruiken in de winkel met de pdf of online met deze code: \n- Codenummer: {{primary}}',
      shareWebCodeMessage:
        'Online te gebruiken met deze codes: \n- Codenummer: {{primary}}\n- Beveiligingscode: {{secondary}}',
      shareWebCodeMessagePrimary: 'Online te gebruiken met deze code: \n- Codenummer: {{primary}}',
      shareLinkCodeMessage: 'Volg deze link: {{url}}',
      shareHelpMessage: '💡️ Op deze pagina lees je hoe je hem online gebruikt {{url}}',
    },
  },

  wallet: {
    title: 'Mijn portemonnee',
    balanceSharing: {
      title: 'Mijn budget delen',
      descriptionText: 'Verwen iemand die je dierbaar is',
    },
    giftCardsAndTickets: {
      title: 'Mijn bestellingen',
      descriptionText: 'Je e-cadeaukaarten en e-tickets',
    },
    LunchCard: { title: 'Mijn maaltijdkaart', descriptionText: 'Je saldo en je transacties' },
  },

  archiveFeatureHighlightModal: {
    title: 'Vergeet niet te archiveren!',
    description: 'Heb je sommige bestellingen al gebruikt?',
    descriptionMedium: ' Veeg de bestelling naar links om te archiveren.',
    ctaLabel: 'Begrepen',
  },

  partnershipPurchasesLinkCard: {
    title: 'Mijn ticketbestellingen',
    description: 'Deze bestellingen vind je alleen in onze Tivra-ticketshop van France Billet',
  },
};
