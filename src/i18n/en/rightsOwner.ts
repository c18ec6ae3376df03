import type { rightsOwnerTexts as french } from '../fr/rightsOwner';
import type { SameTexts } from '../textTypes';

export const rightsOwnerTexts: SameTexts<typeof french> = {
  rightOwnerStack: { childTitle: 'Add child', partnerTitle: 'Marital status' },

  rightOwnersScreen: {
    title: 'Beneficiaries',
    addASpouseTitle: 'Marital status',
    addASpouseDescription: 'Add your spouse to your profile',
    emptyText: 'Indicate your current situation',
    singleText: 'Marital status',
    singleTitle: 'Single',
    addAChildTitle: 'Add a child',
    addAChildDescription: 'Birth certificate or family record book',
    modalTitle: 'Do you have any dependent children?',
    askForChildTitle: 'Dependent child',
    askForChildDescription: 'Indicate whether you have dependent children',
    noChildDesceription: 'No dependent child',
    yesLabel: 'Yes',
    noLabel: 'No',
    bannerTitle: 'Add your beneficiaries',
    bannerDescription: 'Enjoy your benefits with your family members',
    childText: 'Child',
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
    children: { title: "What is your child's name?", dateLabel: 'Date of birth' },
    partner: { title: "What is your spouse's name?", dateLabel: 'Date of union' },
    doneBefore: '{{name}} has been added after all. Check your list before you add more.',
    childAlreadyExistSnackbar: 'This child has already been added.',
    dateCTA: 'Confirm',
    labelCTA: 'Next',
  },

  rightOwnersFileUploadScreen: {
    documentChildDescription: 'Add the birth certificate or a copy of the family record book',
    documentPacsDescription: 'Add your PACS certificate',
    documentMarriageDescription: 'Add your marriage certificate',
    labelCTA: 'Next',
    save: 'Save',
    informativeBannerTitle: '💡 Important information',
    informativeBannerContent:
      'Remember to import all pages of your document so that your administrator can validate this beneficiary.',
  },

  rightOwnersFileValidationScreen: {
    title: 'Would you like to add another child to your profile?',
    labelCtaYes: 'Yes',
    labelCtaNo: 'No',
  },

  rightOwnerDetailsScreen: {
    childrenHeaderTitle: 'Child',
    partnerHeaderTitle: 'Spouse',
    firstname: 'First name',
    lastname: 'Last name',
    birthdate: 'Date of birth',
    fileTitle: 'Supporting document',
    filesTitle: 'Supporting documents',
    unionType: 'Type of union',
    labelCTA: 'Edit',
    badgeLabel: { inProgress: 'Currently being verified', validated: 'Verified' },
    snackbar: { editChildError: 'This child is already being verified' },
    banner: {
      title: 'Administrator validation',
      description: 'Some information must be validated by your administrator.',
    },
  },

  rightOwnerMaritalStatus: {
    title: 'What is your marital status?',
    single: 'Single',
    marriage: 'Marriage',
    pacs: 'Civil union',
  },
};
