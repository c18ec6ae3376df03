import { box, dot, fill, line } from './pen.ts';

/** Icons next to a shop's conditions, 40 by 40 units. */
export const icons: Record<string, string> = {
  pin:
    fill('#4788EB', 'M20 8A9 9 0 0 1 29 17Q29 24 20 33Q11 24 11 17A9 9 0 0 1 20 8Z') +
    dot('#FFFFFF', 20, 17, 3.5),
  calendar:
    box('#4788EB', 9, 11, 22, 20, 4) +
    box('#123D7C', 9, 11, 22, 6, 3) +
    line('#123D7C', 2.5, 'M15 8V13M25 8V13') +
    dot('#FFFFFF', 20, 24, 2.5),
  cards:
    box('#123D7C', 13, 10, 20, 14, 3) +
    box('#4788EB', 8, 16, 20, 14, 3) +
    line('#FFFFFF', 2.5, 'M12 25H18'),
};
