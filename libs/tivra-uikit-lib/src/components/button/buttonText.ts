import { getFontWeight } from '../../utils/fonts';

const primary = { ...getFontWeight('Inter', 'bold'), fontSize: 19, lineHeight: 24 };
const other = { ...getFontWeight('Inter', 'medium'), fontSize: 16, lineHeight: 20 };

/** Label style of both kits. White on the brand's red is only legible when large and bold. */
export const buttonText = (isPrimary: boolean) => (isPrimary ? primary : other);
