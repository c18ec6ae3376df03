import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const shellTexts: SameTexts<
  Pick<
    typeof fr,
    | 'forceUpdate'
    | 'emptyScreen'
    | 'authenticationScreen'
    | 'onBoardingScreen'
    | 'offlineScreen'
    | 'amountErrorModal'
    | 'genericErrorScreen'
    | 'genericEmptyState'
    | 'notificationModal'
    | 'uploadDocument'
    | 'foodStack'
  >
> = {
  forceUpdate: {
    title: 'Mise à jour requise',
    message1: 'message1',
    message2: 'Mettez à jour votre application pour découvrir les nouveautés de Tivra !',
    button: 'Mettre à jour',
  },

  emptyScreen: { title: 'C’est un peu vide ici...', description: 'description' },

  authenticationScreen: {
    title: 'title',
    description: 'description',
    cardTitle: 'Bienvenue sur Tivra !',
    cardTitleConnected: 'On se connecte ?',
    cardText: 'Accéder à votre compte',
    buttonLabel: 'buttonLabel',
    welcomeMessage1: "L’app de votre pouvoir\nd'achat, le <b>plaisir</b> en plus !",
    welcomeMessage2: '<b>Simples et instantanées,</b> vous allez adorer les e-cartes cadeau',
    welcomeMessage3: 'Avec la carte restaurant\ndéjeunez <b>vraiment partout</b>',
    welcomeMessage4: 'Bons plans, Billetterie,\nprofitez toute l’année de <b>prix\nde folie !</b>',
  },

  onBoardingScreen: { skip: 'Passer' },

  offlineScreen: {
    title: 'Problème de connexion à internet',
    description:
      'Le contenu de cette page ne peut pas s’afficher correctement. Même sans connexion, accédez à vos e-cartes cadeau et e-billets pour les utiliser en magasin.',
    purchasesAccessButton: 'purchasesAccessButton',
  },

  amountErrorModal: {
    title: 'Ajustement du montant',
    inferiorAmountAvailable:
      'Le montant choisi n’est pas disponible. Néanmoins, un montant inférieur ({{amount}}) est disponible.',
    superiorAmountAvailable:
      'Le montant choisi n’est pas disponible. Néanmoins, un montant supérieur ({{amount}}) est disponible.',
    bothAmountAvailable:
      'Le montant choisi n’est pas disponible. Néanmoins, des montants inférieurs ({{lowAmount}}) et supérieurs ({{highAmount}}) sont disponibles.',
    inferiorAmountButton: 'Montant inferieur',
    superiorAmountButton: 'superiorAmountButton',
    cancel: 'cancel',
  },

  genericErrorScreen: {
    title: 'Un problème technique est survenu',
    content:
      'Toutes nos excuses, nous ne parvenons pas à répondre à votre demande pour le moment. Veuillez réessayer ultérieurement.',
    goBackButtonLabel: 'Retour',
    refetchButtonLabel: 'Réessayer',
    apiProblem: {
      title: 'Nous sommes bientôt de retour',
      content:
        'Toutes nos équipes sont mobilisées pour vous donner accès à votre application le plus vite possible. À très vite !',
    },
  },

  genericEmptyState: {
    calculatorByQuantity: {
      title: 'Enseigne indisponible',
      description: 'calculatorByQuantity.description',
      labelCTA: 'calculatorByQuantity.labelCTA',
    },
    home: { title: 'home.title', description: 'home.description' },
    purchase: {
      available: {
        title: 'C’est un peu vide ici...',
        description: 'purchase.available.description',
      },
      archive: { title: 'Aucune commande archivée', description: 'purchase.archive.description' },
      expire: { title: 'Aucune commande expirée', description: 'purchase.expire.description' },
    },
    myPayments: { title: 'Aucune cagnotte créditée', description: 'myPayments.description' },
    myPaymentsOffer: {
      title: 'Aucune cagnotte partagée',
      description: 'myPaymentsOffer.description',
    },
    offerwall: {
      title: 'Aucune enseigne disponible',
      description: 'offerwall.description',
      labelCTA: 'offerwall.labelCTA',
    },
    wallet: { title: 'wallet.title', description: 'wallet.description' },
    default: { labelCTA: 'Retour' },
  },

  notificationModal: {
    title: 'Activer les notifications ?',
    description: 'description',
    ctaAuthorizeLabel: 'ctaAuthorizeLabel',
    ctaAskMeLaterLabel: 'ctaAskMeLaterLabel',
  },

  uploadDocument: {
    alertTitle: 'Accès caméra',
    alertMessage:
      "Pour pouvoir prendre une photo, veuillez autoriser l'accès à la caméra dans les paramètres de votre appareil.",
    params: 'params',
  },

  foodStack: { title: 'Titres restaurant' },
};
