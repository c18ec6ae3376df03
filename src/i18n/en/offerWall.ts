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
    descriptionTitle: 'Description',
    findShop: 'Locate around me',
    createGiftCardButton: 'Create an e-gift card',
    quantityButton: 'Choosing e-tickets',
    unavailableLabel: 'Unavailable',
    noAmountLabel: 'Exhausted kitty',
    desktopLabel: `To order from this brand, log in at ${webSite} from a computer.`,
    seeOfferButton: 'See exclusive discounts',
    purchaseInProgressSnackbarLabel:
      'You cannot generate a new card because you already have an order in progress.',
    tabUse: 'Use',
    tabDescription: 'Description',
    tabAbout: 'About',
    emptyStateText: "Oops, looks like we're missing some information here.",
    urlDescription: "Access the brand's website",
    openTimeDescription: 'Public timetables and prices',
    openTimeAndPricesCta: 'Got it',
    informationBanner: {
      noBalance: 'Your kitty is exhausted 😔',
      noBalanceDescription: 'To go further, your kitty must be credited by your organization.',
      noBalanceDescriptionWithLinkToGoodDeal:
        'Take a look at your Good Deals area and take advantage of discounts all year round!',
      outOfStock: 'Victim of its success 👀',
      outOfStockDescription: 'This brand is out of stock for now. It will be back very soon!',
      unavailable: 'Temporarily unavailable 😕',
      unavailableDescription: 'This brand is taking a short break. Try again in a little while.',
      notAvailableOnMobile: 'Not available on mobile 🤔',
      notAvailableOnMobileDescription: `To order from this brand, log in at ${webSite} from a computer.`,
      accessToGoodDeals: 'Access my good deals',
      closed: 'Park currently closed',
      closedDescription: 'The park is closed at the moment. For more information, go directly to ',
      closedDescriptionStartDate:
        'Park closed since {{startDate}}. For more information, go directly to ',
      closedDescriptionStartDateAndEndDate:
        'Park closed since {{startDate}} until {{endDate}}. For more information, go directly to ',
      closedSoon: 'Park closing soon',
      closedSoonDescription: 'The park is closing soon. For more information, go directly to ',
      closedSoonDescriptionStartDate:
        'The park will be closed from {{startDate}}. For more information, go directly to ',
      closedSoonDescriptionStartDateAndEndDate:
        'The park will be closed from {{startDate}} At {{endDate}}. For more information, go directly to ',
      withoutUrl: "the brand's website",
    },
    shopContent: {
      emptyState: {
        title: "For the moment, there's not much to see here.",
        description: "But it won't be long now!",
      },
    },
  },

  offerWallGrantModal: {
    title: 'Support details',
    appliesOn: 'On ',
    remainingGrantTicket: ' E-ticket supported remaining.',
    remainingGrantTicket_plural: ' supported e-tickets remaining.',
    grantLeft: ' of support remaining.',
    grantLeft_plural: ' of support remaining.',
    benefit: 'Benefit from ',
    ratioOnTickets: '% support on your e-tickets',
    toMaximumOf: ', within the limit of an amount of ',
    atPriceOf: ' e-tickets at the price of ',
    grantedAt: 'e-tickets supported up to ',
    unit: ' each',
    unitTicket: ' per e-ticket',
    orderBefore: 'To be ordered before {{date}}',
  },

  offerWall: {
    categoryAll: 'See all',
    subHeaderFirstLabel: 'Categories',
    subHeaderSecondLabel: 'Filters',
    title: 'Our brands',
    grantCardContent: 'Good news, you are covered! \nMore info here',
    searchResultTitle: 'Your search results',
    emptyCardDescription: 'No sign matches your search.',
    emptyCardButtonLabel: 'Reset filters',
    snackbarOffline: 'Internet connection problem.',
    thumbnail: {
      shopButtonLabel: 'In store',
      webButtonLabel: 'Online',
      outOfStock: 'Victim of its success',
      closed: 'Park currently closed',
      unavailable: 'Temporarily unavailable',
      novelty: 'New',
      favorite: 'Our favorite',
    },
    headerModal: {
      title: 'My kitty',
      balance: 'Available balance: {{amount}}',
      balanceDetailLink: 'View my kitty in detail',
      balanceOfferLink: 'Share my kitty',
      myCartLink: 'View my orders',
    },
    search: {
      searchPlaceholder: 'To research...',
      cancel: 'Cancel',
      resultTitle: 'Search results',
      suggestionTitle: 'Suggestion of signs ',
      recentSearchesTitle: 'Recent searches',
      inspirationTitle: 'Need some inspiration?',
      emptyText: 'Sorry, no available signs match your search.',
    },
    grantModal: { title: 'Your support' },
    carousel: { title: "Currently at Tivra's" },
  },

  offerWallFilter: {
    filter: 'Filters',
    reset: 'Reset',
    universe: 'Themes',
    category: 'Category',
    recommendation: 'Recommendations',
    novelty: 'New',
    favorite: 'Our favorite',
    apply: 'Apply',
    usage: 'Uses',
    inStore: 'Available in store',
    online: 'Available for delivery',
    allAmounts: 'Available to the nearest euro',
    availableInstantly: 'Available immediately',
    cumulativeOffer: 'Offers can be combined',
    sort: 'Sort',
    sortByRelevance: 'By relevance',
    sortAZ: 'From A to Z',
    sortZA: 'From Z to A',
  },

  offerwallLoader: {
    title: 'Loading signs...',
    description: 'The pleasure of treating yourself is just a moment away ❤️',
  },

  partnershipScreen: {
    headerTitle: 'Ticket office',
    ctaLabel: 'Access the ticket office',
    snackbarError: 'Your connection to France Billet has failed',
    description: {
      percentageTitle: 'Discounts all year round',
      percentageDescription: 'Guaranteed savings on memorable days out, for everyone',
      infinityTitle: 'A catalog without limits',
      infinityDescription: 'Endless events, from every kind of leisure to every kind of show',
      mapTitle: 'Everywhere in France',
      mapDescription: "From big concerts to local shows, there's an event near you",
      fbTitle: 'In partnership with France Billet',
      fbDescription: 'A trust we share with France Billet',
    },
    grants: {
      title: 'Good news!',
      usedTitle: 'Support',
      subtitle: '{{name}} supports your e-tickets',
      usedSubtitle: 'Your support has been fully used',
      companyUsedSubtitle: 'The support limit for {{name}} is reached',
      usedTagLabel: 'Exhausted',
      items: {
        amountOrgaDescription: 'supported on each e-gift card',
        amountUserDescription: 'left for you to pay on each e-gift card',
        amountWithLimitDescription: 'of remaining support out of a total of {{value}}',
        percentageDescription: 'of the amount supported on each e-gift card',
        quantityTitle: '{{value}} e-gift card',
        quantityDescription: 'remaining quantity on {{value}} in total',
        dateDescription: 'expiration date of the support',
      },
      onBoardingTitle: '2 steps to enjoy it',
      onBoardingHelp: 'Help',
      createTitle: 'Create a France Billet e-gift card',
      createDescription: 'Supported by {{name}}',
      useTitle: 'Use it on France Billet',
      useDescription: 'Pay for the event of your choice with the code of your e-gift card',
    },
    carousel: {
      'carousel-0': 'Concerts',
      'carousel-1': 'Sports',
      'carousel-2': 'Shows',
      'carousel-3': 'Parks',
      'carousel-4': 'Museums',
      'carousel-5': 'Humor',
    },
  },
};
