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
  rightOwnerStack: { childTitle: 'Add child', partnerTitle: 'Marital status' },

  rightOwnersScreen: {
    title: 'Beneficiaries',
    addASpouseTitle: 'Marital status',
    addASpouseDescription: 'addASpouseDescription',
    emptyText: 'Indicate your current situation',
    singleText: 'singleText',
    singleTitle: 'Bachelor',
    addAChildTitle: 'addAChildTitle',
    addAChildDescription: 'addAChildDescription',
    modalTitle: 'Do you have any dependent children?',
    askForChildTitle: 'askForChildTitle',
    askForChildDescription: 'askForChildDescription',
    noChildDesceription: 'noChildDesceription',
    yesLabel: 'yesLabel',
    noLabel: 'noLabel',
    bannerTitle: 'bannerTitle',
    bannerDescription: 'bannerDescription',
    childText: 'childText',
    maxChildrenBanner:
      '👶 You have reached the limit of the number of children on your profile. Do not hesitate to contact your administrator if necessary.',
    partnerText: 'Spouse',
  },

  rightOwnersFormScreen: {
    formError: {
      formatString: 'You have entered an invalid character.',
      maxLength: 'You have reached the character limit allowed.',
      validationRequired: 'This field is required',
    },
    children: { title: "What is your child's name?", dateLabel: 'Date de naissance' },
    partner: { title: "What is your spouse's name?", dateLabel: "Date d'union" },
    childAlreadyExistSnackbar: 'This child has already been added.',
    dateCTA: 'Valider',
    labelCTA: 'Suivant',
  },

  rightOwnersFileUploadScreen: {
    documentChildDescription: 'Add the birth certificate or a copy of the family record book',
    documentPacsDescription: 'Add your PACS certificate',
    documentMarriageDescription: 'Add your marriage certificate',
    labelCTA: 'Suivant',
    save: 'Enregistrer',
    informativeBannerTitle: '💡 Information importante',
    informativeBannerContent:
      'Remember to import all pages of your document so that your administrator can validate this beneficiary.',
  },

  rightOwnersFileValidationScreen: {
    title: 'Would you like to add another child to your profile?',
    labelCtaYes: 'Oui',
    labelCtaNo: 'Non',
  },

  rightOwnerDetailsScreen: {
    childrenHeaderTitle: 'Child',
    partnerHeaderTitle: 'Spouse',
    firstname: 'firstname',
    lastname: 'lastname',
    birthdate: 'birthdate',
    fileTitle: 'Supporting document',
    filesTitle: 'Supporting documents',
    unionType: 'unionType',
    labelCTA: 'Modifier',
    badgeLabel: { inProgress: 'Currently being verified', validated: 'Vérifié' },
    snackbar: { editChildError: 'This child is already being verified' },
    banner: {
      title: 'banner.title',
      description: 'Certaines informations doivent être validées par votre administrateur.',
    },
  },

  rightOwnerMaritalStatus: {
    title: 'What is your marital status?',
    single: 'Bachelor',
    marriage: 'Marriage',
    pacs: 'Civil union',
  },
};
