import type { fr } from '../fr';
import type { SameTexts } from '../textTypes';

export const accountTexts: SameTexts<
  Pick<
    typeof fr,
    | 'account'
    | 'profileScreen'
    | 'personalInformationDetailScreen'
    | 'personalInformationFormScreen'
    | 'additionalDateScreen'
    | 'accountSettingsScreen'
    | 'communicationsScreen'
    | 'biometricScreen'
    | 'connectionDetailScreen'
    | 'ribDetailScreen'
    | 'deliveryAddressSettings'
    | 'aboutScreen'
    | 'helpScreen'
  >
> = {
  account: {
    headerTitle: 'Account',
    title: 'title',
    titleProfile: 'titleProfile',
    titleOrganization: 'My Body',
    profile: 'profile',
    profileDescription: 'profileDescription',
    payments: 'payments',
    paymentsDescription: 'paymentsDescription',
    myCSE: 'Communication site',
    myCSEDescription: 'myCSEDescription',
    about: 'about',
    help: 'help',
    logout: 'logout',
    logoutModalConfirmCTA: 'logoutModalConfirmCTA',
    logoutModalCancelCTA: 'logoutModalCancelCTA',
    logoutModalDescription: 'Are you sure you want to log out?',
    siteModalTitle: 'siteModalTitle',
    siteModalButton: 'siteModalButton',
    banner: { title: 'Incomplete profile', description: 'banner.description' },
  },

  profileScreen: {
    profileTitle: 'Profile information',
    profileMyAssigns: 'My beneficiaries',
    profileSettings: 'profileSettings',
    profileBankingInformation: 'profileBankingInformation',
    profileAddress: 'profileAddress',
    updateErrorMessage: 'An error has occurred. Please try again later.',
    banner: { title: 'Why should I fill out my profile?', description: 'banner.description' },
  },

  personalInformationDetailScreen: {
    title: 'Profile information',
    fullNameLabel: 'fullNameLabel',
    emailLabel: 'emailLabel',
    phoneLabel: 'phoneLabel',
    phoneEmptyLabel: 'No number provided',
    emptyInformationText: 'To be filled',
    unspecified: 'Not specified',
    toCheck: 'In progress',
    rejected: 'Refused',
    validationBanner: {
      title: 'validationBanner.title',
      description: 'validationBanner.description',
    },
    seeReason: 'seeReason',
    refuseFillingModal: { title: 'refuseFillingModal.title', button: 'refuseFillingModal.button' },
    badgeLabel: {
      incomplete: 'Incomplete profile',
      inProgress: 'Profile being validated',
      validated: 'Verified profile',
    },
  },

  personalInformationFormScreen: {
    titleCompleteName: 'Full name',
    titleEmail: 'titleEmail',
    successSnackbarMessage: 'Your information has been successfully saved.',
    errorSnackbarMessage: 'An error has occurred, please try again.',
    checkBox: 'checkBox',
    checkBoxDescription: 'checkBoxDescription',
    fileImportButtonLabel: 'fileImportButtonLabel',
    fileImportButtonCustomLabel: 'fileImportButtonCustomLabel',
    errorTooBig: 'The file must not exceed 5MB.',
    errorWrongType: 'The file must be in PNG, JPG, JPEG, or PDF format.',
    refuseFillingModal: {
      title: 'refuseFillingModal.title',
      description: 'refuseFillingModal.description',
      cancel: 'refuseFillingModal.cancel',
      continue: 'refuseFillingModal.continue',
    },
    snackbarSuccess: {
      newChild: 'A child has been added to your profile.',
      partner: 'Your marital status has been successfully updated.',
      modifyChild: 'Your child has been successfully modified.',
    },
    importModal: {
      title: 'importModal.title',
      fromFile: 'importModal.fromFile',
      fromLibrary: 'importModal.fromLibrary',
      picture: 'importModal.picture',
      cancel: 'importModal.cancel',
    },
  },

  additionalDateScreen: {
    title: 'title',
    descriptionSeeMore: 'See more',
    fileImportButtonLabel: 'fileImportButtonLabel',
    saveButton: 'Save',
    closeButton: 'closeButton',
    nextButton: 'Following',
  },

  accountSettingsScreen: {
    title: 'Account Settings',
    communicationTitle: 'communicationTitle',
    communicationDescription: 'communicationDescription',
    connectionTitle: 'connectionTitle',
    connectionDescription: 'connectionDescription',
    biometryTitle: 'biometryTitle',
    biometryDescriptionAndroid: 'biometryDescriptionAndroid',
    biometryDescriptionIOS: 'biometryDescriptionIOS',
    biometricTitle: 'biometricTitle',
    biometricDescriptionIOS: 'Manage Face ID / Touch ID',
    biometricDescriptionAndroid: 'biometricDescriptionAndroid',
  },

  communicationsScreen: {
    title: 'Communications',
    labelSwitch: 'Allow push notifications',
    description: 'description',
    CSELabel: 'CSELabel',
    CSEDescription: 'CSEDescription',
    errorSnackbarMessage: 'errorSnackbarMessage',
    newsletters: 'Newsletters {{value}}',
    newsletterErrorMessage: 'An error has occurred, please activate newsletters later',
  },

  biometricScreen: {
    title: 'Connection mode',
    titleAndroid: 'Enable biometrics',
    titleIOS: 'titleIOS',
    descriptioniOS: 'descriptioniOS',
    descriptioniOSDisabled: 'descriptioniOSDisabled',
    descriptionAndroid: 'Biometric login allows you to quickly and securely access your benefits.',
    descriptionAndroidDisabled:
      "The next time you log in, we'll offer to re-enable biometrics for a smooth, effortless experience.",
    errorSnackbarMessage: 'An error has occurred, please try again later.',
  },

  connectionDetailScreen: {
    title: 'Login information',
    idLabel: 'idLabel',
    passwordLabel: 'passwordLabel',
    errorSnackbarMessage: 'An error has occurred, please try again.',
  },

  ribDetailScreen: {
    title: 'Your RIB',
    accountHolderLabel: 'accountHolderLabel',
    ibanLabel: 'ibanLabel',
    bicLabel: 'bicLabel',
    editCTA: 'editCTA',
    deleteCTA: 'deleteCTA',
    errorSnackbarMessage: 'An error has occurred, please try again.',
    deleteSnackbarMessage: 'Your RIB has been deleted.',
    modal: {
      title: 'Delete the RIB',
      description: 'modal.description',
      cancelCTA: 'modal.cancelCTA',
      confirmCTA: 'modal.confirmCTA',
    },
    emptyState: {
      title: 'No RIB registered',
      description: 'emptyState.description',
      labelCTA: 'emptyState.labelCTA',
    },
    banner: { title: 'banner.title', description: 'banner.description' },
  },

  deliveryAddressSettings: {
    title: 'Delivery address',
    label: 'label',
    fullNameLabel: 'fullNameLabel',
    postalAddressLabel: 'postalAddressLabel',
    editCTA: 'To modify',
    emptyStateTitle: 'No address registered',
    emptyStateDescription: 'emptyStateDescription',
    emptyStateCTA: 'emptyStateCTA',
    successSnackbarMessage: 'Your address has been successfully registered.',
    errorSnackbarMessage: 'An error has occurred, please try again.',
  },

  aboutScreen: {
    title: 'About',
    subTitle: 'Tivra application version {{version}}',
    legalNotice: 'legalNotice',
    termOfContract: 'termOfContract',
    termOfUse: 'termOfUse',
    privacy: 'privacy',
    softwareLicenses: 'softwareLicenses',
  },

  helpScreen: {
    helpCenterTitle: 'Help Center',
    helpCenterDescription: 'helpCenterDescription',
    helpCenterButton: 'helpCenterButton',
    contactTitle: 'contactTitle',
    contactDescription: 'contactDescription',
    contactLink: 'contactLink',
    bodyMessage:
      'Please explain in detail the problem encountered: \n\n\n\n\n\n~~~~~~~~Do not modify the information below~~~~~~~~\n\n\n My user ID: [{{userId}}]\n\n My login: [{{login}}]\n\n Company(ies): {{organizations}} \n\n Name: [{{userLastName}}]\n\n First name: [{{userFirstName}}]\n\n OS Version: [{{nameOS}}] [{{versionOS}}]\n\n Model: [{{modele}}]\n\n App version: [{{appVersion}}]',
  },
};
