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
    logoutModalConfirmCTA: 'Se déconnecter',
    logoutModalCancelCTA: 'Annuler',
    logoutModalDescription: 'Are you sure you want to log out?',
    siteModalTitle: 'Sélectionner un organisme',
    siteModalButton: 'Annuler',
    banner: { title: 'Incomplete profile', description: 'banner.description' },
  },

  profileScreen: {
    profileTitle: 'Profile information',
    profileMyAssigns: 'My beneficiaries',
    profileSettings: 'Réglages du compte',
    profileBankingInformation: 'Coordonnées bancaires',
    profileAddress: 'Adresse de livraison',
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
      title: 'Validation administrateur',
      description: 'Certaines informations doivent être validées par votre administrateur.',
    },
    seeReason: 'Voir le motif de refus',
    refuseFillingModal: { title: 'Motif du refus', button: 'Modifier mon information' },
    badgeLabel: {
      incomplete: 'Incomplete profile',
      inProgress: 'Profile being validated',
      validated: 'Verified profile',
    },
  },

  personalInformationFormScreen: {
    titleCompleteName: 'Full name',
    titleEmail: 'Adresse e-mail',
    successSnackbarMessage: 'Your information has been successfully saved.',
    errorSnackbarMessage: 'An error has occurred, please try again.',
    checkBox: 'Ne pas renseigner ces informations',
    checkBoxDescription: 'Si vous ne souhaitez pas les partager',
    fileImportButtonLabel: 'Appuyez ici pour importer',
    fileImportButtonCustomLabel: 'Document supplémentaire',
    errorTooBig: 'The file must not exceed 5MB.',
    errorWrongType: 'The file must be in PNG, JPG, JPEG, or PDF format.',
    refuseFillingModal: {
      title: 'Ne pas renseigner',
      description:
        'En choisissant de ne pas partager ces informations, vous ne serez peut être plus éligible à certains avantages.',
      cancel: 'Annuler',
      continue: 'Continuer',
    },
    snackbarSuccess: {
      newChild: 'A child has been added to your profile.',
      partner: 'Your marital status has been successfully updated.',
      modifyChild: 'Your child has been successfully modified.',
    },
    importModal: {
      title: 'Importer un document',
      fromFile: 'Depuis fichiers',
      fromLibrary: 'Depuis ma librairie photos',
      picture: 'Prendre en photo',
      cancel: 'Annuler',
    },
  },

  additionalDateScreen: {
    title: 'title',
    descriptionSeeMore: 'See more',
    fileImportButtonLabel: 'fileImportButtonLabel',
    saveButton: 'Save',
    closeButton: 'Close',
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
    idLabel: 'Identifiant',
    passwordLabel: 'Mot de passe',
    errorSnackbarMessage: 'An error has occurred, please try again.',
  },

  ribDetailScreen: {
    title: 'Your RIB',
    accountHolderLabel: 'Titulaire du compte',
    ibanLabel: 'IBAN',
    bicLabel: 'BIC',
    editCTA: 'Changer de RIB',
    deleteCTA: 'Supprimer ce RIB',
    errorSnackbarMessage: 'An error has occurred, please try again.',
    deleteSnackbarMessage: 'Your RIB has been deleted.',
    modal: {
      title: 'Delete the RIB',
      description:
        'En cas de remboursement par votre organisme, vous devrez à nouveau saisir vos informations bancaires.',
      cancelCTA: 'Annuler',
      confirmCTA: 'Continuer',
    },
    emptyState: {
      title: 'No RIB registered',
      description: 'En ajoutant votre RIB, vous recevrez vos remboursements en toute simplicité 🙂',
      labelCTA: 'Ajouter un RIB',
    },
    banner: {
      title: 'Pourquoi renseigner mon RIB ?',
      description: 'Tout simplement pour recevoir vos remboursements 🙂',
    },
  },

  deliveryAddressSettings: {
    title: 'Delivery address',
    label: 'Libellé',
    fullNameLabel: 'fullNameLabel',
    postalAddressLabel: 'Adresse postale',
    editCTA: 'To modify',
    emptyStateTitle: 'No address registered',
    emptyStateDescription: 'Ajoutez une adresse pour la livraison de certains de vos avantages',
    emptyStateCTA: 'Ajouter une adresse',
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
