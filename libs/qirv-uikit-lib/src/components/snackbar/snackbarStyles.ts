import type { KitTheme } from '../../theme';
import { BoxArchive, CircleCheck, CircleExclamation, CircleXMark } from './snackbarIcons';
import { SnackbarType } from './snackbarTypes';

/** Adds 25% opacity to a six-digit hex colour. */
const quarter = (color: string) => `${color}40`;

/** The colours and icon of a type. Archive, info and unknown types share the dark look. */
export function getSnackbarStyle(type: SnackbarType | undefined, { borders, colors }: KitTheme) {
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

/** A text colour that is legible on the type's background. */
export const getSnackbarTextColor = (type?: SnackbarType) =>
  type === SnackbarType.Warning ? 'black' : 'white';
