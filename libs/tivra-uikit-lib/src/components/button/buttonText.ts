import { getFontWeight } from '../../utils/fonts';

const main = { ...getFontWeight('Inter', 'bold'), fontSize: 19, lineHeight: 24 };
const other = { ...getFontWeight('Inter', 'medium'), fontSize: 16, lineHeight: 20 };

/** The words on both kits' buttons. White reads well on the brand's red only when large and bold. */
export const buttonText = (isMain: boolean) => (isMain ? main : other);
