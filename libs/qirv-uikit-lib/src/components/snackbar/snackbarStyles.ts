import type { KitTheme } from '../../theme';
import { BoxArchive, CircleCheck, CircleExclamation, CircleXMark } from './snackbarIcons';
import { SnackbarType } from './snackbarTypes';

/** Adds 25% opacity to a six-digit hex colour. */
const withQuarterOpacity = (color: string) => `${color}40`;

/** The colours and icon of a type. Archive, info and unknown types share the dark style. */
export function getSnackbarStyle(type: SnackbarType | undefined, { borders, colors }: KitTheme) {
  const createStyle = (fill: string, border: string, svg: string) => ({
    containerStyle: {
      borderWidth: borders.borderRegular,
      backgroundColor: fill,
      borderColor: withQuarterOpacity(border),
    },
    highlightedIconContainerStyle: { backgroundColor: fill, borderColor: fill },
    svg,
  });

  switch (type) {
    case SnackbarType.Success:
      return createStyle('#018435', colors.green700, CircleCheck);
    case SnackbarType.Error:
      return createStyle('#CC4B2D', colors.orange500, CircleXMark);
    case SnackbarType.Warning:
      return createStyle('#FFB23E', colors.orange500, CircleExclamation);
    default:
      return createStyle(colors.grey900, colors.brandblue, BoxArchive);
  }
}

/** A text colour that is legible on the type's background. */
export const getSnackbarTextColor = (type?: SnackbarType) =>
  type === SnackbarType.Warning ? 'black' : 'white';
