export const rightsOwnerTexts = {
  rightOwnerStack: { childTitle: 'Ajout enfant', partnerTitle: 'Situation maritale' },

  rightOwnersScreen: {
    title: 'Ayants droit',
    addASpouseTitle: 'Situation maritale',
    addASpouseDescription: 'Ajoutez votre conjoint.e à votre profil',
    emptyText: 'Indiquez votre situation actuelle',
    singleText: 'Situation maritale',
    singleTitle: 'Célibataire',
    addAChildTitle: 'Ajouter un enfant',
    addAChildDescription: 'Acte de naissance ou livret de famille',
    modalTitle: 'Avez-vous des enfants à charge ?',
    askForChildTitle: 'Enfant à charge',
    askForChildDescription: 'Indiquez si vous avez des enfants à charge',
    noChildDesceription: 'Aucun enfant à charge',
    yesLabel: 'Oui',
    noLabel: 'Non',
    bannerTitle: 'Ajoutez vos ayants droit',
    bannerDescription: 'Profitez de vos avantages avec les membres de votre famille',
    childText: 'Enfant',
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
    doneBefore:
      '{{name}} a finalement bien été ajouté. Vérifiez votre liste avant d’en ajouter d’autres.',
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
    firstname: 'Prénom',
    lastname: 'Nom',
    birthdate: 'Date de naissance',
    fileTitle: 'Pièce justificative',
    filesTitle: 'Pièces justificatives',
    unionType: 'Type d’union',
    labelCTA: 'Modifier',
    badgeLabel: { inProgress: 'En cours de vérification', validated: 'Vérifié' },
    snackbar: { editChildError: 'Cet enfant est déjà en cours de vérification' },
    banner: {
      title: 'Validation administrateur',
      description: 'Certaines informations doivent être validées par votre administrateur.',
    },
  },

  rightOwnerMaritalStatus: {
    title: 'Quelle est votre situation maritale ?',
    single: 'Célibataire',
    marriage: 'Mariage',
    pacs: 'PACS',
  },
} as const;
