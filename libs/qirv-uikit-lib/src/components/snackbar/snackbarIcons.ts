import { archiveBoxIcon, checkCircleIcon, crossCircleIcon, exclamationIcon } from '../../icons';

/** Hard-codes the colour in the markup. */
const painted = (icon: string, color: string) => icon.replaceAll('currentColor', color);

export const CircleCheck = painted(checkCircleIcon, 'white');
export const CircleXMark = painted(crossCircleIcon, 'white');
export const CircleExclamation = painted(exclamationIcon, '#080808');
export const BoxArchive = painted(archiveBoxIcon, 'white');
