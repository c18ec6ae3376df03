import { children } from './children.ts';
import { culture } from './culture.ts';
import { fashion } from './fashion.ts';
import { food } from './food.ts';
import { home } from './home.ts';
import type { Mark } from './mark.ts';
import { cards, outings } from './outings.ts';
import { sport } from './sport.ts';
import { travel } from './travel.ts';

/** By the shop's name. */
export const marks: Record<string, Mark> = {
  ...fashion,
  ...food,
  ...home,
  ...culture,
  ...children,
  ...sport,
  ...outings,
  ...travel,
  ...cards,
};
