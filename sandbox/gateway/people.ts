/** The people of the sandbox. They differ on purpose; what each one holds is in `accounts/`. */
export type Person = {
  id: string;
  login: string;
  firstName: string;
  lastName: string;
  mail: string;
  about: { fr: string; en: string; nl: string };
};

export const people: readonly Person[] = [
  {
    id: 'camille',
    login: 'camille.morel',
    firstName: 'Camille',
    lastName: 'Morel',
    mail: 'camille.morel@tivra.example',
    about: {
      fr: 'A tout : titres-resto, cagnottes, réductions et subventions',
      en: 'Has it all: meal card, budgets, discounts and grants',
      nl: 'Heeft alles: maaltijdkaart, budgetten, kortingen en subsidies',
    },
  },
  {
    id: 'lea',
    login: 'lea.garnier',
    firstName: 'Léa',
    lastName: 'Garnier',
    mail: 'lea.garnier@tivra.example',
    about: {
      fr: 'Exactement 50 € à dépenser, et rien encore acheté',
      en: 'Exactly €50 to spend, and nothing bought yet',
      nl: 'Precies € 50 te besteden, en nog niets gekocht',
    },
  },
  {
    id: 'noah',
    login: 'noah.lambert',
    firstName: 'Noah',
    lastName: 'Lambert',
    mail: 'noah.lambert@tivra.example',
    about: {
      fr: 'La carte titres-resto, et rien d’autre',
      en: 'The meal card, and nothing else',
      nl: 'De maaltijdkaart, en verder niets',
    },
  },
  {
    id: 'ines',
    login: 'ines.fabre',
    firstName: 'Inès',
    lastName: 'Fabre',
    mail: 'ines.fabre@tivra.example',
    about: {
      fr: 'Des subventions à demander, sans cagnotte',
      en: 'Grants to ask for, no budget',
      nl: 'Subsidies om aan te vragen, geen budget',
    },
  },
  {
    id: 'thomas',
    login: 'thomas.devries',
    firstName: 'Thomas',
    lastName: 'de Vries',
    mail: 'thomas.devries@tivra.example',
    about: {
      fr: 'En couple, deux enfants, deux employeurs',
      en: 'A partner, two children, two employers',
      nl: 'Een partner, twee kinderen, twee werkgevers',
    },
  },
  {
    id: 'emma',
    login: 'emma.janssens',
    firstName: 'Emma',
    lastName: 'Janssens',
    mail: 'emma.janssens@tivra.example',
    about: {
      fr: 'Un profil à compléter pour son employeur',
      en: 'A profile to complete for her employer',
      nl: 'Een profiel dat zij voor haar werkgever moet aanvullen',
    },
  },
  {
    id: 'sofia',
    login: 'sofia.marchetti',
    firstName: 'Sofia',
    lastName: 'Marchetti',
    mail: 'sofia.marchetti@tivra.example',
    about: {
      fr: 'Des cagnottes vides : dépensée, expirée, jamais remplie',
      en: 'Empty budgets: spent, expired, never filled',
      nl: 'Lege budgetten: uitgegeven, verlopen, nooit gevuld',
    },
  },
  {
    id: 'lucas',
    login: 'lucas.roux',
    firstName: 'Lucas',
    lastName: 'Roux',
    mail: 'lucas.roux@tivra.example',
    about: {
      fr: 'Deux cagnottes de cadeaux, dont une acceptée dans 9 999 enseignes',
      en: 'Two budgets for gifts, one of which 9,999 shops accept',
      nl: 'Twee budgetten voor cadeaus, waarvan 9.999 winkels er één aanvaarden',
    },
  },
  {
    id: 'jade',
    login: 'jade.olivier',
    firstName: 'Jade',
    lastName: 'Olivier',
    mail: 'jade.olivier@tivra.example',
    about: {
      fr: 'Un employeur qui n’a pas encore publié ses subventions',
      en: 'An employer who has not published any grants yet',
      nl: 'Een werkgever die nog geen subsidies heeft gepubliceerd',
    },
  },
  {
    id: 'hugo',
    login: 'hugo.petit',
    firstName: 'Hugo',
    lastName: 'Petit',
    mail: 'hugo.petit@tivra.example',
    about: {
      fr: 'Vient d’arriver : aucun avantage pour l’instant',
      en: 'Has just arrived: no benefits yet',
      nl: 'Net begonnen: nog geen voordelen',
    },
  },
  {
    id: 'clara',
    login: 'clara.dumont',
    firstName: 'Clara',
    lastName: 'Dumont',
    mail: 'clara.dumont@tivra.example',
    about: {
      fr: 'Deux cents cartes achetées',
      en: 'Two hundred cards bought',
      nl: 'Tweehonderd kaarten gekocht',
    },
  },
];
