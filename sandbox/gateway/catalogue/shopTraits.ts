import type { Texts } from '../texts.ts';

export type SoldOutType = 'CLOSED' | 'IN_STOCK' | 'NO_STOCK' | 'UNAVAILABLE';

/** A fixed item: a voucher of a set amount, or an e-ticket. */
type ArticleSeed = { euros: number; stock: number; title?: Texts };

export type FeeSeed = {
  type: 'SERVICE_FEES' | 'SHIPPING_FEES';
  cents: number;
  /** The employer pays it. */
  free?: boolean;
};

/** Overrides what is typical for a shop's kind of `Sale`. */
export type Traits = {
  min?: number;
  max?: number;
  /** Maximum per card; a larger order is split into several cards. */
  cardMax?: number;
  articles?: ArticleSeed[];
  fee?: FeeSeed;
  soldOut?: SoldOutType;
  /** An announced closure, in days from now; open-ended without `to`. */
  closure?: { from: number; to?: number };
  minDiscount?: number;
  novelty?: boolean;
  favorite?: boolean;
  identityRequired?: boolean;
  without?: ('conditions' | 'description' | 'logo' | 'picture' | 'url')[];
  /** Overrides the normal outcome of an order: a card after `Ledger.orderDurationMs`. */
  order?: { durationMs?: number; fails?: boolean };
};

const adult: Texts = ['Billet adulte', 'Adult ticket', 'Ticket volwassene'];
const child: Texts = [
  'Billet enfant (3 à 11 ans)',
  'Child ticket (3 to 11)',
  'Kinderticket (3 tot 11 jaar)',
];
const day: Texts = ['Entrée 1 jour', 'One-day pass', 'Dagticket'];
const show: Texts = [
  'Place toutes séances',
  'Seat for any showing',
  'Plaats voor elke voorstelling',
];
const tenPack: Texts = ['Carnet de 10 séances', 'Book of 10 sessions', 'Tienbeurtenkaart'];

export const traitsByName: Record<string, Traits> = {
  'Lin & Lune': { favorite: true },
  'Veste & Vent': { novelty: true },
  Mirliflore: {
    articles: [
      { euros: 15, stock: 40 },
      { euros: 30, stock: 40 },
    ],
  },
  'Semelle Folle': { favorite: true, novelty: true },
  'Besace & Cie': { min: 20, max: 250 },
  'Bain de Brume': { soldOut: 'UNAVAILABLE' },
  'L’Heure Juste': {
    articles: [
      { euros: 50, stock: 12 },
      { euros: 100, stock: 6 },
    ],
    order: { durationMs: 15_000 },
  },
  'Panier Malin Bleu': { favorite: true, max: 300 },
  'Grand Cabas': { max: 500, cardMax: 150 },
  'Choco Lubie': { favorite: true, min: 10, max: 100 },
  'Grain de Tasse': { soldOut: 'NO_STOCK' },
  'Le Radis Joyeux': {
    articles: [
      { euros: 10, stock: 0 },
      { euros: 20, stock: 1 },
      { euros: 50, stock: 3 },
    ],
  },
  'Casa Coton': { novelty: true },
  'Meuble Ami': {
    articles: [
      { euros: 25, stock: 30 },
      { euros: 100, stock: 10 },
    ],
  },
  'Vis à Vis à Vis': { without: ['description'] },
  'Rabot Rapide': { without: ['conditions'] },
  'Chaussette Solo': { without: ['conditions', 'description'] },
  'Fourchette Fée': {
    articles: [
      { euros: 10, stock: 25 },
      { euros: 25, stock: 25 },
    ],
  },
  'Page Papaye': { favorite: true, min: 5, max: 150 },
  'Accord Parfait Presque': { order: { fails: true } },
  'Câble Coquin': { without: ['logo'] },
  'Photo Pomme': { without: ['picture'] },
  'Écran Total Flou': { minDiscount: 10 },
  'Roue Libre & Rire': { minDiscount: 15 },
  'Salle Tonus Tortue': { minDiscount: 2.5 },
  'Brique à Braque': {
    articles: [
      { euros: 20, stock: 18 },
      { euros: 40, stock: 18 },
    ],
  },
  'Ballon Bavard': {
    articles: [
      { euros: 10, stock: 30 },
      { euros: 30, stock: 30 },
    ],
  },
  'Cime Câline': { novelty: true },
  'Prise Bleue': {
    articles: [
      { euros: 14, stock: 60, title: day },
      { euros: 110, stock: 8, title: tenPack },
    ],
  },
  'Yoga Yourte': {
    identityRequired: true,
    articles: [
      { euros: 18, stock: 20, title: ['Séance d’essai', 'Trial class', 'Proefles'] },
      { euros: 140, stock: 5, title: tenPack },
    ],
  },
  'Ciné Comète': {
    favorite: true,
    articles: [
      { euros: 9.5, stock: 200, title: show },
      { euros: 6, stock: 200, title: child },
    ],
  },
  'Le Grand Strapontin': {
    fee: { type: 'SERVICE_FEES', cents: 50, free: true },
    articles: [{ euros: 7.2, stock: 90, title: show }],
  },
  'Pop Corne Palace': {
    articles: [
      { euros: 12, stock: 2, title: show },
      {
        euros: 16.5,
        stock: 40,
        title: ['Place écran géant', 'Giant screen seat', 'Plaats reuzenscherm'],
      },
    ],
  },
  'Plein Air Ciné': {
    soldOut: 'CLOSED',
    without: ['url'],
    articles: [{ euros: 8, stock: 50, title: show }],
  },
  'Parc Zigomar': {
    novelty: true,
    closure: { from: 12, to: 40 },
    articles: [
      { euros: 42, stock: 80, title: adult },
      { euros: 34, stock: 80, title: child },
      { euros: 68, stock: 4, title: ['Séjour 2 jours', 'Two-day pass', 'Tweedaags ticket'] },
    ],
  },
  'Aqua Turlututu': {
    closure: { from: 30 },
    articles: [
      { euros: 24.9, stock: 60, title: adult },
      { euros: 18.9, stock: 60, title: child },
    ],
  },
  'Forêt Funambule': {
    fee: { type: 'SERVICE_FEES', cents: 150 },
    articles: [
      { euros: 26, stock: 35, title: adult },
      { euros: 19, stock: 35, title: child },
    ],
  },
  'Ferme des Culottes': {
    soldOut: 'CLOSED',
    closure: { from: -10, to: 20 },
    articles: [{ euros: 11, stock: 30, title: day }],
  },
  'Musée du Presque Rien': { articles: [{ euros: 8, stock: 120, title: adult }] },
  'Théâtre du Tabouret': {
    fee: { type: 'SERVICE_FEES', cents: 200 },
    articles: [{ euros: 28, stock: 16, title: show }],
  },
  'Cirque Cerise': {
    identityRequired: true,
    articles: [
      { euros: 32, stock: 24, title: adult },
      { euros: 21, stock: 24, title: child },
    ],
  },
  'Hôtel Oreiller': { min: 50, max: 600, fee: { type: 'SERVICE_FEES', cents: 200 } },
  'Cabane & Canopée': { min: 50, max: 400, favorite: true },
  'Rail Marmotte': { min: 20, max: 300 },
  'Carte Farandole': { min: 20, max: 250, fee: { type: 'SHIPPING_FEES', cents: 390 } },
  'Carte Ribambelle': { min: 10, max: 150, novelty: true },
};
