import type { rightsOwnerTexts as french } from '../fr/rightsOwner';
import type { SameTexts } from '../textTypes';

export const rightsOwnerTexts: SameTexts<typeof french> = {
  rightOwnerStack: { childTitle: 'Kind toevoegen', partnerTitle: 'Burgerlijke staat' },

  rightOwnersScreen: {
    title: 'Rechthebbenden',
    addASpouseTitle: 'Burgerlijke staat',
    addASpouseDescription: 'Voeg je partner toe aan je profiel',
    emptyText: 'Geef je huidige situatie aan',
    singleText: 'Burgerlijke staat',
    singleTitle: 'Alleenstaand',
    addAChildTitle: 'Een kind toevoegen',
    addAChildDescription: 'Geboorteakte of trouwboekje',
    modalTitle: 'Heb je kinderen ten laste?',
    askForChildTitle: 'Kind ten laste',
    askForChildDescription: 'Geef aan of je kinderen ten laste hebt',
    noChildDesceription: 'Geen kinderen ten laste',
    yesLabel: 'Ja',
    noLabel: 'Nee',
    bannerTitle: 'Voeg je rechthebbenden toe',
    bannerDescription: 'Geniet samen met je gezin van je voordelen',
    childText: 'Kind',
    maxChildrenBanner:
      '👶 Je hebt het maximale aantal kinderen op je profiel bereikt. Neem gerust contact op met je beheerder als dat nodig is.',
    partnerText: 'Partner',
  },

  rightOwnersFormScreen: {
    formError: {
      formatString: 'Je hebt een ongeldig teken ingevoerd.',
      maxLength: 'Je hebt het maximale aantal tekens bereikt.',
      validationRequired: 'Dit veld is verplicht',
    },
    children: { title: 'Hoe heet je kind?', dateLabel: 'Geboortedatum' },
    partner: { title: 'Hoe heet je partner?', dateLabel: 'Datum van verbintenis' },
    doneBefore: '{{name}} is toch toegevoegd. Bekijk je lijst voordat je meer toevoegt.',
    childAlreadyExistSnackbar: 'Dit kind is al toegevoegd.',
    dateCTA: 'Bevestigen',
    labelCTA: 'Volgende',
  },

  rightOwnersFileUploadScreen: {
    documentChildDescription: 'Voeg de geboorteakte of een kopie van het trouwboekje toe',
    documentPacsDescription: 'Voeg je PACS-certificaat toe',
    documentMarriageDescription: 'Voeg je huwelijksakte toe',
    labelCTA: 'Volgende',
    save: 'Opslaan',
    informativeBannerTitle: '💡 Belangrijke informatie',
    informativeBannerContent:
      "Vergeet niet alle pagina's van je document te importeren, zodat je beheerder deze rechthebbende kan goedkeuren.",
  },

  rightOwnersFileValidationScreen: {
    title: 'Wil je nog een kind aan je profiel toevoegen?',
    labelCtaYes: 'Ja',
    labelCtaNo: 'Nee',
  },

  rightOwnerDetailsScreen: {
    childrenHeaderTitle: 'Kind',
    partnerHeaderTitle: 'Partner',
    firstname: 'Voornaam',
    lastname: 'Achternaam',
    birthdate: 'Geboortedatum',
    fileTitle: 'Bewijsstuk',
    filesTitle: 'Bewijsstukken',
    unionType: 'Soort verbintenis',
    labelCTA: 'Wijzigen',
    badgeLabel: { inProgress: 'Wordt gecontroleerd', validated: 'Gecontroleerd' },
    snackbar: { editChildError: 'Dit kind wordt al gecontroleerd' },
    banner: {
      title: 'Controle door je beheerder',
      description: 'Sommige gegevens moeten door je beheerder worden goedgekeurd.',
    },
  },

  rightOwnerMaritalStatus: {
    title: 'Wat is je burgerlijke staat?',
    single: 'Alleenstaand',
    marriage: 'Gehuwd',
    pacs: 'PACS',
  },
};
