import type { KitTheme } from '../../theme';
import { BoxArchive, CircleCheck, CircleExclamation, CircleXMark } from './snackbarIcons';
import { SnackbarType } from './snackbarTypes';

/** A six-digit colour at a quarter of its strength. */
const quarter = (color: string) => `${color}40`;

/** The colours and the icon of a type; archive, info and anything unknown share the dark bar. */
export function snackbarLook(type: SnackbarType | undefined, { borders, colors }: KitTheme) {
  const look = (fill: string, border: string, svg: string) => ({
    containerStyle: {
      borderWidth: borders.borderRegular,
      backgroundColor: fill,
      borderColor: quarter(border),
    },
    highlightedIconContainerStyle: { backgroundColor: fill, borderColor: fill },
    svg,
  });

  switch (type) {
    case SnackbarType.Success:
      return look('#018435', colors.green700, CircleCheck);
    case SnackbarType.Error:
      return look('#CC4B2D', colors.orange500, CircleXMark);
    case SnackbarType.Warning:
      return look('#FFB23E', colors.orange500, CircleExclamation);
    default:
      return look(colors.grey900, colors.brandblue, BoxArchive);
  }
}

/** The colour that is read on a type's fill. */
export const snackbarInk = (type?: SnackbarType) =>
  type === SnackbarType.Warning ? 'black' : 'white';
