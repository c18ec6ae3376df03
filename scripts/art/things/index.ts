/**
 * Objects of daily life, each drawn once and used by banners, bitmaps and films alike.
 * Their unit is that of a banner, which is 82 high; most stand on the origin.
 */
export * from './devices.ts';
export * from './game.ts';
export * from './gifts.ts';
export * from './mark.ts';
export * from './money.ts';
export * from './outings.ts';
export * from './people.ts';
export * from './street.ts';
export * from './table.ts';
