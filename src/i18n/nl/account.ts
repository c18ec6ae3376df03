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
    logoutModalConfirmCTA: 'Se déconnecter',
    logoutModalCancelCTA: 'Annuler',
    logoutModalDescription: 'Êtes-vous sûr de vouloir vous déconnecter ?',
    siteModalTitle: 'Sélectionner un organisme',
    siteModalButton: 'Annuler',
    banner: { title: 'Profil incomplet', description: 'banner.description' },
  },

  profileScreen: {
    profileTitle: 'Informations de profil',
    profileMyAssigns: 'Mes ayants droit',
    profileSettings: 'Réglages du compte',
    profileBankingInformation: 'Coordonnées bancaires',
    profileAddress: 'Adresse de livraison',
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
      title: 'Validation administrateur',
      description: 'Certaines informations doivent être validées par votre administrateur.',
    },
    seeReason: 'Voir le motif de refus',
    refuseFillingModal: { title: 'Motif du refus', button: 'Modifier mon information' },
    badgeLabel: {
      incomplete: 'Profil incomplet',
      inProgress: 'Profil en cours de validation',
      validated: 'Profil vérifié',
    },
  },

  personalInformationFormScreen: {
    titleCompleteName: 'Nom complet',
    titleEmail: 'Adresse e-mail',
    successSnackbarMessage: 'Votre information a bien été enregistrée.',
    errorSnackbarMessage: 'Une erreur est survenue, veuillez réessayer.',
    checkBox: 'Ne pas renseigner ces informations',
    checkBoxDescription: 'Si vous ne souhaitez pas les partager',
    fileImportButtonLabel: 'Appuyez ici pour importer',
    fileImportButtonCustomLabel: 'Document supplémentaire',
    errorTooBig: 'Le fichier ne doit pas dépasser 5 Mo.',
    errorWrongType: 'Le fichier doit être au format PNG, JPG, JPEG, ou PDF.',
    refuseFillingModal: {
      title: 'Ne pas renseigner',
      description:
        'En choisissant de ne pas partager ces informations, vous ne serez peut être plus éligible à certains avantages.',
      cancel: 'Annuler',
      continue: 'Continuer',
    },
    snackbarSuccess: {
      newChild: 'Un enfant a bien été ajouté à votre profil.',
      partner: 'Votre situation maritale a bien été mise à jour.',
      modifyChild: 'Votre enfant a bien été modifié.',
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
    newsletters: 'Nieuwsbrieven {{value}}',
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
    idLabel: 'Identifiant',
    passwordLabel: 'Mot de passe',
    errorSnackbarMessage: 'Une erreur est survenue, veuillez réessayer.',
  },

  ribDetailScreen: {
    title: 'Votre RIB',
    accountHolderLabel: 'Titulaire du compte',
    ibanLabel: 'IBAN',
    bicLabel: 'BIC',
    editCTA: 'Changer de RIB',
    deleteCTA: 'Supprimer ce RIB',
    errorSnackbarMessage: 'Une erreur est survenue, veuillez réessayer.',
    deleteSnackbarMessage: 'Votre RIB a été supprimé.',
    modal: {
      title: 'Supprimer le RIB',
      description:
        'En cas de remboursement par votre organisme, vous devrez à nouveau saisir vos informations bancaires.',
      cancelCTA: 'Annuler',
      confirmCTA: 'Continuer',
    },
    emptyState: {
      title: 'Aucun RIB enregistré',
      description: 'En ajoutant votre RIB, vous recevrez vos remboursements en toute simplicité 🙂',
      labelCTA: 'Ajouter un RIB',
    },
    banner: {
      title: 'Pourquoi renseigner mon RIB ?',
      description: 'Tout simplement pour recevoir vos remboursements 🙂',
    },
  },

  deliveryAddressSettings: {
    title: 'Adresse de livraison',
    label: 'Libellé',
    fullNameLabel: 'fullNameLabel',
    postalAddressLabel: 'Adresse postale',
    editCTA: 'Modifier',
    emptyStateTitle: 'Aucune adresse enregistrée',
    emptyStateDescription: 'Ajoutez une adresse pour la livraison de certains de vos avantages',
    emptyStateCTA: 'Ajouter une adresse',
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
