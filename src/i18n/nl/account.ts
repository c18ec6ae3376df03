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
    headerTitle: 'Compte',
    title: 'title',
    titleProfile: 'titleProfile',
    titleOrganization: 'Mon Organisme',
    profile: 'profile',
    profileDescription: 'profileDescription',
    payments: 'payments',
    paymentsDescription: 'paymentsDescription',
    myCSE: 'Site de communication',
    myCSEDescription: 'myCSEDescription',
    about: 'about',
    help: 'help',
    logout: 'logout',
    logoutModalConfirmCTA: 'logoutModalConfirmCTA',
    logoutModalCancelCTA: 'logoutModalCancelCTA',
    logoutModalDescription: 'Êtes-vous sûr de vouloir vous déconnecter ?',
    siteModalTitle: 'siteModalTitle',
    siteModalButton: 'siteModalButton',
    banner: { title: 'Profil incomplet', description: 'banner.description' },
  },

  profileScreen: {
    profileTitle: 'Informations de profil',
    profileMyAssigns: 'Mes ayants droit',
    profileSettings: 'profileSettings',
    profileBankingInformation: 'profileBankingInformation',
    profileAddress: 'profileAddress',
    updateErrorMessage: 'Une erreur est survenue. Réessayez plus tard.',
    banner: { title: 'Pourquoi remplir mon profil ?', description: 'banner.description' },
  },

  personalInformationDetailScreen: {
    title: 'Informations de profil',
    fullNameLabel: 'fullNameLabel',
    emailLabel: 'emailLabel',
    phoneLabel: 'phoneLabel',
    phoneEmptyLabel: 'Aucun numéro renseigné',
    emptyInformationText: 'A remplir',
    unspecified: 'Non renseigné',
    toCheck: 'En cours',
    rejected: 'Refusé',
    validationBanner: {
      title: 'validationBanner.title',
      description: 'validationBanner.description',
    },
    seeReason: 'seeReason',
    refuseFillingModal: { title: 'refuseFillingModal.title', button: 'refuseFillingModal.button' },
    badgeLabel: {
      incomplete: 'Profil incomplet',
      inProgress: 'Profil en cours de validation',
      validated: 'Profil vérifié',
    },
  },

  personalInformationFormScreen: {
    titleCompleteName: 'Nom complet',
    titleEmail: 'titleEmail',
    successSnackbarMessage: 'Votre information a bien été enregistrée.',
    errorSnackbarMessage: 'Une erreur est survenue, veuillez réessayer.',
    checkBox: 'checkBox',
    checkBoxDescription: 'checkBoxDescription',
    fileImportButtonLabel: 'fileImportButtonLabel',
    fileImportButtonCustomLabel: 'fileImportButtonCustomLabel',
    errorTooBig: 'Le fichier ne doit pas dépasser 5 Mo.',
    errorWrongType: 'Le fichier doit être au format PNG, JPG, JPEG, ou PDF.',
    refuseFillingModal: {
      title: 'refuseFillingModal.title',
      description: 'refuseFillingModal.description',
      cancel: 'refuseFillingModal.cancel',
      continue: 'refuseFillingModal.continue',
    },
    snackbarSuccess: {
      newChild: 'Un enfant a bien été ajouté à votre profil.',
      partner: 'Votre situation maritale a bien été mise à jour.',
      modifyChild: 'Votre enfant a bien été modifié.',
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
    descriptionSeeMore: 'Voir plus',
    fileImportButtonLabel: 'fileImportButtonLabel',
    saveButton: 'Enregistrer',
    closeButton: 'closeButton',
    nextButton: 'Suivant',
  },

  accountSettingsScreen: {
    title: 'Réglages du compte',
    communicationTitle: 'communicationTitle',
    communicationDescription: 'communicationDescription',
    connectionTitle: 'connectionTitle',
    connectionDescription: 'connectionDescription',
    biometryTitle: 'biometryTitle',
    biometryDescriptionAndroid: 'biometryDescriptionAndroid',
    biometryDescriptionIOS: 'biometryDescriptionIOS',
    biometricTitle: 'biometricTitle',
    biometricDescriptionIOS: 'Gérer Face ID / Touch ID',
    biometricDescriptionAndroid: 'biometricDescriptionAndroid',
  },

  communicationsScreen: {
    title: 'Communications',
    labelSwitch: 'Autoriser les notifications push',
    description: 'description',
    CSELabel: 'CSELabel',
    CSEDescription: 'CSEDescription',
    errorSnackbarMessage: 'errorSnackbarMessage',
    newsletters: '<1>Newsletters <2>{{value}}</2></1>',
    newsletterErrorMessage: 'Une erreur est survenue, veuillez activer les newsletters plus tard',
  },

  biometricScreen: {
    title: 'Mode de connexion',
    titleAndroid: 'Activer la biométrie',
    titleIOS: 'titleIOS',
    descriptioniOS: 'descriptioniOS',
    descriptioniOSDisabled: 'descriptioniOSDisabled',
    descriptionAndroid:
      'La connexion par biométrie vous permet d’accéder rapidement et en toute sécurité à vos avantages.',
    descriptionAndroidDisabled:
      'Lors de votre prochaine connexion, nous vous proposerons de réactiver la biométrie pour une expérience fluide et sans effort.',
    errorSnackbarMessage: 'Une erreur est survenue, veuillez réessayer plus tard.',
  },

  connectionDetailScreen: {
    title: 'Informations de connexion',
    idLabel: 'idLabel',
    passwordLabel: 'passwordLabel',
    errorSnackbarMessage: 'Une erreur est survenue, veuillez réessayer.',
  },

  ribDetailScreen: {
    title: 'Votre RIB',
    accountHolderLabel: 'accountHolderLabel',
    ibanLabel: 'ibanLabel',
    bicLabel: 'bicLabel',
    editCTA: 'editCTA',
    deleteCTA: 'deleteCTA',
    errorSnackbarMessage: 'Une erreur est survenue, veuillez réessayer.',
    deleteSnackbarMessage: 'Votre RIB a été supprimé.',
    modal: {
      title: 'Supprimer le RIB',
      description: 'modal.description',
      cancelCTA: 'modal.cancelCTA',
      confirmCTA: 'modal.confirmCTA',
    },
    emptyState: {
      title: 'Aucun RIB enregistré',
      description: 'emptyState.description',
      labelCTA: 'emptyState.labelCTA',
    },
    banner: { title: 'banner.title', description: 'banner.description' },
  },

  deliveryAddressSettings: {
    title: 'Adresse de livraison',
    label: 'label',
    fullNameLabel: 'fullNameLabel',
    postalAddressLabel: 'postalAddressLabel',
    editCTA: 'Modifier',
    emptyStateTitle: 'Aucune adresse enregistrée',
    emptyStateDescription: 'emptyStateDescription',
    emptyStateCTA: 'emptyStateCTA',
    successSnackbarMessage: 'Votre adresse a bien été enregistrée.',
    errorSnackbarMessage: 'Une erreur est survenue, veuillez réessayer.',
  },

  aboutScreen: {
    title: 'À propos',
    subTitle: 'Application Tivra version {{version}}',
    legalNotice: 'legalNotice',
    termOfContract: 'termOfContract',
    termOfUse: 'termOfUse',
    privacy: 'privacy',
    softwareLicenses: 'softwareLicenses',
  },

  helpScreen: {
    helpCenterTitle: 'Centre d’aide',
    helpCenterDescription: 'helpCenterDescription',
    helpCenterButton: 'helpCenterButton',
    contactTitle: 'contactTitle',
    contactDescription: 'contactDescription',
    contactLink: 'contactLink',
    bodyMessage:
      'Veuillez expliquer en détails le problème rencontré : \n\n\n\n\n\n~~~~~~~~Ne pas modifier les informations ci-dessous~~~~~~~~\n\n\n Mon ID utilisateur : [{{userId}}]\n\n Mon login : [{{login}}]\n\n Entreprise(s) : {{organizations}}\n\n Nom : [{{userLastName}}]\n\n Prénom : [{{userFirstName}}]\n\n Version OS : [{{nameOS}}] [{{versionOS}}]\n\n Modèle : [{{modele}}]\n\n Version app : [{{appVersion}}]',
  },
};
