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
    descriptionTitle: 'descriptionTitle',
    findShop: 'findShop',
    createGiftCardButton: 'Create an e-gift card',
    quantityButton: 'Choosing e-tickets',
    unavailableLabel: 'unavailableLabel',
    noAmountLabel: 'noAmountLabel',
    desktopLabel: 'desktopLabel',
    seeOfferButton: 'See exclusive discounts',
    purchaseInProgressSnackbarLabel:
      'You cannot generate a new card because you already have an order in progress.',
    tabUse: 'Use',
    tabDescription: 'tabDescription',
    tabAbout: 'About',
    emptyStateText: 'emptyStateText',
    urlDescription: 'urlDescription',
    openTimeDescription: 'openTimeDescription',
    openTimeAndPricesCta: 'openTimeAndPricesCta',
    informationBanner: {
      noBalance: 'Your kitty is exhausted 😔',
      noBalanceDescription: 'informationBanner.noBalanceDescription',
      noBalanceDescriptionWithLinkToGoodDeal:
        'informationBanner.noBalanceDescriptionWithLinkToGoodDeal',
      outOfStock: 'informationBanner.outOfStock',
      outOfStockDescription: 'informationBanner.outOfStockDescription',
      unavailable: 'informationBanner.unavailable',
      unavailableDescription: 'informationBanner.unavailableDescription',
      notAvailableOnMobile: 'informationBanner.notAvailableOnMobile',
      notAvailableOnMobileDescription: 'informationBanner.notAvailableOnMobileDescription',
      accessToGoodDeals: 'informationBanner.accessToGoodDeals',
      closed: 'informationBanner.closed',
      closedDescription: 'informationBanner.closedDescription',
      closedDescriptionStartDate:
        'Park closed since {{startDate}}. For more information, go directly to ',
      closedDescriptionStartDateAndEndDate:
        'Park closed since {{startDate}} until {{endDate}}. For more information, go directly to ',
      closedSoon: 'informationBanner.closedSoon',
      closedSoonDescription: 'informationBanner.closedSoonDescription',
      closedSoonDescriptionStartDate:
        'The park will be closed from {{startDate}}. For more information, go directly to ',
      closedSoonDescriptionStartDateAndEndDate:
        'The park will be closed from {{startDate}} At {{endDate}}. For more information, go directly to ',
      withoutUrl: "the brand's website",
    },
    shopContent: {
      emptyState: {
        title: 'shopContent.emptyState.title',
        description: 'shopContent.emptyState.description',
      },
    },
  },

  offerWallGrantModal: {
    title: 'Support details',
    appliesOn: 'On ',
    remainingGrantTicket: ' E-ticket supported remaining.',
    remainingGrantTicket_plural: 'remainingGrantTicket_plural',
    grantLeft: 'grantLeft',
    grantLeft_plural: 'grantLeft_plural',
    benefit: 'Benefit from ',
    ratioOnTickets: 'ratioOnTickets',
    toMaximumOf: ', within the limit of an amount of ',
    atPriceOf: 'atPriceOf',
    grantedAt: 'grantedAt',
    unit: 'unit',
    unitTicket: 'unitTicket',
    orderBefore: 'To be ordered before {{date}}',
  },

  offerWall: {
    categoryAll: 'See all',
    subHeaderFirstLabel: 'Categories',
    subHeaderSecondLabel: 'subHeaderSecondLabel',
    title: 'title',
    grantCardContent: 'Good news, you are covered! \nMore info here',
    searchResultTitle: 'searchResultTitle',
    emptyCardDescription: 'No sign matches your search.',
    emptyCardButtonLabel: 'emptyCardButtonLabel',
    snackbarOffline: 'Internet connection problem.',
    thumbnail: {
      shopButtonLabel: 'thumbnail.shopButtonLabel',
      webButtonLabel: 'thumbnail.webButtonLabel',
      outOfStock: 'Victim of its success',
      closed: 'Park currently closed',
      unavailable: 'Temporarily unavailable',
      novelty: 'thumbnail.novelty',
      favorite: 'thumbnail.favorite',
    },
    headerModal: {
      title: 'headerModal.title',
      balance: 'headerModal.balance',
      balanceDetailLink: 'headerModal.balanceDetailLink',
      balanceOfferLink: 'headerModal.balanceOfferLink',
      myCartLink: 'headerModal.myCartLink',
    },
    search: {
      searchPlaceholder: 'search.searchPlaceholder',
      cancel: 'search.cancel',
      resultTitle: 'search.resultTitle',
      suggestionTitle: 'search.suggestionTitle',
      recentSearchesTitle: 'search.recentSearchesTitle',
      inspirationTitle: 'search.inspirationTitle',
      emptyText: 'Sorry, no available signs match your search.',
    },
    grantModal: { title: 'grantModal.title' },
    carousel: { title: "Currently at Tivra's" },
  },

  offerWallFilter: {
    filter: 'Filters',
    reset: 'Reset',
    universe: 'universe',
    category: 'category',
    recommendation: 'recommendation',
    novelty: 'novelty',
    favorite: 'favorite',
    apply: 'Apply',
    usage: 'usage',
    inStore: 'inStore',
    online: 'online',
    allAmounts: 'allAmounts',
    availableInstantly: 'availableInstantly',
    cumulativeOffer: 'cumulativeOffer',
    sort: 'sort',
    sortByRelevance: 'By relevance',
    sortAZ: 'From A to Z',
    sortZA: 'From Z to A',
  },

  offerwallLoader: { title: 'Loading signs...', description: 'description' },

  partnershipScreen: {
    headerTitle: 'Ticket office',
    ctaLabel: 'ctaLabel',
    snackbarError: 'Your connection to France Billet has failed',
    description: {
      percentageTitle: 'description.percentageTitle',
      percentageDescription: 'description.percentageDescription',
      infinityTitle: 'description.infinityTitle',
      infinityDescription: 'description.infinityDescription',
      mapTitle: 'description.mapTitle',
      mapDescription: 'description.mapDescription',
      fbTitle: 'description.fbTitle',
      fbDescription: 'description.fbDescription',
    },
    grants: {
      title: 'Good news!',
      usedTitle: 'Support',
      subtitle: '{{name}} supports your e-tickets',
      usedSubtitle: 'Your support has been fully used',
      companyUsedSubtitle: 'The support limit for {{name}} is reached',
      usedTagLabel: 'grants.usedTagLabel',
      items: {
        amountOrgaDescription: 'grants.items.amountOrgaDescription',
        amountUserDescription: 'grants.items.amountUserDescription',
        amountWithLimitDescription: 'of remaining support out of a total of {{value}}',
        percentageDescription: 'grants.items.percentageDescription',
        quantityTitle: '{{value}} e-gift card',
        quantityDescription: 'remaining quantity on {{value}} in total',
        dateDescription: 'grants.items.dateDescription',
      },
      onBoardingTitle: 'grants.onBoardingTitle',
      onBoardingHelp: 'grants.onBoardingHelp',
      createTitle: 'grants.createTitle',
      createDescription: 'Supported by {{name}}',
      useTitle: 'grants.useTitle',
      useDescription: 'grants.useDescription',
    },
    carousel: {
      'carousel-0': 'Concerts',
      'carousel-1': 'carousel.carousel-1',
      'carousel-2': 'carousel.carousel-2',
      'carousel-3': 'carousel.carousel-3',
      'carousel-4': 'carousel.carousel-4',
      'carousel-5': 'carousel.carousel-5',
    },
  },
};
