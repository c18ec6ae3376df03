import { archiveBoxIcon, checkCircleIcon, crossCircleIcon, exclamationIcon } from '../../icons';

/** Hard-codes the colour in the markup. */
const withColor = (icon: string, color: string) => icon.replaceAll('currentColor', color);

export const CircleCheck = withColor(checkCircleIcon, 'white');
export const CircleXMark = withColor(crossCircleIcon, 'white');
export const CircleExclamation = withColor(exclamationIcon, '#080808');
export const BoxArchive = withColor(archiveBoxIcon, 'white');
