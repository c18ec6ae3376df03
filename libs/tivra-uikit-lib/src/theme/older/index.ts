export { colors } from './colors';
export { borders, fontFamily, fontSize, lineHeight, radii, spacing } from './scales';
