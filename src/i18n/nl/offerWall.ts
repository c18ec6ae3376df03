import { webSite } from '../addresses';
import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const offerWallTexts: SameTexts<
  Pick<
    typeof fr,
    | 'shop'
    | 'offerWallGrantModal'
    | 'offerWall'
    | 'offerWallFilter'
    | 'offerwallLoader'
    | 'partnershipScreen'
  >
> = {
  shop: {
    descriptionTitle: 'Beschrijving',
    findShop: 'Zoeken in de buurt',
    createGiftCardButton: 'E-cadeaukaart maken',
    quantityButton: 'E-tickets kiezen',
    unavailableLabel: 'Niet beschikbaar',
    noAmountLabel: 'Budget op',
    desktopLabel: `Wil je bij deze winkel bestellen? Meld je dan op een computer aan op ${webSite}.`,
    seeOfferButton: 'Exclusieve kortingen bekijken',
    purchaseInProgressSnackbarLabel:
      'Je kunt geen nieuwe kaart maken, want er loopt al een bestelling.',
    tabUse: 'Gebruik',
    tabDescription: 'Beschrijving',
    tabAbout: 'Over',
    emptyStateText: 'Oeps, hier ontbreekt nog wat informatie.',
    urlDescription: 'Naar de website van de winkel',
    openTimeDescription: 'Openingstijden en prijzen',
    openTimeAndPricesCta: 'Begrepen',
    informationBanner: {
      noBalance: 'Je budget is op 😔',
      noBalanceDescription: 'Om verder te gaan moet je organisatie je budget aanvullen.',
      noBalanceDescriptionWithLinkToGoodDeal:
        'Kijk eens bij je Goede deals en profiteer het hele jaar van kortingen!',
      outOfStock: 'Uitverkocht door groot succes 👀',
      outOfStockDescription: 'Deze winkel heeft even geen voorraad meer. Binnenkort is hij terug!',
      unavailable: 'Tijdelijk niet beschikbaar 😕',
      unavailableDescription: 'Deze winkel neemt even pauze. Probeer het binnenkort opnieuw.',
      notAvailableOnMobile: 'Niet beschikbaar op mobiel 🤔',
      notAvailableOnMobileDescription: `Wil je bij deze winkel bestellen? Meld je dan op een computer aan op ${webSite}.`,
      accessToGoodDeals: 'Naar mijn goede deals',
      closed: 'Park momenteel gesloten',
      closedDescription: 'Het park is momenteel gesloten. Kijk voor meer informatie op ',
      closedDescriptionStartDate:
        'Het park is gesloten sinds {{startDate}}. Kijk voor meer informatie op ',
      closedDescriptionStartDateAndEndDate:
        'Het park is gesloten van {{startDate}} tot {{endDate}}. Kijk voor meer informatie op ',
      closedSoon: 'Park sluit binnenkort',
      closedSoonDescription: 'Het park sluit binnenkort. Kijk voor meer informatie op ',
      closedSoonDescriptionStartDate:
        'Het park is gesloten vanaf {{startDate}}. Kijk voor meer informatie op ',
      closedSoonDescriptionStartDateAndEndDate:
        'Het park zal gesloten zijn van {{startDate}} tot {{endDate}}. Kijk voor meer informatie op ',
      withoutUrl: 'de website van de winkel',
    },
    shopContent: {
      emptyState: {
        title: 'Er is hier nog niet veel te zien.',
        description: 'Maar dat duurt niet lang meer!',
      },
    },
  },

  offerWallGrantModal: {
    title: 'Details van je tegemoetkoming',
    appliesOn: 'Op ',
    remainingGrantTicket: ' e-ticket met tegemoetkoming over.',
    remainingGrantTicket_plural: ' e-tickets met tegemoetkoming over.',
    grantLeft: ' aan tegemoetkoming over.',
    grantLeft_plural: ' aan tegemoetkoming over.',
    benefit: 'Profiteer van ',
    ratioOnTickets: '% tegemoetkoming op je e-tickets',
    toMaximumOf: ', tot een bedrag van ',
    atPriceOf: ' e-tickets voor ',
    grantedAt: 'e-tickets met een tegemoetkoming van ',
    unit: ' per stuk',
    unitTicket: ' per e-ticket',
    orderBefore: 'Te bestellen vóór {{date}}',
  },

  offerWall: {
    categoryAll: 'Alles bekijken',
    subHeaderFirstLabel: 'Categorieën',
    subHeaderSecondLabel: 'Filters',
    title: 'Onze winkels',
    grantCardContent: 'Goed nieuws, je krijgt een tegemoetkoming! \nLees hier meer',
    searchResultTitle: 'Je zoekresultaten',
    emptyCardDescription: 'Geen enkele winkel past bij je zoekopdracht.',
    emptyCardButtonLabel: 'Filters wissen',
    snackbarOffline: 'Geen internetverbinding.',
    thumbnail: {
      shopButtonLabel: 'In de winkel',
      webButtonLabel: 'Online',
      outOfStock: 'Uitverkocht',
      closed: 'Park momenteel gesloten',
      unavailable: 'Tijdelijk niet beschikbaar',
      novelty: 'Nieuw',
      favorite: 'Onze favoriet',
    },
    headerModal: {
      title: 'Mijn budget',
      balance: 'Beschikbaar saldo: {{amount}}',
      balanceDetailLink: 'Details van mijn budget bekijken',
      balanceOfferLink: 'Mijn budget delen',
      myCartLink: 'Mijn bestellingen bekijken',
    },
    search: {
      searchPlaceholder: 'Zoeken...',
      cancel: 'Annuleren',
      resultTitle: 'Zoekresultaten',
      suggestionTitle: 'Aanbevolen winkels ',
      recentSearchesTitle: 'Recente zoekopdrachten',
      inspirationTitle: 'Inspiratie nodig?',
      emptyText: 'Sorry, geen enkele beschikbare winkel past bij je zoekopdracht.',
    },
    grantModal: { title: 'Je tegemoetkomingen' },
    carousel: { title: 'Nu bij Tivra' },
  },

  offerWallFilter: {
    filter: 'Filters',
    reset: 'Wissen',
    universe: "Thema's",
    category: 'Categorie',
    recommendation: 'Aanbevelingen',
    novelty: 'Nieuw',
    favorite: 'Onze favoriet',
    apply: 'Toepassen',
    usage: 'Gebruik',
    inStore: 'Beschikbaar in de winkel',
    online: 'Beschikbaar met bezorging',
    allAmounts: 'Beschikbaar tot op de euro',
    availableInstantly: 'Direct beschikbaar',
    cumulativeOffer: 'Te combineren met acties',
    sort: 'Sorteren',
    sortByRelevance: 'Op relevantie',
    sortAZ: 'Van A tot Z',
    sortZA: 'Van Z tot A',
  },

  offerwallLoader: {
    title: 'Winkels laden...',
    description: 'Nog heel even en je kunt jezelf verwennen ❤️',
  },

  partnershipScreen: {
    headerTitle: 'Tickets',
    ctaLabel: 'Naar de tickets',
    snackbarError: 'De verbinding met France Billet is mislukt',
    description: {
      percentageTitle: 'Het hele jaar korting',
      percentageDescription: 'Gegarandeerd voordeel op onvergetelijke uitstapjes, voor iedereen',
      infinityTitle: 'Een aanbod zonder grenzen',
      infinityDescription: 'Eindeloos veel evenementen, van vrije tijd tot entertainment',
      mapTitle: 'Overal in Frankrijk',
      mapDescription:
        'Van grote concerten tot lokale voorstellingen: altijd iets bij jou in de buurt',
      fbTitle: 'In samenwerking met France Billet',
      fbDescription: 'Een partner die we vertrouwen',
    },
    grants: {
      title: 'Goed nieuws!',
      usedTitle: 'Tegemoetkoming',
      subtitle: '{{name}} betaalt mee aan je e-tickets',
      usedSubtitle: 'Je tegemoetkoming is volledig gebruikt',
      companyUsedSubtitle: 'De limiet van de tegemoetkoming voor {{name}} is bereikt',
      usedTagLabel: 'Op',
      items: {
        amountOrgaDescription: 'tegemoetkoming op elke e-cadeaukaart',
        amountUserDescription: 'betaal je zelf op elke e-cadeaukaart',
        amountWithLimitDescription: 'aan tegemoetkoming over van in totaal {{value}}',
        percentageDescription: 'van het bedrag vergoed op elke e-cadeaukaart',
        quantityTitle: '{{value}} e-cadeaukaart',
        quantityDescription: 'resterend aantal van in totaal {{value}}',
        dateDescription: 'vervaldatum van de tegemoetkoming',
      },
      onBoardingTitle: 'In 2 stappen geregeld',
      onBoardingHelp: 'Hulp',
      createTitle: 'Maak een e-cadeaukaart van France Billet',
      createDescription: 'Met een tegemoetkoming van {{name}}',
      useTitle: 'Gebruik hem bij France Billet',
      useDescription: 'Betaal het evenement van je keuze met de code van je e-cadeaukaart',
    },
    carousel: {
      'carousel-0': 'Concerten',
      'carousel-1': 'Sport',
      'carousel-2': 'Shows',
      'carousel-3': 'Parken',
      'carousel-4': 'Musea',
      'carousel-5': 'Humor',
    },
  },
};
