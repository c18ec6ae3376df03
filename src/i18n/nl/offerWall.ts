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
    createGiftCardButton: 'Créer une e-carte cadeau',
    quantityButton: 'Choisir des e-billets',
    unavailableLabel: 'unavailableLabel',
    noAmountLabel: 'noAmountLabel',
    desktopLabel: 'desktopLabel',
    seeOfferButton: 'Voir les remises exclusives',
    purchaseInProgressSnackbarLabel:
      'Vous ne pouvez pas générer de nouvelle carte car vous avez déjà une commande en cours.',
    tabUse: 'Utilisation',
    tabDescription: 'tabDescription',
    tabAbout: 'À propos',
    emptyStateText: 'emptyStateText',
    urlDescription: 'urlDescription',
    openTimeDescription: 'openTimeDescription',
    openTimeAndPricesCta: 'openTimeAndPricesCta',
    informationBanner: {
      noBalance: 'Votre cagnotte est épuisée 😔',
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
        'Parc fermé depuis le {{startDate}}. Pour plus de renseignements, rendez-vous directement sur ',
      closedDescriptionStartDateAndEndDate:
        'Parc fermé depuis le {{startDate}} jusqu’au {{endDate}}. Pour plus de renseignements, rendez-vous directement sur ',
      closedSoon: 'informationBanner.closedSoon',
      closedSoonDescription: 'informationBanner.closedSoonDescription',
      closedSoonDescriptionStartDate:
        'Le parc sera fermé à partir du {{startDate}}. Pour plus de renseignements, rendez-vous directement sur ',
      closedSoonDescriptionStartDateAndEndDate:
        'Le parc sera fermé à partir du {{startDate}} au {{endDate}}. Pour plus de renseignements, rendez-vous directement sur ',
      withoutUrl: "le site de l'enseigne",
    },
    shopContent: {
      emptyState: {
        title: 'shopContent.emptyState.title',
        description: 'shopContent.emptyState.description',
      },
    },
  },

  offerWallGrantModal: {
    title: 'Détail de la prise en charge',
    appliesOn: 'Sur ',
    remainingGrantTicket: ' e-billet pris en charge restant.',
    remainingGrantTicket_plural: 'remainingGrantTicket_plural',
    grantLeft: 'grantLeft',
    grantLeft_plural: 'grantLeft_plural',
    benefit: 'Bénéficiez de ',
    ratioOnTickets: 'ratioOnTickets',
    toMaximumOf: ", dans la limite d'un montant de ",
    atPriceOf: 'atPriceOf',
    grantedAt: 'grantedAt',
    unit: 'unit',
    unitTicket: 'unitTicket',
    orderBefore: 'À commander avant le {{date}}',
  },

  offerWall: {
    categoryAll: 'Voir tout',
    subHeaderFirstLabel: 'Catégories',
    subHeaderSecondLabel: 'subHeaderSecondLabel',
    title: 'title',
    grantCardContent:
      "Bonne nouvelle, vous bénéficiez d’une prise en charge ! \nPlus d'infos par ici",
    searchResultTitle: 'searchResultTitle',
    emptyCardDescription: 'Aucune enseigne ne correspond à votre recherche.',
    emptyCardButtonLabel: 'emptyCardButtonLabel',
    snackbarOffline: 'Problème de connexion à internet.',
    thumbnail: {
      shopButtonLabel: 'thumbnail.shopButtonLabel',
      webButtonLabel: 'thumbnail.webButtonLabel',
      outOfStock: 'Victime de son succès',
      closed: 'Parc actuellement fermé',
      unavailable: 'Momentanément indisponible',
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
      emptyText: 'Désolé, aucune enseigne disponible ne correspond à votre recherche.',
    },
    grantModal: { title: 'grantModal.title' },
    carousel: { title: 'En ce moment chez Tivra' },
  },

  offerWallFilter: {
    filter: 'Filtres',
    reset: 'Réinitialiser',
    universe: 'universe',
    category: 'category',
    recommendation: 'recommendation',
    novelty: 'novelty',
    favorite: 'favorite',
    apply: 'Appliquer',
    usage: 'usage',
    inStore: 'inStore',
    online: 'online',
    allAmounts: 'allAmounts',
    availableInstantly: 'availableInstantly',
    cumulativeOffer: 'cumulativeOffer',
    sort: 'sort',
    sortByRelevance: 'Par pertinence',
    sortAZ: 'De A à Z',
    sortZA: 'De Z à A',
  },

  offerwallLoader: { title: 'Chargement des enseignes...', description: 'description' },

  partnershipScreen: {
    headerTitle: 'Billetterie',
    ctaLabel: 'ctaLabel',
    snackbarError: 'Votre connexion à France Billet a échoué',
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
      title: 'Bonne nouvelle !',
      usedTitle: 'Prise en charge',
      subtitle: '{{name}} prend en charge vos e-billets',
      usedSubtitle: 'Votre prise en charge a été entièrement utilisée',
      companyUsedSubtitle: 'La limite de prise en charge pour {{name}} est atteinte',
      usedTagLabel: 'grants.usedTagLabel',
      items: {
        amountOrgaDescription: 'grants.items.amountOrgaDescription',
        amountUserDescription: 'grants.items.amountUserDescription',
        amountWithLimitDescription: 'de prise en charge restante sur un total de {{value}}',
        percentageDescription: 'grants.items.percentageDescription',
        quantityTitle: '{{value}} e-carte cadeau',
        quantityDescription: 'quantité restante sur {{value}} au total',
        dateDescription: 'grants.items.dateDescription',
      },
      onBoardingTitle: 'grants.onBoardingTitle',
      onBoardingHelp: 'grants.onBoardingHelp',
      createTitle: 'grants.createTitle',
      createDescription: 'Prise en charge par {{name}}',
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
