import { translate, type Texts, type TranslatedText } from '../texts.ts';

export type Category = { id: number; names: TranslatedText[]; children: Category[] };

/** The app has its own icon for each of the nine main categories, keyed by id. */
const categories: [id: number, names: Texts, children: [id: number, names: Texts][]][] = [
  [
    8,
    ['Mode et beauté', 'Fashion and beauty', 'Mode en beauty'],
    [
      [81, ['Vêtements', 'Clothes', 'Kleding']],
      [82, ['Chaussures et sacs', 'Shoes and bags', 'Schoenen en tassen']],
      [83, ['Beauté et bien-être', 'Beauty and well-being', 'Beauty en welzijn']],
      [84, ['Bijoux et montres', 'Jewellery and watches', 'Juwelen en horloges']],
    ],
  ],
  [
    44,
    ['Gastronomie', 'Food and drink', 'Eten en drinken'],
    [
      [441, ['Supermarchés', 'Supermarkets', 'Supermarkten']],
      [442, ['Épicerie fine', 'Delicatessen', 'Fijne kruidenier']],
      [443, ['Restaurants', 'Restaurants', 'Restaurants']],
    ],
  ],
  [
    24,
    ['Maison et jardin', 'Home and garden', 'Huis en tuin'],
    [
      [241, ['Décoration', 'Decoration', 'Decoratie']],
      [242, ['Bricolage', 'DIY', 'Klussen']],
      [243, ['Jardin', 'Garden', 'Tuin']],
      [244, ['Cuisine et électroménager', 'Kitchen and appliances', 'Keuken en toestellen']],
    ],
  ],
  [
    39,
    ['Culture et high-tech', 'Culture and tech', 'Cultuur en tech'],
    [
      [391, ['Livres', 'Books', 'Boeken']],
      [392, ['Musique et jeux', 'Music and games', 'Muziek en games']],
      [393, ['Son et image', 'Sound and vision', 'Beeld en geluid']],
    ],
  ],
  [
    35,
    ['Enfants', 'Children', 'Kinderen'],
    [
      [351, ['Jouets', 'Toys', 'Speelgoed']],
      [352, ['Mode enfant', 'Children’s clothes', 'Kinderkleding']],
      [353, ['Bébé', 'Baby', 'Baby']],
    ],
  ],
  [
    21,
    ['Sport et plein air', 'Sport and outdoors', 'Sport en buitenlucht'],
    [
      [211, ['Équipement', 'Equipment', 'Uitrusting']],
      [212, ['Vélo', 'Cycling', 'Fietsen']],
      [213, ['Salles et clubs', 'Gyms and clubs', 'Zalen en clubs']],
    ],
  ],
  [
    9,
    ['Sorties', 'Going out', 'Uitstapjes'],
    [
      [91, ['Cinéma', 'Cinema', 'Bioscoop']],
      [92, ['Parcs', 'Parks', 'Parken']],
      [93, ['Musées et spectacles', 'Museums and shows', 'Musea en shows']],
    ],
  ],
  [
    30,
    ['Voyages', 'Travel', 'Reizen'],
    [
      [301, ['Séjours', 'Stays', 'Verblijven']],
      [302, ['Trains et cars', 'Trains and coaches', 'Treinen en bussen']],
      [303, ['Hôtels', 'Hotels', 'Hotels']],
    ],
  ],
  [
    250,
    ['Multi-enseignes', 'Multi-brand', 'Meerdere merken'],
    [[2501, ['Cartes à offrir', 'Cards to give', 'Cadeaukaarten']]],
  ],
];

const build = ([id, names, children]: [number, Texts, [number, Texts][]?]): Category => ({
  id,
  names: translate(`category-${id}`, names),
  children: (children ?? []).map((child) => build(child)),
});

export const mainCategories: readonly Category[] = categories.map((category) => build(category));

export const categoriesById: ReadonlyMap<number, Category> = new Map(
  mainCategories.flatMap((main) =>
    [main, ...main.children].map((category) => [category.id, category] as const),
  ),
);

/** Maps a sub-category to its main category; a main category maps to itself. */
export const mainCategoryOf = (id: number): Category | undefined =>
  mainCategories.find((main) => main.id === id || main.children.some((child) => child.id === id));
