import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const rightsOwnersTexts: SameTexts<
  Pick<
    typeof fr,
    | 'rightOwnerStack'
    | 'rightOwnersScreen'
    | 'rightOwnersFormScreen'
    | 'rightOwnersFileUploadScreen'
    | 'rightOwnersFileValidationScreen'
    | 'rightOwnerDetailsScreen'
    | 'rightOwnerMaritalStatus'
  >
> = {
  rightOwnerStack: { childTitle: 'Ajout enfant', partnerTitle: 'Situation maritale' },

  rightOwnersScreen: {
    title: 'Ayants droit',
    addASpouseTitle: 'Situation maritale',
    addASpouseDescription: 'addASpouseDescription',
    emptyText: 'Indiquez votre situation actuelle',
    singleText: 'singleText',
    singleTitle: 'Célibataire',
    addAChildTitle: 'addAChildTitle',
    addAChildDescription: 'addAChildDescription',
    modalTitle: 'Avez-vous des enfants à charge ?',
    askForChildTitle: 'askForChildTitle',
    askForChildDescription: 'askForChildDescription',
    noChildDesceription: 'noChildDesceription',
    yesLabel: 'yesLabel',
    noLabel: 'noLabel',
    bannerTitle: 'bannerTitle',
    bannerDescription: 'bannerDescription',
    childText: 'childText',
    maxChildrenBanner:
      '👶 Vous avez atteint la limite du nombre d’enfants sur votre profil. N’hésitez pas à contacter votre administrateur si besoin.',
    partnerText: 'Conjoint',
  },

  rightOwnersFormScreen: {
    formError: {
      formatString: 'Vous avez saisi un caractère invalide.',
      maxLength: 'Vous avez atteint la limite de caractères autorisée.',
      validationRequired: 'Ce champ est requis',
    },
    children: { title: 'Comment s’appelle votre enfant ?', dateLabel: 'Date de naissance' },
    partner: { title: 'Comment s’appelle votre conjoint.e ?', dateLabel: "Date d'union" },
    childAlreadyExistSnackbar: 'Cet enfant a déjà été ajouté.',
    dateCTA: 'Valider',
    labelCTA: 'Suivant',
  },

  rightOwnersFileUploadScreen: {
    documentChildDescription: 'Ajoutez l’acte de naissance ou une copie du livret de famille',
    documentPacsDescription: 'Ajoutez votre certificat de PACS',
    documentMarriageDescription: 'Ajoutez votre certificat de mariage',
    labelCTA: 'Suivant',
    save: 'Enregistrer',
    informativeBannerTitle: '💡 Information importante',
    informativeBannerContent:
      'N’oubliez pas d’importer toutes les pages de votre document pour que votre administrateur puisse valider cet ayant droit.',
  },

  rightOwnersFileValidationScreen: {
    title: 'Souhaitez-vous ajouter un autre enfant à votre profil ?',
    labelCtaYes: 'Oui',
    labelCtaNo: 'Non',
  },

  rightOwnerDetailsScreen: {
    childrenHeaderTitle: 'Enfant',
    partnerHeaderTitle: 'Conjoint.e',
    firstname: 'firstname',
    lastname: 'lastname',
    birthdate: 'birthdate',
    fileTitle: 'Pièce justificative',
    filesTitle: 'Pièces justificatives',
    unionType: 'unionType',
    labelCTA: 'Modifier',
    badgeLabel: { inProgress: 'En cours de vérification', validated: 'Vérifié' },
    snackbar: { editChildError: 'Cet enfant est déjà en cours de vérification' },
    banner: {
      title: 'banner.title',
      description: 'Certaines informations doivent être validées par votre administrateur.',
    },
  },

  rightOwnerMaritalStatus: {
    title: 'Quelle est votre situation maritale ?',
    single: 'Célibataire',
    marriage: 'Mariage',
    pacs: 'PACS',
  },
};
